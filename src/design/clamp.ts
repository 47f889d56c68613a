/** The value, or the bound that it lies beyond. */
export const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);
