export {ScreenWrapper} from './ScreenWrapper';
export type {ScreenWrapperProps} from './ScreenWrapper';
export {withNavigationTransitionEnd} from './withNavigationTransitionEnd';
