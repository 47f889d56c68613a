import { useMutation, useQuery, useQueryClient, type QueryFunctionContext } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { useAuth } from '@/core/session/AuthProvider';
import { useRefresh, type Repeatable } from '@/data/writes';
import type { UploadFile } from '@/platform/upload-file';

import { withEducation, withExperience, withLanguage, without } from './edited-profile';
import type {
  EducationInput,
  ExperienceInput,
  LanguageInput,
  ProfessionalProfileRecord,
  ProfileLanguageOption,
} from './records';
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
  const refreshAccount = useRefresh(queryKeys.auth.me());
  const refreshJobs = useRefresh(queryKeys.jobs.all);
  return useMutation({
    mutationFn: ({ idempotencyKey, ...profile }: Repeatable<ActivateProfileInput>) =>
      professionalProfileService.activate(profile, idempotencyKey),
    // Done when account and profile are read again: the next screen is chosen by them.
    onSuccess: async () => {
      void refreshJobs();
      // Else, if it can't be read now, the next screen would still take it that there is none.
      void queryClient.resetQueries({ queryKey: ownProfile.queryKey });
      await Promise.all([refreshAccount(), queryClient.prefetchQuery(ownProfile)]);
    },
  });
}

export const useUpdateBioMutation = () =>
  useProfileEdit(
    ({ profileId, bio }: { profileId: number; bio: string }) =>
      professionalProfileService.updateBio(profileId, bio),
    (profile, { bio }) => ({ ...profile, bio }),
  );

export const useUploadProfilePhotoMutation = () =>
  useProfileEdit(
    ({ file, signal }: { file: UploadFile; signal?: AbortSignal }) =>
      professionalProfileService.uploadPhoto(file, signal),
    (profile, { file }) => ({ ...profile, photo: file.uri }),
  );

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
    (profile, { experienceId, input }) => withExperience(profile, { id: experienceId, input }),
  );

export const useDeleteExperienceMutation = () =>
  useProfileEdit(professionalProfileService.deleteExperience, (profile, id) => ({
    ...profile,
    experiences: without(profile.experiences, id),
  }));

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
    (profile, { educationId, input }) => withEducation(profile, { id: educationId, input }),
  );

export const useDeleteEducationMutation = () =>
  useProfileEdit(professionalProfileService.deleteEducation, (profile, id) => ({
    ...profile,
    educations: without(profile.educations, id),
  }));

/** Adds languages, or changes how well they are spoken. */
export function useSetLanguagesMutation() {
  const queryClient = useQueryClient();
  return useProfileEdit(
    ({
      profileId,
      languages,
      idempotencyKey,
    }: Repeatable<{ profileId: number; languages: LanguageInput[] }>) =>
      professionalProfileService.setLanguages(profileId, languages, idempotencyKey),
    (profile, { languages }) => {
      const options = queryClient.getQueryData<ProfileLanguageOption[]>(queryKeys.profiles.languages());
      return languages.reduce((changed, language) => withLanguage(changed, language, options), profile);
    },
  );
}

/** Done when the server has answered: the change is shown at once, and the profile read again meanwhile. */
function useProfileEdit<Input>(
  edit: (input: Input) => Promise<unknown>,
  edited: (profile: ProfessionalProfileRecord, input: Input) => ProfessionalProfileRecord,
) {
  const queryClient = useQueryClient();
  const refresh = useRefresh(queryKeys.profiles.all, queryKeys.dashboard.all);
  return useMutation({
    mutationFn: edit,
    onSuccess: (_, input) => {
      queryClient.setQueryData<ProfessionalProfileRecord | null>(
        ownProfile.queryKey,
        (profile) => profile && edited(profile, input),
      );
    },
    onSettled: () => void refresh(),
  });
}
