/** Names a report by its workspace's formula, such as "{report:type} {report:startdate}", before the service does. */
export * from './addReportNames';
export * from './compute';
export {getAutoReportingDates} from './dates';
export * from './parse';
