import { randomId } from '@/core/api/random-id';
import { WIZARD_PHOTO_FILES } from '@/core/drafts/stored-drafts';
import { deleteFile, deleteFiles, keepFile, readText, writeText } from '@/platform/files';
import { pickImage, takeLostPicture, type PickedImage } from '@/platform/pick-image';
import type { UploadFile } from '@/platform/upload-file';

// The draft outlasts the app, so its photo must not lie where the phone clears up.

/** There while the camera is open: small phones end the app for it. It holds the moment. */
const ASKED = `${WIZARD_PHOTO_FILES}asked`;

export async function pickDraftPhoto(...which: Parameters<typeof pickImage>): Promise<PickedImage | null> {
  await writeText(ASKED, String(Date.now()));
  try {
    const picked = await pickImage(...which);
    return picked?.file ? { file: await kept(picked.file) } : picked;
  } finally {
    await deleteFile(ASKED);
  }
}

/** The photo with which the app didn't come back from the camera. */
export async function takeLostPhoto(): Promise<UploadFile | null> {
  const askedAt = await readText(ASKED);
  if (!askedAt) return null;
  await deleteFile(ASKED);
  const file = await takeLostPicture('photo', Number(askedAt));
  return file && kept(file);
}

/** For before an identity document is photographed: it must not come back as the photo that everybody sees. */
export const forgetLostPhoto = () => deleteFile(ASKED).catch(() => undefined);

export const forgetDraftPhotos = () => deleteFiles(WIZARD_PHOTO_FILES);

/** Under a new name each time: a picture that was drawn is drawn again for the same one. */
const kept = async (file: UploadFile): Promise<UploadFile> => ({
  ...file,
  uri: await keepFile(file.uri, `${WIZARD_PHOTO_FILES}${randomId()}.jpg`),
});
