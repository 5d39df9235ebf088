export * from './approval';
export * from './money';
export * from './records';
export * from './settle';
