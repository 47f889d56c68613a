import type { PlainKey, Translate } from '@/i18n/keys';
import { t as activeT } from '@/i18n/t';

import { ApiError, type FieldError } from './api-error';

const textOfCode: Record<string, PlainKey> = {
  CHALLENGE_INVALID_CODE: 'common.errors.codes.invalidCode',
  CHALLENGE_EXPIRED: 'common.errors.codes.codeExpired',
  CHALLENGE_ALREADY_USED: 'common.errors.codes.codeUsed',
  CHALLENGE_ATTEMPTS_EXCEEDED: 'common.errors.codes.attemptsExceeded',
  CHALLENGE_SEND_LIMIT: 'otp.sendLimit',
  CHALLENGE_DELIVERY_FAILED: 'otp.deliveryFailed',
  EMAIL_FALLBACK_UNAVAILABLE: 'otp.emailFallback.unavailable',
  EMAIL_REQUIRED: 'otp.emailFallback.emailRequired',
  PHONE_VERIFICATION_NOT_PENDING: 'settings.verifyPhone.notPending',
  AUTH_LIMITER_UNAVAILABLE: 'common.errors.codes.limiterUnavailable',
  ONBOARDING_INCOMPLETE: 'common.errors.codes.onboardingIncomplete',
  INVALID_TITLE: 'common.errors.codes.invalidTitle',
  PROFILE_NOT_READY: 'common.errors.codes.profileNotReady',
  ACCOUNT_ALREADY_EXISTS: 'common.errors.codes.accountExists',
};

const textOfFieldType: Record<string, PlainKey> = {
  'any.required': 'common.errors.field.required',
  'string.empty': 'common.errors.field.required',
  'string.email': 'common.errors.field.email',
  'string.min': 'common.errors.field.tooShort',
  'string.max': 'common.errors.field.tooLong',
  'number.base': 'common.errors.field.number',
  'number.min': 'common.errors.field.tooSmall',
  'number.max': 'common.errors.field.tooLarge',
  'any.only': 'common.errors.field.choose',
  'date.base': 'common.errors.field.date',
};

/**
 * What a person reads about any failure. Where the text is drawn at once instead of being kept or shown in an
 * alert, hand in `t` of `useTranslate()`, so that it follows the language.
 */
export function getApiErrorMessage(error: unknown, t: Translate = activeT): string {
  if (!(error instanceof ApiError)) return t('common.errors.generic');
  if (error.isTimeout) return t('common.errors.timeout');
  if (error.isNetworkError) return t('common.errors.network');
  const codeText = textOfCode[error.code ?? ''];
  if (codeText) return t(codeText);
  if (error.status === 429 || error.code === 'RATE_LIMITED' || error.code === 'AUTH_RATE_LIMITED') {
    return waitingText(error, t); // whatever stands in front of the server may answer without a code
  }
  if (error.fieldErrors.length) return fieldsText(error.fieldErrors, t);
  if (error.requestId && error.status >= 500) {
    return t('common.errors.withReference', { message: error.message, reference: error.requestId });
  }
  return error.message;
}

function waitingText({ retryAfterSeconds: seconds }: ApiError, t: Translate): string {
  if (!seconds) return t('common.errors.codes.rateLimited');
  if (seconds < 60) return t('common.errors.codes.rateLimitedSeconds', { count: seconds });
  return t('common.errors.codes.rateLimitedMinutes', { count: Math.ceil(seconds / 60) });
}

function fieldsText(errors: FieldError[], t: Translate): string {
  if (errors.every(isForPeople)) return errors.map(({ message }) => message).join('\n');
  return t('common.errors.fixFields', { count: errors.length });
}

/** One text for each field that is wrong. */
export const getApiFieldErrors = (error: unknown, t: Translate = activeT): string[] =>
  fieldErrorsOf(error).map((field) => fieldText(field, t));

/** What is wrong with one field, such as "email". */
export function getApiFieldError(error: unknown, path: string, t: Translate = activeT): string | undefined {
  const field = fieldErrorsOf(error).find((candidate) => candidate.path === path);
  return field && fieldText(field, t);
}

const fieldErrorsOf = (error: unknown) => (error instanceof ApiError ? error.fieldErrors : []);

const fieldText = (field: FieldError, t: Translate) =>
  isForPeople(field) ? field.message : t(textOfFieldType[field.type ?? ''] ?? 'common.errors.field.invalid');

/** The server wrote these messages for people; all others are technical. */
const isForPeople = ({ type }: FieldError) => type === 'custom' || type === 'any.custom';

/** Whether a one-time code couldn't be sent to its contact. */
export const isDeliveryError = (error: unknown): boolean =>
  error instanceof ApiError && error.code === 'CHALLENGE_DELIVERY_FAILED';

/** Whether a one-time code is beyond use, so that a new one must be sent. */
export const isDeadChallengeError = (error: unknown): boolean =>
  error instanceof ApiError &&
  [
    'CHALLENGE_EXPIRED',
    'CHALLENGE_ALREADY_USED',
    'CHALLENGE_ATTEMPTS_EXCEEDED',
    'CHALLENGE_SEND_LIMIT',
  ].includes(error.code ?? '');

/** Which contact already belongs to an account; null for any other failure. */
export function getExistingAccountField(error: unknown): 'email' | 'phone' | null {
  if (!(error instanceof ApiError) || error.code !== 'ACCOUNT_ALREADY_EXISTS') return null;
  const { data } = Object(error.body) as { data?: { contactField?: unknown } | null };
  return data?.contactField === 'email' ? 'email' : 'phone';
}

/** For a write that is known not to have landed, although its own answer didn't say so. */
export function getNotSavedMessage(error: ApiError): string {
  if (!error.isOutcomeUnknown) return getApiErrorMessage(error); // with the reference for support
  if (error.isTimeout) return activeT('common.errors.notSaved.timeout');
  return activeT(`common.errors.notSaved.${error.isNetworkError ? 'network' : 'unavailable'}`);
}

/** For a write that may or may not have landed. */
export const getUnconfirmedMessage = (): string => activeT('common.errors.unconfirmed');
