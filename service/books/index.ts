export * from './approval';
export * from './money';
export * from './naming';
export * from './records';
export * from './settle';
