import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge, listenToDesktop} from './desktopBridge';

/** Whether somebody can see the client now. */

export function isVisible(): boolean {
    const bridge = getDesktopBridge();
    return bridge ? bridge.sendSync(DESKTOP_EVENTS.REQUEST_VISIBILITY) === true : document.visibilityState === 'visible';
}

/** The desktop process counts a window as visible only while it is in front, so there the answer is always yes. */
export function hasFocus(): boolean {
    return !!getDesktopBridge() || document.hasFocus();
}

/** Calls back whenever the window comes to the front or leaves it. Gives the function that ends this subscription. */
export function onVisibilityChange(callback: () => void): () => void {
    const listener = () => callback();
    if (getDesktopBridge()) {
        const removers = [DESKTOP_EVENTS.FOCUS, DESKTOP_EVENTS.BLUR].map((channel) => listenToDesktop(channel, listener));
        return () => removers.forEach((remove) => remove());
    }
    document.addEventListener('visibilitychange', listener);
    window.addEventListener('focus', listener);
    window.addEventListener('blur', listener);
    return () => {
        document.removeEventListener('visibilitychange', listener);
        window.removeEventListener('focus', listener);
        window.removeEventListener('blur', listener);
    };
}
