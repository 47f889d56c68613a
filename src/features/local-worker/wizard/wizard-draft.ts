import { createDraft } from '@/core/drafts/createDraft';
import { WIZARD_DRAFT_KEY } from '@/core/drafts/stored-drafts';

/** The first step's fields: there is no profile on the server yet to hold them. */
export interface WizardDraft {
  name: string;
  title: string;
  categoryId: number | null;
  /** Not trimmed. */
  bio: string;
  /** As typed: two digits at the most. */
  yearsExperience: string;
  /** A picked photo that the server doesn't have yet. */
  photoUri: string | null;
}

export const {
  Provider: WizardDraftProvider,
  useDraft: useWizardDraft,
  read: readWizardDraft,
} = createDraft<WizardDraft>({
  name: 'Wizard',
  empty: { name: '', title: '', categoryId: null, bio: '', yearsExperience: '', photoUri: null },
  lasts: { storedAs: WIZARD_DRAFT_KEY },
  nullable: { categoryId: 'number', photoUri: 'string' },
});
