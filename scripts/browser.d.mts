export function findBrowser(): string | undefined;
export function browserOrInstall(): string;
