import { CV_MAX_BYTES } from '@/data/cv/service';
import { t } from '@/i18n/t';

import { checkedCv } from './cv-file';

const wrongType = 'Upload a PDF, a Word document (.docx), or a photo of your CV.';

test.each([
  [{ name: 'CV.PDF' }, 'application/octet-stream'],
  [{ name: 'Mon CV', mimeType: 'application/pdf' }, 'application/pdf'],
  [{ name: 'cv.png', mimeType: '', size: CV_MAX_BYTES }, 'application/octet-stream'],
  [{ mimeType: 'image/jpeg' }, 'image/jpeg'],
  [{ name: 'cv.doc', mimeType: 'application/msword' }, wrongType],
  [{ name: 'cv.pdf.exe', size: CV_MAX_BYTES + 1 }, wrongType],
  [{ name: 'pdf' }, wrongType],
  [{ name: 'cv.pdf', size: CV_MAX_BYTES + 1 }, 'That file is 10 MB. The limit is 10 MB.'],
  [{ name: 'cv.pdf', size: 15 * 1024 * 1024 }, 'That file is 15 MB. The limit is 10 MB.'],
])('%j gives %s', (document, outcome) => {
  const { file, error } = checkedCv({ uri: 'file:///cache/1', ...document }, t);
  expect(error ?? file?.type).toBe(outcome);
});
