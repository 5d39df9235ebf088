/** Rules for a group of expenses that look alike. */
export * from './buildMergeDuplicatesParams';
export * from './compareDuplicateTransactionFields';
export * from './getDuplicateIDs';
