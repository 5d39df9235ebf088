export {ReportStepButton} from './ReportStepButton';
export {useReportDecision} from './useReportDecision';
