/** Changing the fields of a saved expense. */
export * from './distance';
export * from './fields';
export * from './getUpdateMoneyRequestParams';
