/** Turns what a search has found into rows and columns. */
export * from './actions';
export * from './columns';
export * from './sections';
export * from './sorting';
export type * from './types';
export * from './values';
