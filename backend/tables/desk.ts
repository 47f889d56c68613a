/** What a code or mail would have carried to a person. */
export interface SentMessage {
  at: string;
  channel: 'SMS' | 'EMAIL';
  to: string;
  text: string;
  code?: string;
}

export interface Fault {
  /** A call as it is named in its domain ("POST auth/register"), or "*". */
  match: string;
  action: 'delay' | 'fail' | 'swallow' | 'drop';
  ms?: number;
  status?: number;
  code?: string;
  /** How many more requests it meets; without it, all. */
  times?: number;
}

export const deskTables = () => ({
  /** Milliseconds that the desk moved the clock forward. */
  clockAhead: 0,
  sent: [] as SentMessage[],
  events: new Map<string, Record<string, unknown>>(),
  faults: [] as Fault[],
  switches: { smsDown: false, verifyBoth: false, holdEmailChange: false, cvReaderDown: false },
});
