import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';

import type { Industry, TitleType } from './records';
import { taxonomyService } from './service';

const staleTime = 30 * 60_000;

export const useTitleOptionsQuery = (type: TitleType = 'informal') =>
  useQuery({
    queryKey: queryKeys.taxonomy.titles(type),
    queryFn: ({ signal }) => taxonomyService.titles(type, signal),
    staleTime,
  });

export const useInformalCategoriesQuery = () =>
  useQuery({
    queryKey: queryKeys.taxonomy.categories(),
    queryFn: ({ signal }) => taxonomyService.categories(signal),
    staleTime,
  });

export const useProfessionalIndustriesQuery = () =>
  useQuery({
    queryKey: queryKeys.taxonomy.industries(),
    queryFn: ({ signal }) => taxonomyService.industries(signal),
    select: withoutLocalWork,
    staleTime,
  });

const withoutLocalWork = (industries: Industry[]) =>
  industries.filter(({ isInformalWork }) => !isInformalWork);

/** The skills of some categories, in whatever order these come. */
export const useSkillsQuery = (categoryIds: readonly number[]) =>
  useQuery({
    queryKey: queryKeys.taxonomy.skills(categoryIds),
    queryFn: ({ signal }) => taxonomyService.skills(categoryIds, signal),
    enabled: categoryIds.length > 0,
    staleTime,
  });

/** The skills of all professional categories. */
export function useSkillCatalogQuery() {
  const categories = useQuery({
    queryKey: queryKeys.taxonomy.allCategories('professional'),
    queryFn: ({ signal }) => taxonomyService.allCategories('professional', signal),
    staleTime,
  });
  const categoryIds = categories.data?.map(({ id }) => id) ?? [];
  const skills = useSkillsQuery(categoryIds);

  return {
    data: skills.data,
    isPending: categories.isPending || (categoryIds.length > 0 && skills.isPending),
    isError: categories.isError || skills.isError,
    error: categories.error ?? skills.error,
    refetch: () => Promise.all([categories.refetch(), ...(categoryIds.length ? [skills.refetch()] : [])]),
  };
}
