import { together } from '@/core/query/together';
import { useOnePress } from '@/core/query/useOnePress';
import { useUpdateBioMutation, useUploadProfilePhotoMutation } from '@/data/professional-profile/queries';
import { useTranslate } from '@/i18n/LocaleProvider';
import type { UploadFile } from '@/platform/upload-file';

/** For what somebody says of themselves, and their photo. */
export function useAboutEdit(profileId: number, onSent: () => void) {
  const t = useTranslate();
  const saveBio = useUpdateBioMutation().mutateAsync;
  const savePhoto = useUploadProfilePhotoMutation().mutateAsync;
  const { press, ...sending } = useOnePress(t('profile.edit.titles.about'));

  const submit = ({ bio, photo }: { bio: string; photo: UploadFile | null }) => {
    const save = (signal: AbortSignal) =>
      together([bio && saveBio({ profileId, bio }), photo && savePhoto({ file: photo, signal })]);
    // A photo may be stopped. The profile behind the form then shows what the server has.
    void press(save, { onSuccess: onSent, ...(photo && { onStopped: () => {} }) });
  };
  return { ...sending, submit };
}
