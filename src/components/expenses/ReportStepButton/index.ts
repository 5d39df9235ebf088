export {ProcessMoneyReportHoldMenu} from './ProcessMoneyReportHoldMenu';
export {ReportStepButton} from './ReportStepButton';
export {useReportDecision} from './useReportDecision';
