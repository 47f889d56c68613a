import type { Answer } from '../answer';

export const answerTables = () => ({
  /** What was answered to each write, by its idempotency key and all that it belongs to. */
  answers: new Map<string, { body: string; answer: Promise<Answer> }>(),
});
