import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { Readable } from 'node:stream';
import { ofUser } from './accounts';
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
import { unknownMembers } from './unknown-members';
import { instant, type World } from './world';

/** What a call answered, before it is written for the one who asked. */
export interface Answer {
  status: number;
  body?: unknown;
  /** In seconds. */
  retryAfter?: number;
}

export function register(app: FastifyInstance, world: World, call: Call) {
  const [method = '', path = ''] = call.name.split(' ');
  const url = path.replace(/^\/?/, '/').replace(/{(\w+)}/g, ':$1');
  app.route({ method, url, handler: answerCall(world, call) });
}

/** One call from its request to its reply. */
export const answerCall =
  (world: World, call: Call) => async (request: FastifyRequest, reply: FastifyReply) => {
    const locale = localeOf(request.headers['accept-language']);
    const fault = call.who === 'desk' ? undefined : faultFor(world, call.name);
    if (fault?.action === 'drop') return hangUp(reply);
    const answer =
      fault?.action === 'fail'
        ? failure(request, locale, fault.status ?? 500, fault.code)
        : await work(world, call, request, locale).catch((error) =>
            refusal(world, call, request, locale, error),
          );
    await pause(fault?.ms);
    if (fault?.action === 'swallow') return hangUp(reply);
    if (answer.retryAfter) reply.header('Retry-After', Math.ceil(answer.retryAfter));
    reply.code(answer.status);
    if (answer.body instanceof Readable) reply.type('application/x-ndjson');
    return reply.send(answer.body);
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
    const unknown = unknownMembers(call.name, fields, checked?.data);
    if (unknown.length) throw new Error(`It doesn't know ${unknown.join(', ')}`);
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
    return answerWith(data, (part) => withFileAddresses(world, part, request.headers.host));
  };
  return answerOnce(
    world,
    call,
    request,
    { userId: caller.user?.id, body: file ? undefined : fields },
    answer,
  );
}

/** Whatever happens to the records later, the answer stays as it is now: it may be given again. */
function answerWith(data: unknown, copy: <Part>(part: Part) => Part): Answer {
  if (data === undefined) return { status: 204 };
  if (isStream(data)) return { status: 200, body: Readable.from(linesOf(data, copy)) };
  const body = data instanceof Page ? { data: data.data, ...data.meta } : { data };
  return { status: 200, body: copy(body) };
}

/** Records that come one by one, each as a line of its own. */
const isStream = (data: unknown): data is AsyncIterable<unknown> =>
  typeof data === 'object' && data !== null && Symbol.asyncIterator in data;

async function* linesOf(records: AsyncIterable<unknown>, copy: <Part>(part: Part) => Part) {
  for await (const record of records) yield `${JSON.stringify(copy(record))}\n`;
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
  return {
    session,
    user,
    worker: who === 'worker' ? found(ofUser(world.workers, user)) : undefined,
    profile: who === 'professional' ? found(ofUser(world.professionals, user)) : undefined,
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
      const { fieldname, filename: name, mimetype: type } = part;
      file = { part: fieldname, name, type, content, truncated: part.file.truncated };
    }
  }
  return { fields, file };
}

function refusal(world: World, call: Call, request: FastifyRequest, locale: Locale, error: unknown): Answer {
  if (!(error instanceof Refusal)) {
    world.options.onFailure(call.name, error);
    return failure(request, locale, 500);
  }
  const { status, text, more } = error;
  const details = more.fields?.map((field) => ({
    ...field,
    message: isTextKey(field.message) ? sentence(field.message, locale) : field.message,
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
  body: { message: sentence(isTextKey(code) ? code : 'failed', locale), code, requestId: request.id },
});

const isTextKey = (text = ''): text is TextKey => Object.hasOwn(texts, text);
