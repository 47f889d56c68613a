/*
 * Puts the backend together: createBackend makes and seeds a world, hands that same world to the
 * API, the files, the desk and the socket, then listens. The world lives in memory with this
 * instance, so two backends share no data. Callers get the real address and a way to close it.
 */
import { randomUUID } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyInstance } from 'fastify';
import { answerCall, register } from './answer';
import { desk } from './desk/desk';
import { apiCalls, openSocket } from './domains';
import { MAX_UPLOAD, serveFiles } from './domains/files';
import { refuse } from './refuse';
import { call } from './route';
import { seed } from './seed';
import { createWorld, type World, type WorldOptions } from './world';

export interface BackendOptions extends Partial<WorldOptions> {
  /** 0 takes any free one. */
  port?: number;
  host?: string;
}

/** Starts the backend with a new world. */
export async function createBackend({ port = 4007, host = 'localhost', ...options }: BackendOptions = {}) {
  // The caller's options come last and so replace these defaults, even the clock.
  const world = createWorld({
    now: Date.now,
    accessTokenSeconds: 900,
    cvPauseMs: 600,
    ...options,
  });
  seed(world);

  const app = Fastify({ forceCloseConnections: true, genReqId: () => randomUUID() });
  readBodies(app);
  app.register(api(world), { prefix: '/api/v1' });
  app.register(serveFiles(world));
  app.register(desk(world));

  const closeSocket = openSocket(app.server, world);
  await app.listen({ port, host });
  // Read from the socket, since port 0 is known only after listening.
  return {
    url: `http://localhost:${(app.server.address() as AddressInfo).port}`,
    close: async () => {
      closeSocket();
      await app.close();
    },
  };
}

const api = (world: World) => async (app: FastifyInstance) => {
  // Registered inside the prefixed plugin, so the desk and the files don't get these headers.
  await app.register(cors, crossOrigin);
  for (const each of apiCalls) register(app, world, each);
  app.setNotFoundHandler(
    answerCall(
      world,
      call('GET nothing', 'anyone', () => refuse(404, 'notFound')),
    ),
  );
};

/** For the browser build, which has an address of its own. */
const crossOrigin = {
  origin: '*',
  methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
  allowedHeaders:
    'authorization, content-type, accept-language, idempotency-key, x-experience-session-id, x-no-compression',
  exposedHeaders: ['Retry-After'],
};

function readBodies(app: FastifyInstance) {
  // A file over the limit is cut off and marked instead of raising an error, so its reader must
  // check for that.
  app.register(multipart, { throwFileSizeLimit: false, limits: { fileSize: MAX_UPLOAD, files: 1 } });
  app.removeContentTypeParser('application/json');
  // A write without a body may still call itself JSON.
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, text, done) => {
    try {
      done(null, text ? JSON.parse(text as string) : undefined);
    } catch {
      // Malformed JSON arrives as null, an empty body as undefined.
      done(null, null);
    }
  });
}
