import type { Call } from '../route';

export const authCalls: Call[] = [];
