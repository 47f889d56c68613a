import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import type { UploadFile } from './upload-file';

/** What the picture is for decides how much of it is kept. */
export type ImageKind = keyof typeof limits;

export type PickedImage = { denied: true; file?: undefined } | { denied?: undefined; file: UploadFile };

const limits = {
  photo: { width: 1200, quality: 0.8 },
  document: { width: 1800, quality: 0.85 },
};

/** Null when the person gave it up. */
export async function pickImage(source: 'camera' | 'library', kind: ImageKind): Promise<PickedImage | null> {
  const [ask, open] =
    source === 'camera'
      ? [ImagePicker.requestCameraPermissionsAsync, ImagePicker.launchCameraAsync]
      : [ImagePicker.requestMediaLibraryPermissionsAsync, ImagePicker.launchImageLibraryAsync];
  if (!(await ask()).granted) return { denied: true };

  const image = (await open({ mediaTypes: ['images'], quality: 1 })).assets?.[0];
  return image ? { file: await downscale(image.uri, kind, image.width) } : null;
}

/** A picture whose camera outlived the app: the phone hands it over once, to the next start. */
export async function takePendingImage(kind: ImageKind): Promise<UploadFile | null> {
  const result = await ImagePicker.getPendingResultAsync();
  const image = result && 'assets' in result ? result.assets?.[0] : undefined;
  return image ? downscale(image.uri, kind, image.width) : null;
}

/** Encodes it anew, and never larger than it was. Without its width it gets the largest one. */
export async function downscale(uri: string, kind: ImageKind, width?: number): Promise<UploadFile> {
  const limit = limits[kind];
  const original = ImageManipulator.manipulate(uri);
  if (!width || width > limit.width) original.resize({ width: limit.width });
  const image = await original.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: limit.quality });
  // A photo takes 50 MB and more once it is unpacked, too much to wait for the garbage collection.
  image.release();
  original.release();
  return { uri: saved.uri, name: `${kind}.jpg`, type: 'image/jpeg' };
}
