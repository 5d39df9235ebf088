export * from './allow';
export * from './checks';
export * from './isLocalRequest';
export * from './refuse';
