/*
 * Decides what a time field shows, and where its caret goes, after an edit that the browser has
 * already applied to the raw text. withDigitsOnly wraps the rule of a field: it first settles
 * blanks, empty texts, foreign characters and several digits at once, and passes on the rest. The
 * rules work out from the earlier selection which digit was typed or deleted, so that the field
 * keeps its width. Hours, minutes and seconds share editTwoDigits and then go their own ways, and
 * a check of the range comes last. Nothing is stored between calls.
 */
import CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type TimePeriod = ValueOf<typeof CONST.TIME_PERIOD>;

/** A change as the field reports it, and what it held before. */
export interface TimeEdit {
    text: string;
    /**
     * The selection before the change, not after it: "0-0" with a longer text means a digit typed
     * at the start.
     */
    selection: {start: number; end: number};
    newText: string;
    lastKey: string;
}

export interface TimeResult {
    /**
     * Has the full width of the field, padded with zeros where digits are lacking.
     */
    text: string;
    caret: number;
    /** Set by an hour of the afternoon. */
    period?: TimePeriod;
}

type Rule = (edit: TimeEdit) => TimeResult;

const isBackspace = ({lastKey}: TimeEdit) => lastKey === 'Backspace';

/** What all fields have in common: blanks count as 0, an emptied field holds zeros, and other characters are refused. */
function withDigitsOnly(width: number, rule: Rule) {
    return (edit: TimeEdit): TimeResult | undefined => {
        // Blanks must turn into zeros before the checks below, or a space would be refused as a
        // character that is no digit.
        const newText = edit.newText.replaceAll(/\s/g, '0');
        if (!newText) {
            return {text: '0'.repeat(width), caret: 0};
        }
        if (!/^\d+$/.test(newText)) {
            return undefined;
        }
        const {start, end} = edit.selection;
        if (start === end && newText.length === edit.text.length) {
            // Keys add or take away: this is a text that the user has gone back to, and may type over
            return {text: newText, caret: 0};
        }
        // Counted only for a bare caret, since with a selection the lengths do not tell how much
        // was typed. A deletion gives a negative number and goes straight to the rule.
        const addedCount = start === end ? newText.length - edit.text.length : 0;
        if (addedCount < 2) {
            return rule({...edit, newText});
        }
        // An input method gives several digits at once: they replace as many
        const caret = start + addedCount;
        // Recast as a selection that was typed over: "1205" from "05" with the caret at 0 becomes
        // "12" over 0-2.
        const replaced = {...edit, selection: {start, end: caret}, newText: newText.slice(0, caret) + edit.text.slice(caret)};
        return {...rule(replaced), caret: Math.min(caret, width)};
    };
}

/** Changes that hours, minutes and seconds treat alike, by the selection before them. */
function editTwoDigits(edit: TimeEdit): TimeResult | undefined {
    const {newText, selection} = edit;
    // The fallback for the second digit serves the Delete key: "05" with the caret at 1 becomes
    // "0", and then "00".
    const [first = '', second = '0'] = newText;
    const isSingle = newText.length === 1;
    switch (`${selection.start}-${selection.end}`) {
        case '0-0':
            // One digit left means that Delete took the first, so the caret steps over the zero in
            // its place. Typing here depends on the field and is left to the caller.
            return isSingle ? {text: `0${first}`, caret: 1} : undefined;
        case '1-1':
            // Typing puts the new digit second and drops the old one: "10" becomes "150", then
            // "15". Backspace took the first digit, so a zero replaces it.
            return isSingle && isBackspace(edit) ? {text: `0${first}`, caret: 0} : {text: first + second, caret: 2};
        case '0-1':
            return {text: newText.slice(0, 2).padStart(2, '0'), caret: isSingle ? 0 : 1};
        case '1-2':
            return {text: newText.slice(0, 2).padEnd(2, '0'), caret: isSingle ? 1 : 2};
        default:
            // Leaves a whole selection and a caret at the end to the caller's own rule.
            return undefined;
    }
}

function editHours(edit: TimeEdit): TimeResult {
    const {newText, selection, text} = edit;
    // With a digit typed at the start, the middle one is the old first digit, which is
    // overwritten; the third is the old second digit.
    const [first = '', , third = '0'] = newText;
    const common = editTwoDigits(edit);
    if (common) {
        return common;
    }
    if (selection.end === 0) {
        // Digits are compared as strings, which is sound for single characters. A 7 cannot begin a
        // 12-hour time, so it fills the field as "07" and the caret moves to the end.
        if (first > '1') {
            return {text: `0${first}`, caret: 2};
        }
        return {text: first + (first === '1' && third > '2' ? '0' : third), caret: 1};
    }
    if (newText.length > 1) {
        return {text: newText.slice(0, 2), caret: 2};
    }
    if (first === '1') {
        // One digit is left either by typing over the field or by Backspace at its end. Both give
        // "01", but the caret ends at 2 in the first case and at 1 in the second.
        const isWholeFieldReplaced = selection.start === 0 && selection.end >= 2 && text.length === 2;
        return {text: '01', caret: isWholeFieldReplaced ? 2 : 1};
    }
    // A zero still waits for its second digit, so the caret stops before it.
    return {text: `0${first}`, caret: first === '0' ? 1 : 2};
}

function editSixties(edit: TimeEdit): TimeResult {
    const {newText, selection} = edit;
    const [first = '', , third = '0'] = newText;
    const common = editTwoDigits(edit);
    if (common) {
        return common;
    }
    if (selection.end === 0) {
        // From "37", a 4 gives "437" and then "47", while a 7 can only be a unit and gives "07".
        return first > '5' ? {text: `0${first}`, caret: 2} : {text: first + third, caret: 1};
    }
    if (newText.length === 1 && first <= '5') {
        // A digit up to 5 is taken as the tens: 3 over the whole field gives "30", with the caret
        // ready for the units.
        return {text: `${first}0`, caret: 1};
    }
    return {text: newText.slice(0, 2).padStart(2, '0'), caret: 2};
}

function editThreeDigits(edit: TimeEdit): TimeResult {
    const {newText, selection} = edit;
    const [first = '', second = '0', third = '0', fourth = '0'] = newText;
    const {length} = newText;
    switch (`${selection.start}-${selection.end}`) {
        case '0-0':
            // Skips the second character, the old digit that is typed over: "9123" gives "923".
            return {text: first + third + fourth, caret: 1};
        case '1-1':
            // Typing skips the third character, the old middle digit. After Backspace "23" gets
            // its zero in front and is "023" again three wide.
            return isBackspace(edit) ? {text: `0${first}${second}`, caret: 0} : {text: first + second + fourth, caret: 2};
        case '2-2':
            // After Backspace the gap is in the middle: "13" was "123" and becomes "103".
            return isBackspace(edit) ? {text: `${first}0${second}`, caret: 1} : {text: first + second + third, caret: 3};
        case '0-1':
            return {text: newText.slice(0, 3).padStart(3, '0'), caret: length === 1 ? 0 : 1};
        case '1-2':
            return {text: newText.slice(0, 3).padStart(3, '0'), caret: length === 1 ? 1 : 2};
        case '2-3':
            return {text: newText.slice(0, 3).padEnd(3, '0'), caret: length === 2 ? 2 : 3};
        default:
            // Covers wider selections and a caret at the end. Surplus digits are cut off: "98765"
            // gives "987".
            return {text: newText.slice(0, 3).padEnd(3, '0'), caret: Math.min(length, 3)};
    }
}

/** An hour of the 24-hour clock turns into one of the afternoon; one that no clock has leaves the field as it was. */
export const handleHourChange = withDigitsOnly(2, (edit) => {
    const result = editHours(edit);
    const hour = Number(result.text);
    if (hour > 24) {
        return {...result, text: edit.text};
    }
    // The rule may yield 15, which is shown as "03" with PM. A smaller hour carries no period, so
    // it says nothing about AM.
    return hour > 12 ? {...result, text: String(hour - 12).padStart(2, '0'), period: CONST.TIME_PERIOD.PM} : result;
});

const handleSixtiesChange = withDigitsOnly(2, (edit) => {
    const result = editSixties(edit);
    // "75" typed over "37" keeps "37", but the caret still moves as the rule said.
    return Number(result.text) > 59 ? {...result, text: edit.text} : result;
});

export const handleMinutesChange = handleSixtiesChange;
export const handleSecondsChange = handleSixtiesChange;
export const handleMillisecondsChange = withDigitsOnly(3, editThreeDigits);
