import { accountTables } from './tables/accounts';
import { answerTables } from './tables/answers';
import { contactTables } from './tables/contact';
import { deskTables } from './tables/desk';
import { fileTables } from './tables/files';
import { hiringTables } from './tables/hiring';
import { profileTables } from './tables/profiles';
import { taxonomyTables } from './tables/taxonomy';
import { workTables } from './tables/work';

/**
 * Everything that the backend knows: one Map a table, from id to stored record. Each file of `tables/`
 * says what its domains store.
 */
export interface World extends Tables {
  /** The time in milliseconds. Every rule reads it here, so that the desk and the tests can move it. */
  now(): number;
  /** The next id, unique over all tables: an id of the wrong kind then finds nothing. */
  nextId(): number;
  /** Ids that no phone has seen before a restart: the app keeps things by user id. */
  nextUserId(): number;
  /** What is said at once to people who are connected; the socket puts itself here. */
  live: LiveConnections;
  options: WorldOptions;
}

interface LiveConnections {
  emit(userId: number, event: string, payload?: unknown): void;
  endSession(sessionId: string): void;
  /** Closes the connections of those who are cut off now. */
  closeCutOff(): void;
}

export interface WorldOptions {
  now: () => number;
  accessTokenSeconds: number;
  cvPauseMs: number;
  /** Hears of what should never happen: a call that breaks, or that is sent what it doesn't know. */
  onFailure: (call: string, error: unknown) => void;
}

const createTables = () => ({
  ...accountTables(),
  ...answerTables(),
  ...contactTables(),
  ...deskTables(),
  ...fileTables(),
  ...hiringTables(),
  ...profileTables(),
  ...taxonomyTables(),
  ...workTables(),
});

type Tables = ReturnType<typeof createTables>;

export function createWorld({
  onFailure = console.error,
  ...others
}: Omit<WorldOptions, 'onFailure'> & Partial<WorldOptions>): World {
  const options = { ...others, onFailure };
  let lastId = 1000; // below: ids that the seed sets by hand
  let lastUserId = Math.floor(options.now() / SECOND);
  const world: World = {
    ...createTables(),
    options,
    now: () => options.now() + world.clockAhead,
    nextId: () => ++lastId,
    nextUserId: () => ++lastUserId,
    live: { emit: () => {}, endSession: () => {}, closeCutOff: () => {} },
  };
  return world;
}

/** Empties every table; who holds the world goes on holding it. */
export function emptyWorld(world: World) {
  for (const sessionId of world.sessions.keys()) world.live.endSession(sessionId);
  Object.assign(world, createTables());
}

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The instant as it is stored and sent, `offset` milliseconds from now. */
export const instant = (world: World, offset = 0) => new Date(world.now() + offset).toISOString();

const KIGALI = 2 * HOUR;

/** A day in Kigali, as YYYY-MM-DD. */
export const dayInKigali = (time: number | string) =>
  new Date(new Date(time).getTime() + KIGALI).toISOString().slice(0, 10);
