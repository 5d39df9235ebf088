/** Deleting expenses, and what goes with them. */
export * from './cleanUpMoneyRequest';
export * from './deleteMoneyRequest';
export * from './deleteTransactions';
export * from './routes';
