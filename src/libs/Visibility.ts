import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge} from './desktopBridge';

/** Whether somebody can see the client now. */

export function isVisible(): boolean {
    const bridge = getDesktopBridge();
    return bridge ? bridge.sendSync(DESKTOP_EVENTS.REQUEST_VISIBILITY) === true : document.visibilityState === 'visible';
}

/** The desktop process counts a window as visible only while it is in front, so there the answer is always yes. */
export function hasFocus(): boolean {
    return !!getDesktopBridge() || document.hasFocus();
}
