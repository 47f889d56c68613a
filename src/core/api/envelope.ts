/**
 * How the server wraps what it answers. Lists add their page data in `meta` or `metaData`:
 * `api.get<Envelope<Job[], { metaData: { nextCursor: string | null } }>>(…)`.
 */
export type Envelope<Data, Page = unknown> = { data: Data } & Page;

export const dataOf = <Data>(reply: { data: Data }): Data => reply.data;
