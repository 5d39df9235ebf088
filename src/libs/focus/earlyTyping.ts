import {pasteText} from '@src/libs/text/pasteText';
import type {TextField} from '@src/libs/text/pasteText';

/** A field that takes longer than this to appear gets nothing. */
const LONGEST_WAIT = 15_000;
/** A field may come twice while its screen is put together. */
const PAUSE = 300;

let typed = '';
/** Enter was the last key; what follows it is meant for no field that is known yet. */
let isEntered = false;
/** No new field is on its way: something closes over the one that is meant. */
let isForFieldBeneath = false;
let listening: AbortController | undefined;
let timer: number | undefined;
/** Fields of the screen that has come, which will get the caret. */
const waiting = new Set<symbol>();

/** No field will take what was typed, and the next key belongs to whatever has the focus. */
export function dropEarlyTyping() {
    listening?.abort();
    listening = undefined;
    waiting.clear();
    window.clearTimeout(timer);
}

function stopAfter(time: number) {
    window.clearTimeout(timer);
    timer = window.setTimeout(dropEarlyTyping, time);
}

/** The screen is there. Unless a field of it waits for the caret, or comes up at once, nothing is kept any longer. */
export function endEarlyTyping() {
    if (listening && !waiting.size) {
        stopAfter(PAUSE);
    }
}

function keep(event: KeyboardEvent) {
    const {key} = event;
    if (key === 'Escape') {
        dropEarlyTyping();
        return;
    }
    if (event.ctrlKey || event.metaKey || event.altKey || event.isComposing) {
        return;
    }
    const isLetter = key.length === 1;
    // Before the first letter, these still belong to whatever has the focus
    const isPartOfText = !!typed && (key === ' ' || key === 'Backspace' || key === 'Enter');
    if (!isPartOfText && (!isLetter || key === ' ')) {
        return;
    }
    event.preventDefault();
    event.stopImmediatePropagation();
    if (isEntered) {
        return;
    }
    if (key === 'Enter') {
        isEntered = true;
    } else if (isLetter) {
        typed += key;
    } else if (key === 'Backspace') {
        typed = typed.slice(0, -1);
    }
}

const isTextField = (element: unknown): element is TextField =>
    element instanceof HTMLTextAreaElement || (element instanceof HTMLInputElement && element.selectionStart !== null);

/** Puts what was typed into the field that has the caret, and passes on the Enter that ended it. */
function handOver(field: TextField) {
    const text = listening ? typed : '';
    dropEarlyTyping();
    if (!text) {
        return;
    }
    pasteText(field, text, Infinity);
    if (isEntered) {
        // Once the screen shows what the text has led to
        window.setTimeout(() => field.dispatchEvent(new KeyboardEvent('keydown', {key: 'Enter', bubbles: true, cancelable: true})));
    }
}

/** A field of a pane may take the focus by itself. While it is being drawn, nothing can be put into it. */
function handOverInPane({target}: FocusEvent) {
    if (!isTextField(target) || !target.closest('[role="dialog"]')) {
        return;
    }
    if (typed) {
        window.setTimeout(() => handOver(target));
    } else {
        dropEarlyTyping();
    }
}

/** Keeps what is typed from now on for a field that is about to appear; the one that is being left would get it otherwise. */
export function keepEarlyTyping() {
    isForFieldBeneath = false;
    if (!listening) {
        typed = '';
        isEntered = false;
        listening = new AbortController();
        const {signal} = listening;
        window.addEventListener('keydown', keep, {capture: true, signal});
        // Somebody who presses on another field means that one
        window.addEventListener('pointerdown', dropEarlyTyping, {capture: true, signal});
        // On the way down: the trap of the screen that is being left may keep the event for itself
        window.addEventListener('focusin', handOverInPane, {capture: true, signal});
    }
    stopAfter(LONGEST_WAIT);
}

/** The same for a field of the screen that has come, which may be slow to get the caret. Gives what ends the wait. */
export function keepTypingForField() {
    keepEarlyTyping();
    const field = Symbol('field');
    waiting.add(field);
    return () => {
        if (waiting.delete(field)) {
            endEarlyTyping();
        }
    };
}

/** Puts the caret into a field, behind what was typed on the way there. */
export function focusAfterEarlyTyping(field: TextField | null, options?: FocusOptions) {
    if (field) {
        field.focus(options);
        handOver(field);
    } else {
        dropEarlyTyping();
    }
}

/** Keeps what is typed while something closes over a field. A screen that is on its way, or comes meanwhile, gets it instead. */
export function keepTypingWhileClosing() {
    if (!listening) {
        keepEarlyTyping();
        isForFieldBeneath = true;
    }
}

/** Once that has closed: whatever field has got the caret by now is the one that was meant. */
export function endTypingWhileClosing() {
    if (isForFieldBeneath) {
        const focused = document.activeElement;
        focusAfterEarlyTyping(isTextField(focused) ? focused : null);
    }
}
