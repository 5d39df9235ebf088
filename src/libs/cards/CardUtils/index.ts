export * from './cards';
export * from './domains';
export * from './feeds';
export * from './lists';
export * from './pictures';
