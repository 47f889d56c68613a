import type { InfiniteData, QueryClient } from '@tanstack/react-query';

import { rowsOf, type Envelope } from '@/core/api/envelope';

/** A list paged by page numbers. */
export interface PageResult<Row> {
  items: Row[];
  /** Over all pages. */
  total: number;
  page: number;
  nextPage: number | null;
}

/** A list paged by a cursor. */
export interface CursorPage<Row> {
  items: Row[];
  nextCursor: string | null;
}

interface PageBlock {
  /** The page that came; not every list tells it. */
  page?: number | null;
  lastPage?: number | null;
  total?: number | null;
}

/** The server has several page blocks; each service names its members, and what is missing is filled in here. */
export function pageResult<Row>(
  data: Row[] | null | undefined,
  requested: number,
  block: PageBlock,
): PageResult<Row> {
  const items = rowsOf(data);
  const page = block.page ?? requested;
  return {
    items,
    total: block.total ?? items.length,
    page,
    nextPage: page < (block.lastPage ?? page) ? page + 1 : null,
  };
}

/** The page block of the lists around local jobs. */
export type JobListReply<Row> = Envelope<
  Row[],
  { metaData?: { page?: number; pageCount?: number; total?: number } }
>;

export const jobListPage = <Row>({ data, metaData }: JobListReply<Row>, requested: number) =>
  pageResult(data, requested, { ...metaData, lastPage: metaData?.pageCount });

/** A list asked for only to learn how long it is. */
export type Counted = Envelope<unknown[], { metaData?: { total?: number } }>;

export const totalOf = ({ metaData }: Counted): number | null => metaData?.total ?? null;

/** For `useInfiniteQuery`: a list paged by page numbers. */
export const byPage = {
  initialPageParam: 1,
  getNextPageParam: (last: { nextPage: number | null }) => last.nextPage,
};

/** For `useInfiniteQuery`: a list paged by a cursor. */
export const byCursor = {
  initialPageParam: null as string | null,
  getNextPageParam: (last: { nextCursor: string | null }) => last.nextCursor || null,
};

/** The rows of all loaded pages; nothing before the first has come. */
export const itemsOf = <Row>({ data }: { data?: { pages: { items: Row[] }[] } }): Row[] | undefined =>
  data?.pages.flatMap(({ items }) => items);

/** Cuts off the later pages of a list in the cache: fetched again, it costs a request a page. */
export function keepPages(queryClient: QueryClient, data: unknown, count: number): void {
  const held = queryClient
    .getQueryCache()
    .getAll()
    .find(({ state }) => !!data && state.data === data);
  if (!held) return;
  queryClient.setQueryData<InfiniteData<unknown>>(
    held.queryKey,
    (list) =>
      list?.pages && { pages: list.pages.slice(0, count), pageParams: list.pageParams.slice(0, count) },
    { updatedAt: held.state.dataUpdatedAt }, // it is as old as before
  );
}

type Pages<Row> = InfiniteData<PageResult<Row>>;

/** The list with the newest state of a record, where it has it. */
export const withNewest = <Row extends { id: number }>(list: Pages<Row>, newest: Row): Pages<Row> =>
  withItems(list, (items) => items.map((row) => (row.id === newest.id ? newest : row)));

/** The list with a record that was just created. */
export const withFirst = <Row extends { id: number }>(list: Pages<Row>, created: Row): Pages<Row> =>
  withItems(list, (items, page) => [
    ...(page ? [] : [created]),
    ...items.filter(({ id }) => id !== created.id),
  ]);

const withItems = <Row>(list: Pages<Row>, change: (items: Row[], page: number) => Row[]): Pages<Row> => ({
  ...list,
  pages: list.pages.map((page, index) => ({ ...page, items: change(page.items, index) })),
});
