import type { InformalWorkerProfile } from '@/core/worker/records';

import { serviceOffering, workerProfile } from '../../../../test/records';
import { firstIncompleteStep, resolveStep } from './steps';

const draft = (changes: Partial<InformalWorkerProfile> = {}) =>
  workerProfile({ publishedAt: null, ...changes });
const bio = (length: number) => ({ bio: ` ${'x'.repeat(length)} ` });
const services = (...changes: Parameters<typeof serviceOffering>) => ({
  serviceOfferings: [serviceOffering(), serviceOffering(...changes)],
});
const place = { city: 'Kigali', areaName: 'Gasabo', radiusKm: 5 };

test.each([
  ['basics', null],
  ['basics', draft(bio(39))],
  [null, draft(bio(40))],
  ['services', draft({ serviceOfferings: [] })],
  ['services', draft(services({ description: ' ' }))],
  ['services', draft(services({ price: 0 }))],
  [null, draft(services({ price: null, pricingModel: 'QUOTE_ON_VISIT' }))],
  ['area', draft({ workLocation: { ...place, areaNames: [] } })],
  [null, draft({ workLocation: place as InformalWorkerProfile['workLocation'] })],
  ['area', draft({ languages: [] })],
  ['area', draft({ workingDays: [] })],
])('the first incomplete step is %s', (step, profile) => {
  expect(firstIncompleteStep(profile)).toBe(step);
});

test.each([
  ['area', null, 'basics'],
  ['basics', draft({ serviceOfferings: [] }), 'basics'],
  ['review', draft({ serviceOfferings: [] }), 'services'],
  ['trust', draft(), 'trust'],
  [undefined, draft(), 'review'],
  ['trust', workerProfile({ languages: [], publishedAt: '2025-03-10T08:00:00.000Z' }), 'published'],
])('who asks for %s opens %#: %s', (requested, profile, step) => {
  expect(resolveStep(requested, profile)).toBe(step);
});
