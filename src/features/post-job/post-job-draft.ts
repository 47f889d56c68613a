import { createDraft } from '@/core/drafts/createDraft';
import { POST_JOB_DRAFT_KEY } from '@/core/drafts/stored-drafts';

/** A job that is being written, over three steps and over restarts of the app. */
export interface PostJobDraft {
  /** Neither this nor the description is trimmed. */
  title: string;
  categoryId: number | null;
  /** As it was shown when it was chosen. */
  categoryLabel: string;
  description: string;
  /** The ISO text of the day's local midnight. */
  startDate: string | null;
  /** As shown: "150,000". */
  budget: string;
  district: string;
  /** Like the tools, in the words and language in which it was chosen: people read it as it stands. */
  estimatedDuration: string;
  teamSizeNeeded: number;
  toolsProvided: string[];
  toolsRequired: string[];
  /** Of the first press on "Post job", until it is known to have arrived: whatever is sent till then is one job. */
  idempotencyKey: string | null;
}

export const EMPTY_POST_JOB_DRAFT: PostJobDraft = {
  title: '',
  categoryId: null,
  categoryLabel: '',
  description: '',
  startDate: null,
  budget: '',
  district: '',
  estimatedDuration: '',
  teamSizeNeeded: 1,
  toolsProvided: [],
  toolsRequired: [],
  idempotencyKey: null,
};

export const postJobDraft = createDraft<PostJobDraft>({
  name: 'PostJob',
  empty: EMPTY_POST_JOB_DRAFT,
  lasts: { storedAs: POST_JOB_DRAFT_KEY },
  nullable: { categoryId: 'number', startDate: 'string', idempotencyKey: 'string' },
});

export const { Provider: PostJobDraftProvider, useDraft: usePostJobDraft } = postJobDraft;
