import type { FastifyReply } from 'fastify';
import type { World } from './world';

/** The fault that the desk laid for this call, if any; one with `times` is used up by it. */
export function faultFor(world: World, call: string) {
  const fault = world.faults.find(({ match }) => match === '*' || match === call);
  if (fault?.times && --fault.times === 0) world.faults.splice(world.faults.indexOf(fault), 1);
  return fault;
}

export const pause = (ms = 0) => (ms ? new Promise((resolve) => setTimeout(resolve, ms)) : undefined);

/** No reply: the connection closes, as it does when the network goes. */
export function hangUp(reply: FastifyReply) {
  reply.hijack();
  reply.raw.destroy();
}
