/*
 * Drives a running backend over HTTP and checks what a client can see: writes that are repeated,
 * faults set on purpose, headers and languages, uploads, and who may use the desk. The tests share
 * one backend object, and a reset before each lets them use the same accounts and keys again. Most
 * writes go through the helpers of plumber, which compare the number of services before and after
 * instead of relying on the seed.
 */
import { request } from 'node:http';
import { withBackend } from '../test/with-backend';

const backend = withBackend();
beforeEach(() => backend.desk('reset'));

const service = {
  title: 'Taps',
  description: 'New taps',
  notIncluded: '',
  price: 9000,
  pricingModel: 'FIXED',
  tags: [],
};

/** Jean, and what a write to his services needs. */
async function plumber() {
  const { access_token: token, user } = await backend.signIn(2);
  const id = user.informalWorkerProfile!.id;
  const add = (key: string, body: object = service) =>
    backend.call(`POST informal-workers/${id}/service-offerings`, {
      token,
      body,
      headers: { 'Idempotency-Key': key },
    });
  // Counts through the API, so it is a call of its own and can meet a fault that matches
  // everything.
  const count = async () =>
    (await backend.call('GET informal-workers/my-profile', { token })).data.serviceOfferings.length;
  return { token, id, add, count };
}

describe('a write with its idempotency key', () => {
  test('is done once, however often and how fast it comes', async () => {
    const { add, count } = await plumber();
    const before = await count();
    // All three leave before any answer is back, so the key has to hold for writes still under way
    // too.
    const replies = await Promise.all([add('a'), add('a'), add('a')]);
    expect(replies.map(({ status }) => status)).toEqual([204, 204, 204]);
    expect(await count()).toBe(before + 1);
    // The key belongs to its first body: the same key with price 1 instead of 9000 is refused.
    expect((await add('a', { ...service, price: 1 })).reply.code).toBe('IDEMPOTENCY_KEY_REUSED');
    await add('b');
    // One service from 'a' and one from 'b'; the refused write added none.
    expect(await count()).toBe(before + 2);
  });

  test('can be tried again after a refusal, and once more after an answer that was lost', async () => {
    const { add, count } = await plumber();
    // A refused write must not use up its key, so 'a' works below even with a different body.
    expect((await add('a', { ...service, price: null })).status).toBe(422);
    expect((await add('a')).status).toBe(204);
    const before = await count();
    // The write is done but its answer is lost. The second 'b' must therefore report success
    // without adding another service.
    await backend.setFault({
      match: 'POST informal-workers/{id}/service-offerings',
      action: 'swallow',
      times: 1,
    });
    await expect(add('b')).rejects.toThrow();
    expect((await add('b')).status).toBe(204);
    expect(await count()).toBe(before + 1);
  });
});

describe('faults', () => {
  // The columns are the action, its extra fields, how many services get added, and what the caller
  // sees. 'drop' and 'swallow' look the same to the caller; only the count tells them apart.
  test.each([
    ['fail', { status: 429, code: 'AUTH_LIMITER_UNAVAILABLE' }, 0, 429],
    ['drop', {}, 0, 'closed'],
    ['swallow', {}, 1, 'closed'],
    ['delay', { ms: 150 }, 1, 204],
  ] as const)('%s', async (action, more, done, outcome) => {
    const { add, count } = await plumber();
    const before = await count();
    // Set after the first count, because '*' with one use would otherwise be spent on that call.
    // The write takes it, and the last count gets through.
    await backend.setFault({ match: '*', action, times: 1, ...more });
    const began = Date.now();
    // A closed connection rejects the call; turning that into a status lets one comparison serve
    // all four rows.
    const reply = await add('a').catch(() => ({ status: 'closed' }));
    expect(reply.status).toBe(outcome);
    // One millisecond of slack for rounding: a delay of 150 must show at least 149. Rows without a
    // delay pass with 0.
    expect(Date.now() - began).toBeGreaterThanOrEqual('ms' in more ? more.ms - 1 : 0);
    expect(await count()).toBe(before + done);
  });
});

test('replies speak the language that was asked for, and tell the browser what it may read', async () => {
  const { reply, headers } = await backend.call('GET informal-workers/my-profile', {
    language: 'fr-CA,en;q=0.5',
  });
  expect(reply).toEqual({
    message: 'Veuillez vous reconnecter.',
    code: 'UNAUTHORIZED',
    requestId: expect.any(String),
  });
  expect(headers.get('access-control-allow-origin')).toBe('*');
  // Without the header on a 404 too, a browser on another origin couldn't read the answer.
  const nowhere = await backend.call('GET nowhere');
  expect([nowhere.status, nowhere.headers.get('access-control-allow-origin')]).toEqual([404, '*']);
});

describe('files', () => {
  const png = Buffer.from('89504e470d0a1a0a0000000d49484452', 'hex');
  const form = (name: string, content: Buffer, fields = {}) => {
    const body = new FormData();
    // The type always claims a PNG, so the text sent below can be refused only for its content.
    body.append(name, new Blob([new Uint8Array(content)], { type: 'image/png' }), 'photo.png');
    for (const [field, value] of Object.entries(fields)) body.append(field, value as string);
    return body;
  };

  test('are pictures by their content, and served by the name under which one asked', async () => {
    const { token } = await plumber();
    const upload = (content: Buffer) =>
      backend.call('PUT informal-workers/add-photo', { token, body: form('photo', content) });
    await upload(png);
    const { photo } = (await backend.call('GET informal-workers/my-profile', { token })).data;
    expect(photo).toMatch(`${backend.url}/files/`);
    const served = await fetch(photo);
    expect([served.headers.get('content-type'), (await served.arrayBuffer()).byteLength]).toEqual([
      'image/png',
      16,
    ]);
    expect((await upload(Buffer.from('<script>alert(1)</script>'))).status).toBe(422);
    // Starts as a valid picture, so only its size, 10 MiB and 16 bytes, can be the reason for 413.
    expect((await upload(Buffer.concat([png, Buffer.alloc(10 * 1024 * 1024)]))).status).toBe(413);
  });

  test('an identity document reaches the desk only', async () => {
    const { user, access_token: token } = await backend.signIn(11);
    const id = user.informalWorkerProfile!.id;
    const body = form('document', png, { documentType: 'PASSPORT', privacyConsent: 'true' });
    await backend.call(`POST informal-workers/${id}/identity-verification`, { token, body });
    const own = (await backend.call('GET informal-workers/my-profile', { token })).data;
    // The worker sees the state and the type, but no address of the document.
    expect(own.identityVerification).toEqual({ status: 'PENDING', documentType: 'PASSPORT' });
    expect((await fetch(`${backend.url}/desk/documents/${id}`)).headers.get('content-type')).toBe(
      'image/png',
    );
  });
});

describe('the desk', () => {
  const status = (path: string, method: string, headers: Record<string, string>) =>
    new Promise<number>((resolve, reject) => {
      // The standard doesn't let fetch set Host, which these cases depend on.
      const sent = request(`${backend.url}${path}`, { method, headers }, (reply) => {
        // An unread body would keep the connection busy.
        reply.resume();
        resolve(reply.statusCode!);
      });
      sent.on('error', reject).end(method === 'GET' ? undefined : '{}');
    });

  // A plain HTML form can't send JSON, so the content type tells the desk's own button from a form
  // elsewhere.
  test.each([
    ['the page itself', '/desk', 'GET', { Host: 'localhost:4007' }, 200],
    ['a name that leads here', '/desk/sent', 'GET', { Host: 'evil.example' }, 403],
    ['the name that the emulator uses', '/desk/sent', 'GET', { Host: '10.0.2.2:4007' }, 403],
    ['a form of another page', '/desk/reset', 'POST', { 'Content-Type': 'text/plain' }, 415],
    ['its own button', '/desk/reset', 'POST', { 'Content-Type': 'application/json' }, 204],
  ])('%s', async (_case, path, method, headers, expected) => {
    expect(await status(path, method, headers)).toBe(expected);
  });

  test('gives no other page leave to read it, and shows what people typed as text', async () => {
    const { access_token: token } = await backend.signIn(2);
    await backend.call('PUT settings/update-user-settings', { token, body: { name: '<img src=x>' } });
    const page = await fetch(`${backend.url}/desk`, { headers: { Origin: 'https://evil.example' } });
    // Unlike the API, which answers '*' to any origin.
    expect(page.headers.get('access-control-allow-origin')).toBeNull();
    expect(await page.text()).not.toContain('<img src=x>');
  });
});
