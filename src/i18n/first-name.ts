/** Up to the first white space; empty without a name, so that `firstName(name) || t('…')` works. */
export const firstName = (fullName: string | null | undefined): string =>
  fullName?.trim().split(/\s/, 1)[0] ?? '';
