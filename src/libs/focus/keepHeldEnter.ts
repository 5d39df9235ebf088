/** Fields in which Enter begins a line, so that a held one begins several. */
const LINES = 'textarea, [contenteditable="true"]';

/** Two presses within this time are one double press. */
const DOUBLE_PRESS = 300;

/**
 * A held Enter presses once: what has come to stand in the place of the pressed button, or has the focus by now, was not meant. So does a
 * double one whose field has gone with the first press: the second would send what is still being written in the composer.
 */
export function keepHeldEnter() {
    let pressedIn: EventTarget | null = null;
    let pressedAt = -Infinity;
    const follow = (event: KeyboardEvent) => {
        if (event.key !== 'Enter') {
            forget();
            return;
        }
        const {target, timeStamp, repeat} = event;
        const isInLines = target instanceof Element && target.matches(LINES);
        const hasFieldGone = pressedIn instanceof Element && pressedIn.matches(LINES) && !pressedIn.isConnected;
        const isStray = repeat ? target !== pressedIn || !isInLines : isInLines && hasFieldGone && timeStamp - pressedAt < DOUBLE_PRESS;
        if (!repeat) {
            [pressedIn, pressedAt] = [target, timeStamp];
        }
        if (isStray) {
            event.preventDefault();
            event.stopImmediatePropagation();
        }
    };
    const forget = () => {
        pressedAt = -Infinity;
    };
    document.addEventListener('keydown', follow, true);
    document.addEventListener('input', forget, true);
    return () => {
        document.removeEventListener('keydown', follow, true);
        document.removeEventListener('input', forget, true);
    };
}
