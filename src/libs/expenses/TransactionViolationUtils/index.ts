/** The rules of a workspace that an expense breaks, and what they say. */
export * from './getViolationsLodexData';
export {getViolationAmountLimit} from './limits';
export * from './messages';
export * from './pushTransactionViolationsLodexData';
