import type { CvStage, CvStageInfo } from '@/data/cv/records';
import { t } from '@/i18n/t';

import { parseFailureNotice, stageCaption, stageStates } from './cv-stages';

test.each<[CvStage[], string]>([
  [[], 'active upcoming upcoming upcoming'],
  [['uploaded'], 'done active upcoming upcoming'],
  [['read', 'uploaded'], 'done done done active'],
  [['uploaded', 'matched'], 'done done done done'],
])('after %j the stages are %s', (reported, states) => {
  expect(stageStates(reported).join(' ')).toBe(states);
});

test.each<[CvStage, CvStageInfo, string | undefined]>([
  ['uploaded', { fileName: 'CV.pdf' }, 'CV.pdf'],
  ['uploaded', {}, undefined],
  ['pages', { pageCount: 1 }, '1 page'],
  ['pages', {}, 'Text document'],
  ['read', { skills: 12, roles: 0, educations: 2 }, '12 skills · 2 studies'],
  ['read', { skills: 0, roles: 0, educations: 0 }, undefined],
  ['matched', { skillsMatched: 0 }, '0 matched'],
  ['matched', {}, undefined],
])('%s with %j is captioned %j', (stage, info, caption) => {
  expect(stageCaption(stage, info, t)).toBe(caption);
});

test.each([
  ['service', true, 'Our reader was unavailable'],
  ['partial', true, 'Only part of your CV came through'],
  ['partial', false, "We couldn't read anything from that file"],
  ['empty', true, "We couldn't read anything from that file"],
])('a CV that failed as "%s", with data: %s', (failureClass, hasData, title) => {
  expect(parseFailureNotice(failureClass, hasData, t).title).toBe(title);
});
