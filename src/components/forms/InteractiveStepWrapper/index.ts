export {InteractiveStepWrapper} from './InteractiveStepWrapper';
export type {InteractiveStepWrapperProps} from './InteractiveStepWrapper';
