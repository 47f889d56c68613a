import { ApiError, errorDetails, networkFailure, requestCancelled, requestTimedOut } from './api-error';
import {
  getApiErrorMessage,
  getApiFieldError,
  getApiFieldErrors,
  getExistingAccountField,
} from './error-message';

/** As the client makes it of a reply. */
function refusal(status: number, body: object, retryAfterSeconds?: number) {
  const { message, requestId, code, fieldErrors } = errorDetails(body, `status ${status}`);
  return new ApiError(message, status, body, requestId, code, fieldErrors, retryAfterSeconds);
}

const withFields = (...details: object[]) => ({ errors: { details: [{ details }] } });
const tooShort = { message: '"name" length must be at least 2', path: ['name'], type: 'string.min' };
const forPeople = { message: 'This number is taken.', path: ['items', 0, 'phone'], type: 'custom' };

test.each<[string, unknown, string]>([
  [
    'no server error',
    new Error('Invalid authentication response'),
    'Something went wrong. Please try again.',
  ],
  ['a timeout', requestTimedOut(), 'Norvelith took too long to respond. Please try again.'],
  [
    'a cancelled request',
    requestCancelled(),
    'We couldn’t reach Norvelith. Check your connection and try again.',
  ],
  [
    'a limit without a time',
    refusal(429, { code: 'RATE_LIMITED' }),
    'Too many attempts. Wait a few minutes, then try again.',
  ],
  ['1 s', refusal(429, { code: 'RATE_LIMITED' }, 1), 'Too many attempts. Try again in 1 second.'],
  ['59 s', refusal(429, { code: 'AUTH_RATE_LIMITED' }, 59), 'Too many attempts. Try again in 59 seconds.'],
  ['60 s', refusal(429, { code: 'RATE_LIMITED' }, 60), 'Too many attempts. Try again in 1 minute.'],
  ['61 s', refusal(429, { code: 'RATE_LIMITED' }, 61), 'Too many attempts. Try again in 2 minutes.'],
  [
    'a limit of whatever stands in front of the server',
    refusal(429, { message: 'ThrottlerException: Too Many Requests' }, 59),
    'Too many attempts. Try again in 59 seconds.',
  ],
  [
    'a limit with a text of its own',
    refusal(429, { code: 'CHALLENGE_ATTEMPTS_EXCEEDED' }, 59),
    'Too many wrong codes. Send a new code to continue.',
  ],
  [
    'a known code, before its fields',
    refusal(409, { code: 'CHALLENGE_EXPIRED', ...withFields(forPeople) }),
    'This code has expired. Send a new code to continue.',
  ],
  [
    'a technical field among others',
    refusal(422, withFields(tooShort, forPeople)),
    'Please fix 2 fields before continuing.',
  ],
  [
    'fields written for people',
    refusal(422, withFields(forPeople, forPeople)),
    'This number is taken.\nThis number is taken.',
  ],
  ['a fault of the server', refusal(503, { message: 'Busy', requestId: 'r-1' }), 'Busy (reference: r-1)'],
  ['a plain refusal', refusal(422, { message: 'Too late.', requestId: 'r-1' }), 'Too late.'],
])('%s', (_case, error, message) => {
  expect(getApiErrorMessage(error)).toBe(message);
});

test('each field has its own text', () => {
  const error = refusal(422, withFields(tooShort, forPeople, { message: 'odd', path: 'x' }, { path: ['y'] }));

  expect(getApiFieldErrors(error)).toEqual([
    'This is too short.',
    'This number is taken.',
    'Check this field.',
  ]);
  expect(getApiFieldError(error, 'items.0.phone')).toBe('This number is taken.');
  expect(getApiFieldError(error, 'email')).toBeUndefined();
});

test.each([
  ['<html>', { message: 'fallback', fieldErrors: [] }],
  [null, { message: 'fallback', fieldErrors: [] }],
  [{ message: ['One', 2, 'Three'] }, { message: 'One\nThree' }],
  [
    { message: 7, code: 7, requestId: 'r-1', errors: { details: [null, { details: 'none' }] } },
    { message: 'fallback', code: undefined, requestId: 'r-1', fieldErrors: [] },
  ],
])('an error reply of %j is read without failing', (body, details) => {
  expect(errorDetails(body, 'fallback')).toMatchObject(details);
});

test('whether a failed write may have landed', () => {
  const open = [requestTimedOut(), networkFailure(), refusal(502, {}), refusal(503, {}), refusal(504, {})];
  const settled = [requestCancelled(), refusal(500, {}), refusal(409, {})];

  expect(open.filter((error) => !error.isOutcomeUnknown)).toEqual([]);
  expect(settled.filter((error) => error.isOutcomeUnknown)).toEqual([]);
});

test('a taken contact is a phone number unless the server says otherwise', () => {
  const taken = (body: object) =>
    getExistingAccountField(refusal(409, { code: 'ACCOUNT_ALREADY_EXISTS', ...body }));

  expect(taken({ data: { contactField: 'email' } })).toBe('email');
  expect(taken({})).toBe('phone');
  expect(getExistingAccountField(requestTimedOut())).toBeNull();
});
