/** What is wrong with one field of a form. */
export interface FieldError {
  /** Such as "items.0.name"; empty when the server names none. */
  path: string;
  message: string;
  /** The server's kind of check, such as "string.email". */
  type?: string;
}

/** The status of a failure that no reply came with. */
const NO_REPLY = 0;

/** Every failed call of the server. */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    message: string,
    /** 0 when no reply came. */
    readonly status: number,
    /** The reply's body; without a reply, the failure underneath. */
    readonly body?: unknown,
    /** The server's name for the request, for support. */
    readonly requestId?: string,
    readonly code?: string,
    readonly fieldErrors: FieldError[] = [],
    readonly retryAfterSeconds?: number,
  ) {
    super(message);
  }

  get isNetworkError(): boolean {
    return this.status === NO_REPLY;
  }

  get isTimeout(): boolean {
    return this.code === 'REQUEST_TIMEOUT';
  }

  /** Whether a write may have been applied although it failed. */
  get isOutcomeUnknown(): boolean {
    if (this.status === NO_REPLY) return this.code !== 'REQUEST_CANCELLED';
    return [502, 503, 504].includes(this.status);
  }
}

export const requestCancelled = (cause?: unknown) =>
  new ApiError('Request cancelled', NO_REPLY, cause, undefined, 'REQUEST_CANCELLED');

export const requestTimedOut = (cause?: unknown) =>
  new ApiError('Request timed out', NO_REPLY, cause, undefined, 'REQUEST_TIMEOUT');

export const networkFailure = (cause?: unknown) =>
  new ApiError('Network request failed', NO_REPLY, cause, undefined, 'NETWORK_FAILURE');

/** For reading what there may not be yet: `api.get(…).catch(nullIfMissing)`. */
export function nullIfMissing(error: unknown): null {
  if (error instanceof ApiError && error.status === 404) return null;
  throw error;
}

/** Reads an error reply. Whatever in it has not the expected form is passed over. */
export function errorDetails(body: unknown, fallbackMessage: string) {
  const { message, requestId, code, errors } = membersOf(body);
  const fieldErrors = listOf(membersOf(errors).details)
    .flatMap((group) => listOf(membersOf(group).details))
    .flatMap((entry) => fieldErrorOf(membersOf(entry)));
  return {
    message: fieldErrors.length
      ? fieldErrors.map((field) => field.message).join('\n')
      : messageOf(message) || fallbackMessage, // an empty one would tell nobody anything
    requestId: textOf(requestId),
    code: textOf(code),
    fieldErrors,
  };
}

function fieldErrorOf({ message, path, type }: Record<string, unknown>): FieldError[] {
  if (typeof message !== 'string') return [];
  return [{ path: listOf(path).join('.'), message, type: textOf(type) }];
}

function messageOf(message: unknown): string | undefined {
  if (!Array.isArray(message)) return textOf(message);
  return message.filter((line) => typeof line === 'string').join('\n');
}

const membersOf = (value: unknown): Record<string, unknown> => Object(value);
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
