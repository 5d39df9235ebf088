/*
 * Turns what was typed into the text that a masked field holds. The characters pass a filter, then
 * a pattern that may refuse the whole text, and then go one by one into the slots parsed from the
 * mask. The result is worked out anew from the whole text on each call, so no position is
 * remembered between changes.
 */
import type {MaskNotation, MaskProps} from './types';

type Slot = {kind: 'literal'; character: string} | {kind: 'slot'; characterSet: string; isOptional: boolean};

const DIGITS = '0123456789';
const DEFAULT_NOTATIONS: readonly MaskNotation[] = [
    {character: '0', characterSet: DIGITS, isOptional: false},
    {character: '9', characterSet: DIGITS, isOptional: true},
];
const DECIMAL_SEPARATORS = '.,';

function parseMask(mask: string, customNotations: readonly MaskNotation[]): Slot[] {
    // Custom notations stand first, so one that redefines "0" or "9" wins over the default.
    const notations = [...customNotations, ...DEFAULT_NOTATIONS];
    const slots: Slot[] = [];
    let isInGroup = false;
    for (const character of mask) {
        if (character === '[' || character === ']') {
            isInGroup = character === '[';
            continue;
        }
        // Outside brackets a "0" stands for itself. "[09].[00]" becomes a digit, an optional
        // digit, the literal "." and two digits.
        const notation = isInGroup ? notations.find((entry) => entry.character === character) : undefined;
        slots.push(notation ? {kind: 'slot', ...notation} : {kind: 'literal', character});
    }
    return slots;
}

/** Keyboards have one of the two separators under the thumb, whatever the locale writes. */
function isSameLiteral(literal: string, character: string) {
    return literal === character || (DECIMAL_SEPARATORS.includes(literal) && DECIMAL_SEPARATORS.includes(character));
}

/** The first place from `start` on that can take the character, passing over literals and optional slots. */
function findPlace(slots: readonly Slot[], start: number, character: string) {
    for (let index = start; index < slots.length; index++) {
        const slot = slots[index];
        if (!slot) {
            return -1;
        }
        if (slot.kind === 'literal' ? isSameLiteral(slot.character, character) : slot.characterSet.includes(character)) {
            return index;
        }
        // A required slot that refuses the character ends the search, so nothing can be written
        // behind a gap.
        if (slot.kind === 'slot' && !slot.isOptional) {
            return -1;
        }
    }
    return -1;
}

/** Lays a text into its mask. `undefined` means that the change must not happen. */
export function applyMask(text: string, {mask, customNotations = [], allowedKeys, validationRegex}: MaskProps): string | undefined {
    const typed = allowedKeys ? Array.from(text).filter((character) => allowedKeys.includes(character)) : Array.from(text);
    // The pattern sees the filtered text before the mask adds its literals, and it sees an emptied
    // field too.
    if (validationRegex && !new RegExp(validationRegex).test(typed.join(''))) {
        return undefined;
    }
    if (!mask) {
        return typed.join('');
    }
    const slots = parseMask(mask, customNotations);
    let result = '';
    let position = 0;
    // ".5" is a half, not five
    const [first = ' '] = typed;
    // With "[09].[00]" the "." finds no place from slot 0, which needs a digit, but finds slot 2
    // when slot 0 is passed over. The "0" put in front then fills slot 0, and ".5" becomes "0.5".
    const isFraction = DECIMAL_SEPARATORS.includes(first) && findPlace(slots, 0, first) < 0 && findPlace(slots, 1, first) > 0;
    for (const character of isFraction ? ['0', ...typed] : typed) {
        const place = findPlace(slots, position, character);
        // A character without a place is dropped and the position stays, so the next one tries the
        // same slot.
        if (place < 0) {
            continue;
        }
        // Literals are written once a later character passes them: "1250" becomes "12.50", while
        // "12" stays "12" without a trailing point that would come back after each deletion.
        for (const slot of slots.slice(position, place)) {
            result += slot.kind === 'literal' ? slot.character : '';
        }
        const target = slots[place];
        // The mask's own separator is written, so a typed "," turns into "." where the mask has
        // one.
        result += target?.kind === 'literal' ? target.character : character;
        position = place + 1;
    }
    return result;
}
