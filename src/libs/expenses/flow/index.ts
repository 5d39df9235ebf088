/** The rules of the steps that make an expense. */
export * from './completeDraft';
export * from './describeTripTime';
export * from './findNextStep';
export * from './findConfirmFault';
export * from './getQuantityFault';
