export {InteractiveStepSubHeader} from './InteractiveStepSubHeader';
