/*
 * Passes on the frame's transition flag alone. Outside a frame the context is undefined, and the
 * hook throws instead of reporting an unfinished transition.
 */
import {use} from 'react';
import {ScreenWrapperStatusContext} from './ScreenWrapperStatusContext';

/** Whether the screen around has finished opening. */
export function useScreenWrapperTransitionStatus() {
    const status = use(ScreenWrapperStatusContext);
    if (!status) {
        throw new Error("Couldn't find values for screen ScreenWrapper transition status. Are you inside a screen in ScreenWrapper?");
    }
    return {didScreenTransitionEnd: status.didScreenTransitionEnd};
}
