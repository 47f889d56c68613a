/** The action of a sample: a press shows its own look and nothing more. */
export const nothing = () => {};
