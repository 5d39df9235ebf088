/** Questions about single expenses. */
export * from './fields';
export * from './records';
export * from './tests';
export * from './violations';
