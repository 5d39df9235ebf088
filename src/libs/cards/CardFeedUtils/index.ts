export * from './display';
export * from './filterItems';
export * from './keys';
export * from './names';
