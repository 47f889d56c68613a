import type { FastifyRequest } from 'fastify';
import type { Answer } from './answer';
import { refuse } from './refuse';
import type { Call } from './route';
import type { World } from './world';

/** Reads that are sent as writes. */
const reads = ['POST categories/skills', 'POST messages/get-messages', 'POST profiles/parse-cv'];

/**
 * A write that comes again with its `Idempotency-Key` is done once: it gets the first answer, and waits for
 * it while the first still runs. What was refused may be tried again.
 */
export function answerOnce(
  world: World,
  call: Call,
  request: FastifyRequest,
  sent: { userId?: number; body: unknown },
  answer: () => Promise<Answer>,
): Promise<Answer> {
  const key = request.headers['idempotency-key'];
  if (!key || request.method === 'GET' || reads.includes(call.name)) return answer();

  const name = [sent.userId, request.method, request.url, key].join(' ');
  const body = JSON.stringify(sent.body) ?? '';
  const first = world.answers.get(name);
  if (first) return first.body === body ? first.answer : refuse(409, 'IDEMPOTENCY_KEY_REUSED');

  const running = answer();
  world.answers.set(name, { body, answer: running });
  running.catch(() => world.answers.delete(name));
  return running;
}
