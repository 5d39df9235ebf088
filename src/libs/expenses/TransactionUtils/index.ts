/** Questions about single expenses, and how new and edited ones look. */
export * from './buildOptimisticTransaction';
export * from './context';
export * from './fields';
export * from './getTransactionDetails';
export * from './getUpdatedTransaction';
export * from './kinds';
export * from './plainFields';
export * from './records';
export * from './tax';
export * from './violations';
export * from './waypoints';
