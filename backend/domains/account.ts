import type { Call } from '../route';

export const accountCalls: Call[] = [];
