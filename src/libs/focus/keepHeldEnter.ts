import {isField} from './focusedElement';
import {DOUBLE_PRESS} from './keepDoubleClicks';

/** Fields in which Enter begins a line, so that a held one begins several. */
const LINES = 'textarea, [contenteditable="true"]';

const getText = (field: Element) => ('value' in field ? field.value : field.textContent);

/** What stands in the fields of the page or pane in front. */
const readFields = () =>
    new Map(
        [...document.querySelectorAll(`input, ${LINES}`)]
            .filter((field) => !field.closest('[inert]'))
            .map((field) => [field, getText(field)]),
    );

/** Where Enter sends what is being written, or chooses from a list. From any other field it goes on, as people do who know the next step. */
const OFFERING = `${LINES}, [aria-autocomplete]`;

/**
 * A held Enter presses once: what has come to stand in the place of the pressed button, or has the focus by now, was not meant. So does a
 * double one whose first press has led to a field: the second would send what is still being written there, or choose what it offers.
 */
export function keepHeldEnter() {
    let pressedIn: EventTarget | null = null;
    let textsThen = readFields();
    let pressedAt = -Infinity;
    /** Who chooses an emoji for a message by Enter may send both by the next. */
    const hasWrittenInto = (field: Element) => textsThen.has(field) && textsThen.get(field) !== getText(field);
    const hasLedTo = (field: EventTarget | null) =>
        isField(field) &&
        pressedIn instanceof Element &&
        pressedIn !== field &&
        (!isField(pressedIn) || field.matches(OFFERING)) &&
        !hasWrittenInto(field);
    const follow = (event: KeyboardEvent) => {
        if (event.key !== 'Enter') {
            forget();
            return;
        }
        const {target, timeStamp, repeat} = event;
        const isInLines = target instanceof Element && target.matches(LINES);
        const isStray = repeat ? target !== pressedIn || !isInLines : timeStamp - pressedAt < DOUBLE_PRESS && hasLedTo(target);
        // One that was not heard begins no time of its own, or steady presses would never be heard again.
        if (!repeat && !isStray) {
            [pressedIn, pressedAt] = [target, timeStamp];
            textsThen = readFields();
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
