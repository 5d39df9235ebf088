export * from './allow';
export * from './checks';
export * from './refuse';
