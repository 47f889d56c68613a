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

const FILE = 'finished-work.json';

/** For while the camera is open: the phone may end the app meanwhile. */
export const keepWorkDraft = (bookingId: number, draft: WorkDraft): Promise<void> =>
  writeText(FILE, JSON.stringify({ ...draft, bookingId })).catch(() => undefined);

export const forgetWorkDraft = (): Promise<void> => deleteFile(FILE).catch(() => undefined);

/** The draft that the camera outlived, once; null when there is none for this booking. */
export async function takeWorkDraft(bookingId: number): Promise<WorkDraft | null> {
  const kept = await readText(FILE)
    .then((text) => JSON.parse(text ?? 'null') as (WorkDraft & { bookingId: number }) | null)
    .catch(() => null);
  if (kept?.bookingId !== bookingId) return null;
  await forgetWorkDraft();
  return { isAsAgreed: kept.isAsAgreed, note: kept.note, photos: kept.photos, uploading: kept.uploading };
}
