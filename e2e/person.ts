import type { Locator, Page } from '@playwright/test';

import type { PlainKey } from '../src/i18n/keys';
import { translate, type Locale } from '../src/i18n/t';
import type { TextParams } from '../src/i18n/text-params';
import { expect } from './fixtures';

/** Takes a text of the app by its key, so that a better text breaks no journey. */
interface ByText<Result> {
  (key: PlainKey): Result;
  <Key extends keyof TextParams>(key: Key, params: TextParams[Key]): Result;
}

/** Somebody at a phone in their language. Earlier screens keep their texts: only what is seen counts. */
export function person(page: Page, locale: Locale) {
  const byText = <Result>(use: (text: string) => Result) =>
    ((key: string, params?: Record<string, string | number>) =>
      use(translate(locale, key, params))) as ByText<Result>;
  const visible = (found: Locator) => found.filter({ visible: true });
  const named = (name: string) => visible(page.getByRole('button', { name, exact: true }));

  const press = byText((text) => named(text).click());
  const option = (name: string) =>
    visible(page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })));
  const seesText = (text: string) => expect(visible(page.getByText(text)).first()).toBeVisible();
  return {
    page,
    text: byText((text) => text),
    press,
    choose: (name: string) => option(name).click(),
    /** Answers a picker. Nobody presses on while it slides away. */
    pick: async (field: PlainKey, name: string, done?: PlainKey) => {
      await press(field);
      await option(name).click();
      if (done) await press(done);
      await expect(option(name)).toHaveCount(0);
    },
    /** Presses the first thing whose name says this among others. */
    open: (part: string) =>
      visible(page.getByRole('button', { name: part }))
        .first()
        .click(),
    openTab: byText((name) => visible(page.getByRole('tab', { name })).click()),
    field: byText((label) => visible(page.getByLabel(label, { exact: true }))),
    sees: byText(seesText),
    seesText,
  };
}
export type Person = ReturnType<typeof person>;
