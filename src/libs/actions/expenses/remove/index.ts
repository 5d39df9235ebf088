/** Deleting expenses, and what goes with them. */
export * from './cleanUpMoneyRequest';
export * from './deleteMoneyRequest';
export {prepareToCleanUpMoneyRequest} from './prepareToCleanUpMoneyRequest';
export * from './routes';
