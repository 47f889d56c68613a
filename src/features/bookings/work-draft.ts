import { FINISHED_WORK_FILE } from '@/core/drafts/stored-drafts';
import { deleteFile, readText, writeText } from '@/platform/files';
import type { UploadFile } from '@/platform/upload-file';

/** What the worker says about the finished work, before it is sent. */
export interface WorkDraft {
  isAsAgreed: boolean;
  note: string;
  /** Uploaded, in the order in which that ended. */
  photos: string[];
  uploading: UploadFile[];
}

export interface KeptWork {
  bookingId: number;
  draft: WorkDraft;
  /** When the camera was opened. */
  keptAt: number;
}

/** For while the camera is open: the phone may end the app meanwhile. */
export const keepWorkDraft = (bookingId: number, draft: WorkDraft): Promise<void> =>
  writeText(
    FINISHED_WORK_FILE,
    JSON.stringify({ bookingId, draft, keptAt: Date.now() } satisfies KeptWork),
  ).catch(() => undefined);

export const forgetWorkDraft = (): Promise<void> => deleteFile(FINISHED_WORK_FILE).catch(() => undefined);

/** The draft that the camera outlived, if there is one. */
export const keptWork = (): Promise<KeptWork | null> =>
  readText(FINISHED_WORK_FILE)
    .then((text) => JSON.parse(text ?? 'null') as KeptWork | null)
    .catch(() => null);

/** The draft for this booking, once. */
export async function takeWorkDraft(bookingId: number): Promise<KeptWork | null> {
  const kept = await keptWork();
  if (kept?.bookingId !== bookingId) return null;
  await forgetWorkDraft();
  return kept;
}
