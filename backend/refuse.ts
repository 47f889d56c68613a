import type { Account } from './tables/accounts';
import type { TextKey } from './texts';

interface More {
  /** Fills the places of the text. */
  params?: Record<string, string | number>;
  /** The facts that the app reads beside the code. */
  data?: unknown;
  /** Seconds until another try makes sense. */
  retryAfter?: number;
  fields?: FieldError[];
}

export interface FieldError {
  path: (string | number)[];
  type: string;
  /** A key of the texts, or a sentence that is shown as it stands. */
  message: string;
}

/** An answer that says no. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly text: TextKey,
    readonly more: More = {},
  ) {
    super(text);
  }
}

/** Ends the call: `refuse(409, 'wrongState')`. A text in capitals is also the error's code. */
export function refuse(status: number, text: TextKey, more?: More): never {
  throw new Refusal(status, text, more);
}

/** The record, or 404: for what is unknown as for what is not the caller's to see. */
export function found<Row>(row: Row | undefined | null | false): Row {
  return row || refuse(404, 'notFound');
}

/** Nothing reaches other people before the account's contact is proved. */
export function mustBeVerified(user: Account) {
  if (!user.contactVerified) refuse(403, 'verifyFirst');
}
