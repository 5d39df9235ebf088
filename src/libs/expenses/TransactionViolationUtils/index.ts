/** The rules of a workspace that an expense breaks, and what they say. */
export * from './getViolationsLodexData';
/** @public */
export {getViolationAmountLimit} from './limits';
export * from './messages';
export * from './pushTransactionViolationsLodexData';
