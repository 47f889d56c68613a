import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { currentSignIn } from '@/core/api/token-record';
import { queryKeys } from '@/core/query/query-keys';
import { useAuth } from '@/core/session/AuthProvider';
import { useRefresh, type Repeatable } from '@/data/writes';

import type { EducationInput, ExperienceInput, LanguageInput, ProfessionalProfileRecord } from './records';
import { professionalProfileService, type ActivateProfileInput } from './service';

export function useProfessionalProfileQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.profiles.mine(),
    queryFn: ({ signal }) => professionalProfileService.mine(signal),
    enabled: enabled && status === 'signed-in',
    staleTime: 0,
  });
}

export function useLanguageOptionsQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.profiles.languages(),
    queryFn: ({ signal }) => professionalProfileService.languages(signal),
    enabled: enabled && status === 'signed-in',
    staleTime: 30 * 60_000,
  });
}

export const useActivateProfileMutation = () =>
  useProfileWrite(
    ({ idempotencyKey, ...profile }: Repeatable<ActivateProfileInput>) =>
      professionalProfileService.activate(profile, idempotencyKey),
    useRefresh(queryKeys.profiles.all, queryKeys.jobs.all, queryKeys.auth.me()),
  );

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

export const useDeleteExperienceMutation = () =>
  useMutation({ mutationFn: professionalProfileService.deleteExperience, onSuccess: useProfileRefresh() });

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

export const useDeleteEducationMutation = () =>
  useMutation({ mutationFn: professionalProfileService.deleteEducation, onSuccess: useProfileRefresh() });

export const useSetLanguagesMutation = () =>
  useProfileEdit(({ profileId, languages }: { profileId: number; languages: LanguageInput[] }) =>
    professionalProfileService.setLanguages(profileId, languages),
  );

/** Nobody waits until the profile has been fetched again. */
function useProfileEdit<Input>(edit: (input: Input) => Promise<ProfessionalProfileRecord>) {
  const refresh = useProfileRefresh();
  return useProfileWrite(edit, () => void refresh());
}

/** The answer is the whole new profile, which is shown from then on. */
function useProfileWrite<Input>(
  write: (input: Input) => Promise<ProfessionalProfileRecord>,
  refresh: () => unknown,
) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (input: Input) => write(input),
    onMutate: currentSignIn,
    onSuccess: (profile, _input, signIn) => {
      if (signIn === currentSignIn()) queryClient.setQueryData(queryKeys.profiles.mine(), profile);
      return refresh();
    },
  });
}

const useProfileRefresh = () => useRefresh(queryKeys.profiles.all, queryKeys.dashboard.all);
