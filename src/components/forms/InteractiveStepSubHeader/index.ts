export {InteractiveStepSubHeader} from './InteractiveStepSubHeader';
export type {InteractiveStepSubHeaderHandle, InteractiveStepSubHeaderProps} from './InteractiveStepSubHeader';
