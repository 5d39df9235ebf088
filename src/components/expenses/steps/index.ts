export {StepScreenWrapper} from './StepScreenWrapper';
export type {StepProps} from './types';
export {withFullTransactionOrNotFound} from './withFullTransactionOrNotFound';
export {withWritableReportOrNotFound} from './withWritableReportOrNotFound';
