import type { UploadFile } from '@/platform/upload-file';

import { upload } from './upload';

/** Resolves to the address under which the image is stored. */
export const uploadImage = (file: UploadFile): Promise<string> =>
  upload('messages/upload-file', { method: 'POST', field: 'file', file });
