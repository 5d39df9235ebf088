/** What the steps of a new expense write into its draft. Nothing here reaches the service. */
export * from './distance';
export * from './fields';
export * from './fromTrackedExpense';
export * from './getAddExpenseDropdownOptions';
export * from './participants';
export * from './perDiem';
export * from './start';
export * from './receipts';
