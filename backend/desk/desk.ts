import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { register } from '../answer';
import { deskCalls } from '../domains';
import type { World } from '../world';
import { ownDeskCalls } from './calls';
import { deskPage } from './page';

const LOOPBACK = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/i;
const LOOPBACK_ADDRESS = /^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/;

/** The page for whoever tries the app: the codes "sent", and what nobody in the app can do. */
export const desk = (world: World) => async (app: FastifyInstance) => {
  // Only this machine, and no other web page: neither by a name that leads here nor by a form.
  app.addHook('onRequest', async (request, reply) => {
    const isHere = LOOPBACK_ADDRESS.test(request.ip) && LOOPBACK.test(request.headers.host ?? '');
    if (!isHere)
      return reply.code(403).send({ message: 'The desk answers only this machine, as localhost.' });
    const isJson = /^application\/json\b/i.test(request.headers['content-type'] ?? '');
    if (request.method !== 'GET' && !isJson) return reply.code(415).send({ message: 'Send JSON.' });
  });
  for (const call of [...ownDeskCalls, ...deskCalls]) register(app, world, call);

  app.get('/desk', (_request, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .header('Content-Security-Policy', "default-src 'self'; frame-ancestors 'none'")
      .send(deskPage(world)),
  );
  app.get('/desk/desk.css', (_request, reply) => reply.type('text/css').send(read('desk.css')));
  app.get('/desk/browser.js', (_request, reply) => reply.type('text/javascript').send(read('browser.js')));
  app.get<{ Params: { workerId: string } }>('/desk/documents/:workerId', ({ params }, reply) => {
    const document = world.workers.get(Number(params.workerId))?.identityVerification?.document;
    return document ? reply.type(document.type).send(document.content) : reply.code(404).send();
  });
};

const read = (file: string) => readFileSync(join(__dirname, file));
