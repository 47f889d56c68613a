import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import type { User } from '@/core/session/records';
import type { InformalWorkerProfile } from '@/core/worker/records';
import { isReadable } from '@/platform/files';

import { forgetDraftPhotos, takeLostPhoto } from './draft-photo';
import { readWizardDraft, useWizardDraft, type WizardDraft } from './wizard-draft';

/** The first step's fields. They begin with what is known of the worker, and end when the step is saved and left. */
export function useBasicsDraft(profile: InformalWorkerProfile | null, user?: User) {
  const { draft, update, clear } = useWizardDraft();
  const savedRef = useRef<WizardDraft>(null);

  // Once, not at each drawing: a field could never be emptied.
  const fill = useEffectEvent(() => {
    const changes = missingIn(draft, profile, user);
    if (Object.keys(changes).length) update(changes);
  });
  useLayoutEffect(() => fill(), [profile?.id, user?.id]);

  const restorePhoto = useEffectEvent(async () => {
    const lost = await takeLostPhoto().catch(() => null);
    if (lost) update({ photoUri: lost.uri });
    else if (draft.photoUri && !(await isReadable(draft.photoUri))) update({ photoUri: null });
  });
  useEffect(() => {
    void restorePhoto();
  }, []);

  // Not before: the form would be seen to empty itself.
  useEffect(
    () => () => {
      if (!savedRef.current || savedRef.current !== readWizardDraft()) return;
      void clear();
      void forgetDraftPhotos();
    },
    [clear],
  );
  /** False when something was typed while it was being saved. */
  const markSaved = (saved: WizardDraft) => {
    savedRef.current = saved;
    return saved === readWizardDraft();
  };

  return { draft, update, markSaved };
}

/** What the server knows of the fields that are empty. */
function missingIn(draft: WizardDraft, profile: InformalWorkerProfile | null, user?: User) {
  const known: Partial<WizardDraft> = {
    name: user?.name,
    title: profile?.title,
    categoryId: profile?.categories[0]?.id,
    bio: profile?.bio,
    yearsExperience: profile?.yearsExperience ? String(profile.yearsExperience) : '',
  };
  const isMissing = ([field, value]: [string, unknown]) => !!value && !draft[field as keyof WizardDraft];
  return Object.fromEntries(Object.entries(known).filter(isMissing)) as Partial<WizardDraft>;
}
