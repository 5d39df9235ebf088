/** Fields in which Enter begins a line, so that a held one begins several. */
const LINES = 'textarea, [contenteditable="true"]';

/** A held Enter presses once: what has come to stand in the place of the pressed button, or has the focus by now, was not meant. */
export function keepHeldEnter() {
    let pressedIn: EventTarget | null = null;
    const follow = (event: KeyboardEvent) => {
        if (event.key !== 'Enter') {
            return;
        }
        if (!event.repeat) {
            pressedIn = event.target;
        } else if (event.target !== pressedIn || !(event.target instanceof Element && event.target.matches(LINES))) {
            event.preventDefault();
            event.stopImmediatePropagation();
        }
    };
    document.addEventListener('keydown', follow, true);
    return () => document.removeEventListener('keydown', follow, true);
}
