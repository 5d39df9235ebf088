export {ScreenWrapper} from './ScreenWrapper';
export type {ScreenWrapperProps} from './ScreenWrapper';
/** @public */
export {withNavigationTransitionEnd} from './withNavigationTransitionEnd';
