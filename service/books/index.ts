export * from './approval';
export * from './cards';
export * from './cardSpend';
export * from './money';
export * from './naming';
export * from './records';
export * from './settle';
export * from './tax';
