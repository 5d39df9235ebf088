export {OfflineIndicator} from './OfflineIndicator';
export {ScreenWrapper} from './ScreenWrapper';
export type {ScreenWrapperChildrenProps, ScreenWrapperProps} from './ScreenWrapper';
export {ScreenWrapperOfflineIndicators} from './ScreenWrapperOfflineIndicators';
export {withNavigationTransitionEnd} from './withNavigationTransitionEnd';
