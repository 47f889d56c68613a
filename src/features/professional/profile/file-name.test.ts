import { fileNameOf } from './file-name';

test.each([
  ['https://files.example/cv/My%20CV.pdf?v=2', 'My CV.pdf'],
  ['https://files.example/cv/', ''],
  ['https://files.example/100%.pdf', ''],
  ['cv.pdf', ''],
])('%s is the file "%s"', (url, name) => {
  expect(fileNameOf(url)).toBe(name);
});
