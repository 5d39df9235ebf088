/** Rules about the entries of a report: which show, in what order, and what they are. */
export * from './cardMessages';
export * from './changeLog';
export * from './exportMessages';
export * from './mentions';
export * from './messages';
export * from './oldDeckMessages';
export * from './oneTransactionThread';
export * from './sorting';
export * from './systemMessages';
export * from './travelMessages';
export * from './types';
export * from './visibility';
