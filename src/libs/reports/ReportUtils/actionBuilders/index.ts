/** Entries of a report as they show until the service sends its own. */
export * from './comments';
export * from './expenses';
export * from './money';
export * from './moves';
export * from './previews';
export * from './steps';
export * from './tasks';
