import type { UploadFile } from '@/platform/upload-file';

import { dataOf, type Envelope } from './envelope';
import { upload } from './upload';

/** Resolves to the address under which the image is stored. */
export const uploadImage = (file: UploadFile): Promise<string> =>
  upload<Envelope<string>>('messages/upload-file', { method: 'POST', field: 'file', file }).then(dataOf);
