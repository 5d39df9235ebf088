/** Rules for a group of expenses that look alike. */
export * from './buildMergeDuplicatesParams';
export * from './canBeKept';
export * from './compareDuplicateTransactionFields';
export * from './getDuplicateIDs';
