/** Editing the shares of a bill, and cutting one expense into several. */
export * from './draft';
export * from './shares';
export * from './updateSplitTransactions';
