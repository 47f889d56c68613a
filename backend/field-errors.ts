import type { z } from 'zod';
import type { FieldError } from './refuse';

type Issue = z.core.$ZodIssue;

const numbers = { too_small: 'number.min', too_big: 'number.max' };
const lengths = { too_small: 'string.min', too_big: 'string.max' };

/** What is wrong with a body, in the words that the app knows. */
export function fieldErrors(body: unknown, issues: Issue[]): FieldError[] {
  return issues.map((issue) => ({
    path: issue.path as (string | number)[],
    type: typeOf(issue, valueAt(body, issue.path)),
    message: issue.code === 'custom' ? issue.message : 'VALIDATION_ERROR',
  }));
}

function typeOf(issue: Issue, value: unknown): string {
  if (issue.code === 'custom') return 'custom';
  if (value === undefined || value === null) return 'any.required';
  if (value === '') return 'string.empty';
  switch (issue.code) {
    case 'too_small':
    case 'too_big':
      return (typeof value === 'number' ? numbers : lengths)[issue.code];
    case 'invalid_type':
      return issue.expected === 'number' || issue.expected === 'int' ? 'number.base' : 'any.invalid';
    case 'invalid_format':
      return (
        { email: 'string.email', date: 'date.base', datetime: 'date.base' }[issue.format as string] ??
        'any.invalid'
      );
    case 'invalid_value':
      return 'any.only';
    default:
      return 'any.invalid';
  }
}

const valueAt = (body: unknown, path: PropertyKey[]) =>
  path.reduce<unknown>((value, name) => (value as Record<PropertyKey, unknown> | undefined)?.[name], body);
