/** Reviewing expenses that look alike, and putting an end to their flags. */
export * from './resolving';
export * from './review';
