import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';

import type { Category, Industry, Skill, TitleOption, TitleType } from './records';

const anonymous = true;

/** What forms and filters choose from; guests need it too. */
export const taxonomyService = {
  titles: (type: TitleType = 'informal', signal?: AbortSignal) =>
    api
      .get<Envelope<TitleOption[]>>('categories/titles', { anonymous, query: { type }, signal })
      .then(dataOf),

  allCategories: (type?: TitleType, signal?: AbortSignal) =>
    api
      .get<Envelope<{ categories?: Category[] } | null>>('categories', { anonymous, query: { type }, signal })
      .then(({ data }) => data?.categories ?? []),

  /** The local trades. */
  categories: (signal?: AbortSignal) =>
    api.get<Envelope<Category[]>>('categories/informal-work', { anonymous, signal }).then(dataOf),

  industries: (signal?: AbortSignal) =>
    api
      .get<Partial<Envelope<Industry[]>>>('industries', { anonymous, signal })
      .then(({ data }) => data ?? []),

  skills: (categoryIds: readonly number[], signal?: AbortSignal) =>
    api.post<Envelope<Skill[]>>('categories/skills', { categoryIds }, { anonymous, signal }).then(dataOf),
};
