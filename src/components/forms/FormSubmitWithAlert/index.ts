export {FormSubmitWithAlert} from './FormSubmitWithAlert';
export type {FormSubmitWithAlertProps} from './FormSubmitWithAlert';
