import { t } from '@/i18n/t';

import { ApiError } from './api-error';

/**
 * How the server wraps what it answers. Lists add their page data in `meta` or `metaData`:
 * `api.get<Envelope<Job[], { metaData: { nextCursor: string | null } }>>(…)`.
 */
export type Envelope<Data, Page = unknown> = { data: Data } & Page;

/** A reply without its data is a broken server's: nobody knows what came of the request. */
export function dataOf<Data>(reply: { data: Data } | undefined): Data {
  if (reply?.data === undefined || reply.data === null)
    throw new ApiError(t('common.errors.generic'), 502, reply);
  return reply.data;
}

/** The rows of a list, whatever the server leaves out. */
export const rowsOf = <Row>(rows: readonly (Row | null)[] | null | undefined): Row[] =>
  (rows ?? []).filter((row) => row !== null);
