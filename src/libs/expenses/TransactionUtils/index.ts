/** Questions about single expenses. */
export * from './fields';
export * from './kinds';
export * from './records';
export * from './violations';
