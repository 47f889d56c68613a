import type { FastifyReply, FastifyRequest } from 'fastify';
import { Readable } from 'node:stream';
import { applyWhatIsDue } from './domains';
import { withFileAddresses } from './domains/files';
import { faultFor, hangUp, pause } from './faults';
import { fieldErrors } from './field-errors';
import { answerOnce } from './idempotency';
import { Page } from './page';
import { found, Refusal, refuse } from './refuse';
import type { Call, Upload } from './route';
import { sessionOfToken } from './sessions';
import { localeOf, type Locale, sentence, type TextKey, texts } from './texts';
import { instant, type World } from './world';

/** What a call answered, before it is written for the one who asked. */
export interface Answer {
  status: number;
  body?: unknown;
}

/** One call from its request to its reply. */
export const answerCall =
  (world: World, call: Call) => async (request: FastifyRequest, reply: FastifyReply) => {
    const locale = localeOf(request.headers['accept-language']);
    const fault = call.who === 'desk' ? undefined : faultFor(world, call.name);
    try {
      if (fault?.action === 'drop') return hangUp(reply);
      if (fault?.action === 'fail') {
        await pause(fault.ms);
        return send(request, reply, failure(request, locale, fault.status ?? 500, fault.code));
      }
      const { status, body } = await work(world, call, request, locale);
      await pause(fault?.ms);
      if (fault?.action === 'swallow') return hangUp(reply);
      return send(request, reply, { status, body: withFileAddresses(world, body, request.headers.host) });
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(call.name, error);
      return send(request, reply, refusal(request, locale, error));
    }
  };

async function work(world: World, call: Call, request: FastifyRequest, locale: Locale): Promise<Answer> {
  applyWhatIsDue(world);
  const caller = callerOf(world, call, request);
  const params = paramsOf(request);
  const { fields, file } = await bodyOf(request);
  const answer = async () => {
    const checked = call.body?.safeParse(fields);
    if (checked?.error)
      refuse(422, 'VALIDATION_ERROR', { fields: fieldErrors(fields, checked.error.issues) });
    const data = await call.answer({
      ...caller,
      world,
      params,
      query: request.query,
      body: checked?.data,
      file,
      locale,
      userAgent: request.headers['user-agent'] ?? null,
    });
    if (data === undefined) return { status: 204 };
    if (data instanceof Page) return { status: 200, body: { data: data.data, ...data.meta } };
    return { status: 200, body: data instanceof Readable ? data : { data } };
  };
  return answerOnce(
    world,
    call,
    request,
    { userId: caller.user?.id, body: file ? undefined : fields },
    answer,
  );
}

/** Checks the token and that the call is one for this kind of account. */
function callerOf(world: World, { who }: Call, request: FastifyRequest) {
  const token = request.headers.authorization?.replace(/^Bearer /, '');
  const session = token ? (sessionOfToken(world, token) ?? refuse(401, 'UNAUTHORIZED')) : null;
  if (!session) {
    return who === 'anyone' || who === 'desk' ? { session, user: null } : refuse(401, 'UNAUTHORIZED');
  }
  session.lastUsedAt = instant(world);
  const user = found(world.accounts.get(session.userId));
  if (who === 'employer' && !user.accountType?.startsWith('EMPLOYER')) refuse(403, 'notAllowed');
  const own = (row: { userId: number }) => row.userId === user.id;
  return {
    session,
    user,
    worker: who === 'worker' ? found([...world.workers.values()].find(own)) : undefined,
    profile: who === 'professional' ? found([...world.professionals.values()].find(own)) : undefined,
  };
}

function paramsOf(request: FastifyRequest) {
  const params = Object.entries(request.params as Record<string, string>).map(([name, value]) => {
    if (name === 'challengeId') return [name, value];
    if (!/^[1-9]\d{0,15}$/.test(value)) refuse(404, 'notFound');
    return [name, Number(value)];
  });
  return Object.fromEntries(params);
}

async function bodyOf(request: FastifyRequest): Promise<{ fields: unknown; file?: Upload }> {
  if (!request.isMultipart()) return { fields: request.body ?? {} };
  const fields: Record<string, unknown> = {};
  let file: Upload | undefined;
  for await (const part of request.parts()) {
    if (part.type === 'field') fields[part.fieldname] = part.value;
    else {
      const content = await part.toBuffer();
      file = { name: part.filename, type: part.mimetype, content, truncated: part.file.truncated };
    }
  }
  return { fields, file };
}

function refusal(request: FastifyRequest, locale: Locale, error: unknown): Answer & { retryAfter?: number } {
  if (!(error instanceof Refusal)) return failure(request, locale, 500);
  const { status, text, more } = error;
  const details = more.fields?.map((field) => ({
    ...field,
    message: field.message in texts ? sentence(field.message as TextKey, locale) : field.message,
  }));
  return {
    status,
    retryAfter: more.retryAfter,
    body: {
      message: sentence(text, locale, more.params),
      code: /^[A-Z_]+$/.test(text) ? text : undefined,
      requestId: request.id,
      errors: details && { details: [{ details }] },
      data: more.data,
    },
  };
}

const failure = (request: FastifyRequest, locale: Locale, status: number, code?: string): Answer => ({
  status,
  body: { message: sentence('failed', locale), code, requestId: request.id },
});

function send(_request: FastifyRequest, reply: FastifyReply, answer: Answer & { retryAfter?: number }) {
  if (answer.retryAfter) reply.header('Retry-After', Math.ceil(answer.retryAfter));
  if (answer.body instanceof Readable) reply.type('application/x-ndjson');
  return reply.code(answer.status).send(answer.body);
}
