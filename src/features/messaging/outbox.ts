import type { MessagePayload } from '@/data/messages/service';
import { deleteFile, keepFile, readText, writeText } from '@/platform/files';
import type { UploadFile } from '@/platform/upload-file';

/** A message that the server may not have yet. */
export interface OutboxRecord {
  /** Who wrote it. */
  ownerId: number;
  payload: MessagePayload;
  createdAt: string;
  /** Of a photo, which is uploaded first: its address then joins the payload. */
  localFile?: UploadFile;
}

/** What a person has written and not yet sent, oldest first. It outlives a sign-out. */
export const readOutbox = (ownerId: number): Promise<OutboxRecord[]> => inTurn(() => read(ownerId));

/** Replaces the person's list by what `change` makes of it. */
export const writeOutbox = (
  ownerId: number,
  change: (records: OutboxRecord[]) => OutboxRecord[],
): Promise<void> =>
  inTurn(async () => {
    const before = await read(ownerId);
    const records = change(before);
    unwritten.set(ownerId, records);
    if (records.length > 0) await writeText(fileOf(ownerId), JSON.stringify(records));
    else await deleteFile(fileOf(ownerId));
    unwritten.delete(ownerId);

    const left = new Set(records.map(({ payload }) => payload.clientId));
    const gone = before.filter(({ payload, localFile }) => localFile && !left.has(payload.clientId));
    for (const { payload } of gone) await deleteFile(photoOf(payload.clientId));
  });

/** Photos are picked into a folder that the phone clears when it runs full: a copy waits beside the outbox. */
export const keepPhoto = async (clientId: string, photo: UploadFile): Promise<UploadFile> => ({
  ...photo,
  uri: await keepFile(photo.uri, photoOf(clientId)),
});

const fileOf = (ownerId: number) => `message-outbox-v1-${ownerId}.json`;
const photoOf = (clientId: string) => `message-photo-${clientId}.jpg`;

/** Lists that a full phone could not write. They count as long as the app runs, and are written with the next change. */
const unwritten = new Map<number, OutboxRecord[]>();

async function read(ownerId: number): Promise<OutboxRecord[]> {
  if (unwritten.has(ownerId)) return unwritten.get(ownerId)!;
  try {
    const records: unknown = JSON.parse((await readText(fileOf(ownerId))) ?? '[]');
    return Array.isArray(records) ? records : [];
  } catch {
    return [];
  }
}

let last: Promise<unknown> = Promise.resolve();

/** One after the other, so that no change is made to a list that is about to be replaced. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = last.then(work);
  last = turn.catch(() => undefined);
  return turn;
}
