export {InteractiveStepWrapper} from './InteractiveStepWrapper';
