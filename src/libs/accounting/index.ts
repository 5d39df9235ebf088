export * from './connections';
export * from './netSuiteCustomFields';
export * from './netSuiteRules';
export * from './quickbooks';
