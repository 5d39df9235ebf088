import {useSyncExternalStore} from 'react';
import {hasFocus, isVisible, onVisibilityChange} from '@src/libs/platform/Visibility';

/** Whether somebody looks at this window, so that what it shows may count as read. */
export const useIsWindowActive = () => useSyncExternalStore(onVisibilityChange, () => isVisible() && hasFocus());
