// Every formatter, and nothing else: `useFormat()` hands these out anew for each language.
export * from './formatters/amounts';
export * from './formatters/dates';
export * from './formatters/interviews';
export * from './formatters/lists';
export * from './formatters/locations';
export * from './formatters/slots';
export * from './formatters/work-days';
