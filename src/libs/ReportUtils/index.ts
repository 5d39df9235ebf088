/** Rules about reports: what they are, what people may do in them, what they are called, and how new ones look. */
export * from './actionBuilders';
export * from './ancestors';
export * from './attention';
export * from './comments';
export * from './generateReportID';
export * from './icons';
export * from './kinds';
export * from './lastMessage';
export * from './links';
export * from './money';
export * from './names';
export * from './participants';
export * from './payment';
export * from './policyName';
export * from './predicates';
export * from './reportBuilders';
export * from './store';
