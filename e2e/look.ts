import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';

import { browserOrInstall } from '../scripts/browser.mjs';
import { demoSession, isDemoAccount } from './demo-session';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    lang: { type: 'string', default: 'en' },
    text: { type: 'string', default: '1' },
    width: { type: 'string', default: '360' },
    /** Texts or labels to press first, in their order. */
    press: { type: 'string', multiple: true, default: [] },
    full: { type: 'boolean', default: false },
    out: { type: 'string' },
  },
});
const app = `http://localhost:${process.env.APP_PORT ?? 8081}`;
const backend = `http://localhost:${process.env.BACKEND_PORT ?? 4007}`;

async function main() {
  const route = positionals[0] ?? '/';
  if (values.as && !isDemoAccount(values.as)) throw new Error(`There is no demo account "${values.as}".`);
  const started = (await answers(app)) ? undefined : await startApp();
  const browser = await chromium.launch({ executablePath: browserOrInstall() });
  try {
    const context = await browser.newContext({
      viewport: { width: Number(values.width), height: 800 },
      locale: values.lang,
      timezoneId: 'Africa/Kigali',
    });
    const stored = [['norvelith.locale.v1', values.lang]];
    if (values.as && isDemoAccount(values.as)) stored.push(...(await demoSession(backend, values.as)));
    await context.addInitScript(
      (items) => items.forEach(([key, value]) => localStorage.setItem(key!, value!)),
      stored,
    );

    const scale = Number(values.text);
    // What goes by the size of the phone's text is laid out for it from the start.
    if (scale !== 1)
      await context.route(/\.bundle/, async (route) => {
        const response = await route.fetch();
        const code = await response.text();
        await route.fulfill({ response, body: code.replace(/fontScale: 1\b/g, `fontScale: ${scale}`) });
      });

    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(`In the page: ${error.message}`));
    page.on(
      'console',
      (message) => message.type() === 'error' && console.error(`In the page: ${message.text()}`),
    );
    await page.goto(app + route);
    await settled(page);
    for (const text of values.press) {
      await page
        .getByRole('button', { name: text })
        .or(page.getByText(text, { exact: true }))
        .first()
        .click();
      await settled(page);
    }
    if (scale !== 1) await page.evaluate(enlargeText, scale);
    if (values.full)
      await page.setViewportSize({ width: Number(values.width), height: await page.evaluate(fullHeight) });

    mkdirSync('look', { recursive: true });
    const name = [
      route.replace(/\W+/g, '-').replace(/^-|-$/g, '') || 'start',
      values.as,
      values.lang,
      scale !== 1 && `x${scale}`,
    ];
    const path = values.out ?? `look/${name.filter(Boolean).join('-')}.png`;
    await page.screenshot({ path });
    console.log(path);
  } finally {
    await browser.close();
    started?.kill();
  }
}

const answers = (url: string) =>
  fetch(url).then(
    () => true,
    () => false,
  );

/** Without `npm start` beside it, the app is started for this one picture. */
async function startApp() {
  const child = spawn(process.execPath, ['scripts/start.mjs'], { stdio: ['ignore', 'pipe', 'inherit'] });
  let output = '';
  child.stdout.on('data', (text) => (output += text));
  while (!output.includes('Ctrl-C')) {
    if (child.exitCode !== null) throw new Error(output);
    await wait(300);
  }
  return child;
}

async function settled(page: import('@playwright/test').Page) {
  await page.waitForFunction(() => !!document.getElementById('root')?.innerText.trim(), undefined, {
    timeout: 60_000,
  });
  await page.waitForLoadState('networkidle', { timeout: 5_000 }).catch(() => undefined);
  await wait(700);
}

/** What a person gets who has set the phone's text larger. */
function enlargeText(scale: number) {
  const withText = [...document.querySelectorAll<HTMLElement>('#root *')].filter(
    (element) =>
      [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE) || 'placeholder' in element,
  );
  const sizes = withText.map((element) => {
    // The browser leaves out what a text says of its largest size: React still knows it.
    const own = Object.entries(element).find(([name]) => name.startsWith('__reactFiber'));
    let largest = Infinity;
    for (let part = own?.[1]?.return; part && typeof part.type !== 'string'; part = part.return) {
      const { allowFontScaling, maxFontSizeMultiplier } = part.memoizedProps ?? {};
      largest = Math.min(largest, allowFontScaling === false ? 1 : (maxFontSizeMultiplier ?? Infinity));
    }
    const { fontSize, lineHeight } = getComputedStyle(element);
    return [fontSize, lineHeight].map((size) => parseFloat(size) * Math.min(scale, largest));
  });
  withText.forEach((element, index) => {
    const [fontSize, lineHeight] = sizes[index]!;
    element.style.fontSize = `${fontSize}px`;
    if (lineHeight) element.style.lineHeight = `${lineHeight}px`;
  });
}

/** As tall as the longest scrolling part needs. */
function fullHeight() {
  const scrolling = [...document.querySelectorAll('#root *')].filter(
    ({ clientHeight }) => clientHeight > 300,
  );
  const hidden = scrolling.map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  return innerHeight + Math.max(0, ...hidden);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
