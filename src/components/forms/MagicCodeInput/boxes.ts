import CONST from '@src/constants/CONST';

const EMPTY = CONST.MAGIC_CODE_EMPTY_CHAR;

export const isAllDigits = (text: string) => /^\d+$/.test(text);

/** A code as a list with one character for each box. */
export function decomposeString(code: string, length: number): string[] {
    const characters = Array.from(code).slice(0, length);
    return Array.from({length}, (_, index) => {
        const character = characters[index] ?? EMPTY;
        return isAllDigits(character) ? character : EMPTY;
    });
}

export function composeToString(boxes: readonly string[]): string {
    return boxes.map((character) => character || EMPTY).join('');
}

/** Writes digits from a box on. What goes beyond the last box is dropped. */
export function fillBoxes(boxes: readonly string[], position: number, digits: string) {
    const used = Array.from(digits).slice(0, boxes.length - position);
    return {
        boxes: boxes.toSpliced(position, used.length, ...used),
        position: Math.min(position + used.length, boxes.length - 1),
    };
}

/** Empties a box, or the one before where that is empty already. */
export function deleteFromBoxes(boxes: readonly string[], position: number) {
    const target = isAllDigits(boxes[position] ?? EMPTY) ? position : Math.max(0, position - 1);
    const canDelete = target < position || isAllDigits(boxes[target] ?? EMPTY);
    return {boxes: canDelete ? boxes.with(target, EMPTY) : [...boxes], position: target};
}
