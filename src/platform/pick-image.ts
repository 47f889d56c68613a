import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';

import { deletePicked, newestInCache } from './files';
import type { UploadFile } from './upload-file';

/** What the picture is for decides how much of it is kept. */
type ImageKind = keyof typeof limits;

export type PickedImage = { denied: true; file?: undefined } | { denied?: undefined; file: UploadFile };

const limits = {
  photo: { width: 1200, quality: 0.8 },
  document: { width: 1800, quality: 0.85 },
};

/** No picture of this run of the app is older: this module runs when the first one is asked for. */
const runBegan = Date.now();

/** Null when the person gave it up. `onPicked` hears of the picture before it is made smaller. */
export async function pickImage(
  source: 'camera' | 'library',
  kind: ImageKind,
  onPicked?: (uri: string) => void,
): Promise<PickedImage | null> {
  const [ask, open] =
    source === 'camera'
      ? [ImagePicker.requestCameraPermissionsAsync, ImagePicker.launchCameraAsync]
      : [ImagePicker.requestMediaLibraryPermissionsAsync, ImagePicker.launchImageLibraryAsync];
  if (!(await ask()).granted) return { denied: true };
  void deletePicked({ before: Date.now() - OLD_MS });

  const picked = await open({ mediaTypes: ['images'], quality: 1 }).catch(refusal);
  if (!picked) return { denied: true };
  const image = picked.assets?.[0];
  if (!image) return null;
  onPicked?.(image.uri);
  return { file: await smaller(image.uri, kind, image.width) };
}

/** Until then a picture may still be shown, or sent once more after the phone has ended the app. */
const OLD_MS = 24 * 60 * 60_000;

/** In place of the picker's copy: nobody needs that any more. */
async function smaller(uri: string, kind: ImageKind, width?: number): Promise<UploadFile> {
  const file = await downscale(uri, kind, width);
  void deletePicked({ uri });
  return file;
}

/** Android 8 and 9 want to store the picture as well, and fail when that is refused. */
function refusal(error: unknown): null {
  if (Object(error).code === 'ERR_USER_REJECTED_PERMISSIONS') return null;
  throw error;
}

/**
 * A picture whose camera outlived the app. The phone hands it to the next start only when it had time to note it;
 * else it lies where the camera has put it. All pictures lie there, those of identity documents too: only the form
 * that had opened the camera may ask, for what has come since that moment and before the app began anew.
 */
export async function takeLostPicture(kind: ImageKind, since: number): Promise<UploadFile | null> {
  const result = await ImagePicker.getPendingResultAsync();
  const handed = result && 'assets' in result ? result.assets?.[0] : undefined;
  const uri = handed?.uri ?? (await newestInCache('ImagePicker', since, runBegan));
  return uri ? smaller(uri, kind, handed?.width) : null;
}

/** Unpacked whole, a picture of 50 megapixels takes 200 MB: the image library reads it small at once. */
const smallEnough = (uri: string, maxWidth: number) =>
  Platform.OS === 'web' ? uri : Image.loadAsync(uri, { maxWidth }).catch(() => uri);

/** Encodes it anew, and never larger than it was. Without its width it gets the largest one. */
export async function downscale(uri: string, kind: ImageKind, width?: number): Promise<UploadFile> {
  const limit = limits[kind];
  const original = ImageManipulator.manipulate(await smallEnough(uri, limit.width));
  if (!width || width > limit.width) original.resize({ width: limit.width });
  const image = await original.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: limit.quality });
  // A photo takes 50 MB and more once it is unpacked, too much to wait for the garbage collection.
  image.release();
  original.release();
  return { uri: saved.uri, name: `${kind}.jpg`, type: 'image/jpeg' };
}
