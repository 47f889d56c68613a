import { z } from 'zod';
import { applyWhatIsDue } from '../domains';
import { found } from '../refuse';
import { call } from '../route';
import { seed } from '../seed';
import { endSession } from '../sessions';
import { emptyWorld, MINUTE } from '../world';

/** What the desk does to the backend itself; decisions on records stand with their domains. */
export const ownDeskCalls = [
  call('GET /desk/sent', 'desk', ({ world, query }) =>
    world.sent.filter(({ to }) => !query.to || to === query.to).toReversed(),
  ),

  call('GET /desk/events', 'desk', ({ world }) => [...world.events.values()]),

  call(
    'POST /desk/sessions',
    'desk',
    z.object({ userId: z.int(), action: z.enum(['expire', 'revoke']) }),
    ({ world, body }) => {
      const user = found(world.accounts.get(body.userId));
      for (const session of [...world.sessions.values()].filter(({ userId }) => userId === user.id)) {
        if (body.action === 'revoke') endSession(world, session.id);
        for (const [token, { sessionId }] of world.accessTokens) {
          if (sessionId === session.id) world.accessTokens.delete(token);
        }
      }
    },
  ),

  call('POST /desk/clock', 'desk', z.object({ minutes: z.number().min(0) }), ({ world, body }) => {
    world.clockAhead += body.minutes * MINUTE;
    applyWhatIsDue(world);
  }),

  call(
    'POST /desk/switches',
    'desk',
    z.object({
      smsDown: z.boolean().optional(),
      verifyBoth: z.boolean().optional(),
      holdEmailChange: z.boolean().optional(),
      cvReaderDown: z.boolean().optional(),
    }),
    ({ world, body }) => Object.assign(world.switches, body),
  ),

  call(
    'POST /desk/faults',
    'desk',
    z.object({
      match: z.string().min(1),
      action: z.enum(['delay', 'fail', 'swallow', 'drop']),
      ms: z.number().min(0).optional(),
      status: z.int().min(400).max(599).optional(),
      code: z.string().optional(),
      times: z.int().min(1).optional(),
    }),
    ({ world, body }) => void world.faults.push(body),
  ),

  call('DELETE /desk/faults', 'desk', ({ world }) => void world.faults.splice(0)),

  call('POST /desk/reset', 'desk', ({ world }) => {
    emptyWorld(world);
    seed(world);
  }),
];
