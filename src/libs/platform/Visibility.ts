import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import {getDesktopBridge, listenToDesktop} from './desktop/desktopBridge';

/** Whether somebody can see the client now. */

const {BLUR, FOCUS, REQUEST_VISIBILITY} = DESKTOP_EVENTS;

/** The desktop's last answer. Asking stops the page for a moment, and the answer changes only with a message on these channels. */
let lastAnswer: boolean | undefined;
let isWatching = false;

/** Comes before all other listeners, so that none of them meets the old answer. */
function watchDesktop() {
    if (!isWatching) {
        isWatching = true;
        [FOCUS, BLUR].forEach((channel) =>
            listenToDesktop(channel, () => {
                lastAnswer = undefined;
            }),
        );
    }
}

export function isVisible(): boolean {
    const bridge = getDesktopBridge();
    if (!bridge) {
        return document.visibilityState === 'visible';
    }
    watchDesktop();
    lastAnswer ??= bridge.sendSync(REQUEST_VISIBILITY) === true;
    return lastAnswer;
}

/** The desktop process counts a window as visible only while it is in front, so there the answer is always yes. */
export function hasFocus(): boolean {
    return !!getDesktopBridge() || document.hasFocus();
}

/** Calls back whenever the window comes to the front or leaves it. Gives the function that ends this subscription. */
export function onVisibilityChange(callback: () => void): () => void {
    const listener = () => callback();
    if (getDesktopBridge()) {
        watchDesktop();
        const removers = [FOCUS, BLUR].map((channel) => listenToDesktop(channel, listener));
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
