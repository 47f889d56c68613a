import type { FastifyInstance } from 'fastify';
import { refuse } from '../refuse';
import type { Upload } from '../route';
import { secret } from '../sessions';
import type { Account } from '../tables/accounts';
import type { World } from '../world';

export const MAX_UPLOAD = 10 * 1024 * 1024;

/** What may be stored, told by a file's first bytes: its name and type are only claims. */
const kinds = [
  { type: 'image/jpeg', ending: 'jpg', starts: /^\xff\xd8\xff/ },
  { type: 'image/png', ending: 'png', starts: /^\x89PNG\r\n\x1a\n/ },
  { type: 'image/webp', ending: 'webp', starts: /^RIFF[^]{4}WEBP/ },
  { type: 'application/pdf', ending: 'pdf', starts: /^%PDF-/ },
  {
    type: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    ending: 'docx',
    starts: /^PK\x03\x04/,
    holds: 'word/document.xml',
  },
];

export const kindOf = (content: Buffer) => {
  const start = content.subarray(0, 16).toString('latin1');
  return kinds.find(({ starts, holds }) => starts.test(start) && (!holds || content.includes(holds)));
};

/** The picture that came in this part of the form, or its refusal. */
export function imageOf(file: Upload | undefined, part: string) {
  const { content } = acceptable(file, part);
  const kind = kindOf(content);
  if (!kind?.type.startsWith('image/')) refuse(422, 'noImage');
  return { ...kind, content };
}

export function acceptable(file: Upload | undefined, part: string): Upload {
  if (file?.part !== part || !file.content.length) refuse(422, 'noFile');
  if (file.truncated) refuse(413, 'fileTooLarge');
  return file;
}

/** Stores a picture and gives its path, which is new each time. */
export function storeImage(world: World, user: Account, file: Upload | undefined, part: string) {
  return storeFile(world, user, imageOf(file, part));
}

export function storeFile(
  world: World,
  user: Account,
  file: { type: string; ending: string; content: Buffer },
) {
  const path = `/files/${secret()}.${file.ending}`;
  world.files.set(path, { userId: user.id, type: file.type, content: file.content });
  return path;
}

/** The path behind an address that the app sends back. Only the caller's own uploads count. */
export function ownFile(world: World, user: Account, address: string) {
  const path = address.replace(/^https?:\/\/[^/]+/, '');
  if (world.files.get(path)?.userId !== user.id) refuse(422, 'noFile');
  return path;
}

export function ownImage(world: World, user: Account, address: string) {
  const path = ownFile(world, user, address);
  if (!world.files.get(path)!.type.startsWith('image/')) refuse(422, 'noImage');
  return path;
}

/**
 * Records store a file's path. Its address depends on who asks: the emulator has another name for this
 * machine than the browser.
 */
export function withFileAddresses<Value>(world: World, value: Value, host = 'localhost'): Value {
  if (typeof value === 'string') return (world.files.has(value) ? `http://${host}${value}` : value) as Value;
  if (Array.isArray(value)) return value.map((item) => withFileAddresses(world, item, host)) as Value;
  if (value?.constructor !== Object) return value;
  const members = Object.entries(value).map(([name, item]) => [name, withFileAddresses(world, item, host)]);
  return Object.fromEntries(members);
}

/** Without a token: image views and browsers send none. The random names are the secret. */
export const serveFiles = (world: World) => async (app: FastifyInstance) => {
  app.get('/files/:name', (request, reply) => {
    const file = world.files.get(request.url);
    if (!file) return reply.code(404).send();
    return reply
      .type(file.type)
      .header('X-Content-Type-Options', 'nosniff')
      .header('Cache-Control', 'max-age=31536000, immutable')
      .send(file.content);
  });
};
