export {createLog, parseStringifiedMessages, sanitizeConsoleInput, shouldAttachLog} from './debugConsole';
export {startLogging} from './startLogging';
export {addLog, disableLoggingAndFlushLogs, flushAllLogsOnAppLaunch, setShouldStoreLogs} from './storedLog';
