export {createLog, parseStringifiedMessages, sanitizeConsoleInput} from './debugConsole';
export {startLogging} from './startLogging';
export {addLog, disableLoggingAndFlushLogs, setShouldStoreLogs} from './storedLog';
