/** The three lists of the records that change when a saved expense is edited, moved or removed. Actions join them. */
export * from './expense';
export * from './moving';
export * from './removal';
export * from './reports';
export * from './violations';
