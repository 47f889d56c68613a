import type { MessagePayload } from '@/data/messages/service';
import { deleteText, readText, writeText } from '@/platform/files';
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
    const records = change(await read(ownerId));
    if (records.length > 0) await writeText(fileOf(ownerId), JSON.stringify(records));
    else await deleteText(fileOf(ownerId));
  });

const fileOf = (ownerId: number) => `message-outbox-v1-${ownerId}.json`;

async function read(ownerId: number): Promise<OutboxRecord[]> {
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
