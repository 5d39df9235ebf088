/** The filters of a search as a form: its fields, their choices, and the ways between form and query. */
export * from './bar';
export * from './choices';
export * from './describe';
export * from './fields';
export * from './form';
export * from './options';
export * from './query';
export * from './recordOptions';
export * from './table';
