/** Rules for making one expense of two: the target stays, the source goes into it. */
export * from './pairing';
export * from './values';
