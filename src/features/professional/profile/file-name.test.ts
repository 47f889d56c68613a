import { fileNameOf } from './file-name';

test.each([
  ['https://files.example/cv/My%20CV.pdf?v=2', 'My CV.pdf'],
  ['https://files.example/cv/Aline_Keza_CV2027-v2.pdf', 'Aline_Keza_CV2027-v2.pdf'],
  ['https://files.example/cv/sXmMyXjxpVRkG6K2WAUc3-_q.pdf', ''],
  ['https://files.example/cv/', ''],
  ['https://files.example/100%.pdf', ''],
  ['cv.pdf', ''],
])('%s is the file "%s"', (url, name) => {
  expect(fileNameOf(url)).toBe(name);
});
