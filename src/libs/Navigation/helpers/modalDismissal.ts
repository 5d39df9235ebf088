let callbacks: Array<() => void> = [];

/** Runs the callback once, when the next modal has gone from the screen. */
export function onModalDismissedOnce(callback: () => void) {
    callbacks.push(callback);
}

/** Called by the root stack when a modal has finished closing. Callbacks that register again wait for the next one. */
export function notifyModalDismissed() {
    const waiting = callbacks;
    callbacks = [];
    for (const callback of waiting) {
        callback();
    }
}
