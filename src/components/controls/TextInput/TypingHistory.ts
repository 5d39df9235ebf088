import {setText} from '@src/libs/text/pasteText';
import type {TextField} from '@src/libs/text/pasteText';

interface Moment {
    text: string;
    start: number;
    end: number;
    /** How far the key of one letter took the caret, typed (1) or deleted (-1): a row of either is taken back in one step. */
    keyStep: -1 | 0 | 1;
}

const MOST_MOMENTS = 200;

/** A text without a part of it. */
const cut = (text: string, start: number, end: number) => text.slice(0, start) + text.slice(end);

/**
 * What a field held before each change. The browser keeps a history too, and loses it as soon as code sets the text: when an amount
 * refuses a letter, a date is written out or a suggestion is taken. From then on this one answers.
 */
export class TypingHistory {
    private moments: Moment[] = [];

    private place = 0;

    /** What the user has made of the text, until the field shows what its owner made of that. */
    private typedText: string | undefined;

    /** The text before the change, without what was selected: a letter takes its place. */
    private keptText = '';

    private isBrowserForgetful = false;

    private isMoving = false;

    /** For each change by the user, also one that code has made for them: that ends the browser's history. */
    hear(field: TextField, {isTrusted}: Event) {
        this.typedText = field.value;
        this.isBrowserForgetful ||= !isTrusted;
    }

    /** For each new text, once the field shows it. */
    follow(field: TextField) {
        const moment: Moment = {text: field.value, start: field.selectionStart ?? 0, end: field.selectionEnd ?? 0, keyStep: 0};
        const last = this.moments[this.place];
        const isByCode = this.typedText === undefined;
        this.isBrowserForgetful ||= !!last && this.typedText !== field.value;
        this.typedText = undefined;
        if (this.isMoving) {
            this.isMoving = false;
            if (last?.text === field.value) {
                // What is typed from here on is a row of its own
                last.keyStep = 0;
                field.setSelectionRange(last.start, last.end);
            }
            return;
        }
        if (last?.text === moment.text) {
            return;
        }
        // What code puts into a field that nobody writes in, or empties, is another text: the next draft, the next message
        if (!last || (isByCode && (!moment.text || document.activeElement !== field))) {
            this.moments = [moment];
            this.place = 0;
            return;
        }
        const keptText = isByCode ? last.text : this.keptText;
        if (moment.start > 0 && keptText === cut(moment.text, moment.start - 1, moment.start)) {
            moment.keyStep = 1;
        } else if (moment.text === cut(keptText, moment.start, moment.start + 1)) {
            moment.keyStep = -1;
        }
        const isNextKey = moment.keyStep === last.keyStep && moment.start === last.start + moment.keyStep;
        const isSameRow = moment.keyStep !== 0 && isNextKey && keptText === last.text;
        const keptCount = isSameRow ? this.place : this.place + 1;
        this.moments = [...this.moments.slice(0, keptCount), moment].slice(-MOST_MOMENTS);
        this.place = this.moments.length - 1;
    }

    /** For each key, before it does anything. */
    notice(field: TextField) {
        // An owner that refuses a change tells nobody: the field has its old text again
        this.isBrowserForgetful ||= this.typedText !== undefined && this.typedText !== field.value;
        this.typedText = undefined;
        this.isMoving = false;
        this.prepare(field);
    }

    /** Once more before a letter is typed: its key may have selected what is to be replaced. */
    prepare({value, selectionStart, selectionEnd}: TextField) {
        this.keptText = cut(value, selectionStart ?? 0, selectionEnd ?? 0);
    }

    /** Goes a step back or forth. `false` means that the browser can do it by itself. */
    move(field: TextField, step: -1 | 1): boolean {
        const moment = this.moments[this.place + step];
        if (this.isBrowserForgetful && moment) {
            this.place += step;
            this.isMoving = true;
            setText(field, moment.text);
        }
        return this.isBrowserForgetful;
    }
}
