import { useMutation, useQuery, useQueryClient, type QueryFunctionContext } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { useAuth } from '@/core/session/AuthProvider';
import { useBriefRefresh, useRefresh, type Repeatable } from '@/data/writes';

import type { EducationInput, ExperienceInput, LanguageInput } from './records';
import { professionalProfileService, type ActivateProfileInput } from './service';

export function useProfessionalProfileQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({ ...ownProfile, enabled: enabled && status === 'signed-in' });
}

const ownProfile = {
  queryKey: queryKeys.profiles.mine(),
  queryFn: ({ signal }: QueryFunctionContext) => professionalProfileService.mine(signal),
  staleTime: 0,
};

export function useLanguageOptionsQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.profiles.languages(),
    queryFn: ({ signal }) => professionalProfileService.languages(signal),
    enabled: enabled && status === 'signed-in',
    staleTime: 30 * 60_000,
  });
}

export function useActivateProfileMutation() {
  const queryClient = useQueryClient();
  const refresh = useRefresh(queryKeys.profiles.all, queryKeys.jobs.all, queryKeys.auth.me());
  return useMutation({
    mutationFn: ({ idempotencyKey, ...profile }: Repeatable<ActivateProfileInput>) =>
      professionalProfileService.activate(profile, idempotencyKey),
    onSuccess: async () => {
      // Else, if it can't be read now, the next screen would still take it that there is none.
      void queryClient.resetQueries({ queryKey: ownProfile.queryKey });
      await Promise.all([refresh(), queryClient.prefetchQuery(ownProfile)]);
    },
  });
}

export const useUpdateBioMutation = () =>
  useProfileEdit(({ profileId, bio }: { profileId: number; bio: string }) =>
    professionalProfileService.updateBio(profileId, bio),
  );

export const useUploadProfilePhotoMutation = () => useProfileEdit(professionalProfileService.uploadPhoto);

/** Without an id the entry is added. */
export const useSaveExperienceMutation = () =>
  useProfileEdit(
    ({
      profileId,
      experienceId,
      input,
      idempotencyKey,
    }: Repeatable<{ profileId: number; experienceId?: number; input: ExperienceInput }>) =>
      experienceId
        ? professionalProfileService.updateExperience(experienceId, input)
        : professionalProfileService.addExperience(profileId, input, idempotencyKey),
  );

export const useDeleteExperienceMutation = () => useProfileEdit(professionalProfileService.deleteExperience);

/** Without an id the entry is added. */
export const useSaveEducationMutation = () =>
  useProfileEdit(
    ({
      profileId,
      educationId,
      input,
      idempotencyKey,
    }: Repeatable<{ profileId: number; educationId?: number; input: EducationInput }>) =>
      educationId
        ? professionalProfileService.updateEducation(educationId, input)
        : professionalProfileService.addEducation(profileId, input, idempotencyKey),
  );

export const useDeleteEducationMutation = () => useProfileEdit(professionalProfileService.deleteEducation);

export const useSetLanguagesMutation = () =>
  useProfileEdit(({ profileId, languages }: { profileId: number; languages: LanguageInput[] }) =>
    professionalProfileService.setLanguages(profileId, languages),
  );

/** Done when the profile has been read again, or the line is too slow for that. */
function useProfileEdit<Input>(edit: (input: Input) => Promise<unknown>) {
  const refresh = useBriefRefresh(queryKeys.profiles.all, queryKeys.dashboard.all);
  return useMutation({ mutationFn: edit, onSuccess: refresh });
}
