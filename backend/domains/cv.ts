import { readCv } from '../cv/reader';
import { textOf } from '../cv/text';
import { nonEmpty } from '../non-empty';
import { refuse } from '../refuse';
import { call } from '../route';
import type { World } from '../world';
import { acceptable, kindOf, storeFile } from './files';

export const cvCalls = [
  call('POST profiles/parse-cv', 'signed in', ({ world, user, file }) => {
    const { name, content } = acceptable(file, 'cv');
    const kind = kindOf(content) ?? refuse(422, 'noCv');
    const cvUrl = storeFile(world, user, { ...kind, content });
    return lines(world, { name, content, type: kind.ending }, cvUrl);
  }),
];

/** Each stage as it is reached, with a pause so that it can be seen, and the result at the end. */
async function* lines(world: World, file: { name: string; type: string; content: Buffer }, cvUrl: string) {
  const pause = () => new Promise((resolve) => setTimeout(resolve, world.options.cvPauseMs));
  const stage = (name: string, facts: object) => ({ type: 'progress', stage: name, ...facts });
  const upload = { cvUrl, cvImportId: String(world.nextId()), fileName: file.name };

  yield stage('uploaded', { fileName: file.name });
  await pause();
  if (world.switches.cvReaderDown) {
    yield {
      type: 'result',
      status: 200,
      data: { ...upload, parsingAvailable: false, failureClass: 'service' },
    };
    return;
  }
  const { text, pageCount } = await textOf(file);
  if (pageCount) {
    yield stage('pages', { pageCount });
    await pause();
  }
  const cv = readCv(world, text);
  const [skills, roles, educations] = [cv.extractedSkills, cv.experiences, cv.educations].map(
    ({ length }) => length,
  );
  yield stage('read', { skills, roles, educations });
  await pause();
  yield stage('matched', { skillsMatched: cv.skillIds.length });
  await pause();

  const parsingAvailable = cv.title !== '' && cv.skillIds.length > 0;
  const isEmpty =
    !cv.title && !skills && !roles && !educations && !cv.languages.length && !cv.location.district;
  const failureClass = parsingAvailable ? undefined : isEmpty ? 'empty' : 'partial';
  const parsedData = isEmpty ? undefined : nonEmpty(cv);
  yield { type: 'result', status: 200, data: { ...upload, parsingAvailable, failureClass, parsedData } };
}
