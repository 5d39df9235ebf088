/*
 * Turns emojis into the rows of the picker and works out where an arrow key leads among them.
 * Headers and emojis share one flat array, so a Cell's row counts headers too, and moveCell must
 * be given the same rows that are drawn. Neither function keeps a cell; the caller holds it and
 * passes it back.
 */
import CONST from '@src/constants/CONST';
import {emojiList, suggestEmojis} from '@src/libs/text/EmojiUtils';
import type {Emoji} from '@src/libs/text/EmojiUtils';

export type PickerRow = {key: string; header: string} | {key: string; emojis: readonly Emoji[]};

const {EMOJI_NUM_PER_ROW} = CONST;
const MAX_RESULTS = 80;

/**
 * The last row may be shorter than the others, and no emojis give no rows. The start index in the
 * key keeps the rows of one category apart.
 */
function toRows(emojis: readonly Emoji[], category: string): PickerRow[] {
    const rows: PickerRow[] = [];
    for (let start = 0; start < emojis.length; start += EMOJI_NUM_PER_ROW) {
        rows.push({key: `${category}${start}`, emojis: emojis.slice(start, start + EMOJI_NUM_PER_ROW)});
    }
    return rows;
}

function buildCategories(): PickerRow[] {
    const categories = new Map<string, Emoji[]>();
    let current: Emoji[] = [];
    for (const entry of emojiList) {
        if ('header' in entry) {
            current = [];
            // The map holds the very array that later entries are pushed into, so it fills up
            // after being stored.
            categories.set(entry.code, current);
        } else {
            current.push(entry);
        }
    }
    return [...categories].flatMap(([category, emojis]) => [{key: category, header: category}, ...toRows(emojis, category)]);
}

/**
 * Built at the first call without a query and then shared. Callers may receive this array itself,
 * so they must not change it.
 */
let allRows: PickerRow[] | undefined;

/** The grid: what was used most, then every category; or what fits the words that are searched for. */
export function getPickerRows(query: string, locale: string, frequentlyUsed: readonly Emoji[]): PickerRow[] {
    // "thumbs  up:" becomes "thumbs_up" and is looked up as ":thumbs_up". A lone colon leaves
    // nothing and shows all categories.
    const typed = query.trim().replaceAll(/\s+/g, '_').replaceAll(':', '');
    if (typed) {
        return toRows(suggestEmojis(`:${typed}`, locale, MAX_RESULTS), 'found');
    }
    allRows ??= buildCategories();
    const recent = toRows(frequentlyUsed.slice(0, 3 * EMOJI_NUM_PER_ROW), 'frequentlyUsed');
    return recent.length > 0 ? [{key: 'frequentlyUsed', header: 'frequentlyUsed'}, ...recent, ...allRows] : allRows;
}

export interface Cell {
    row: number;
    column: number;
}

const STEPS: Partial<Record<string, Cell>> = {
    ArrowUp: {row: -1, column: 0},
    ArrowDown: {row: 1, column: 0},
    ArrowLeft: {row: 0, column: -1},
    ArrowRight: {row: 0, column: 1},
};

export const isArrowKey = (key: string) => key in STEPS;

/** The cell that an arrow key leads to. Headers are passed over, and the ends of a row lead to the next one. */
export function moveCell(rows: readonly PickerRow[], from: Cell | undefined, key: string): Cell | undefined {
    const step = STEPS[key] ?? {row: 0, column: 0};
    const getLength = (row: number) => {
        const entry = rows[row];
        return entry && 'emojis' in entry ? entry.emojis.length : 0;
    };
    // Walks over rows without emojis, and gives undefined past either end.
    const findRow = (start: number, direction: number) => {
        let row = start;
        while (row >= 0 && row < rows.length && getLength(row) === 0) {
            row += direction;
        }
        return getLength(row) > 0 ? row : undefined;
    };
    if (!from) {
        const row = findRow(0, 1);
        return row === undefined ? undefined : {row, column: 0};
    }
    const column = from.column + step.column;
    if (step.column !== 0 && column >= 0 && column < getLength(from.row)) {
        return {row: from.row, column};
    }
    // Left from column 0 has no row step, so -1 comes from the column step and leads to the end of
    // the row before.
    const direction = step.row || step.column;
    const row = findRow(from.row + direction, direction);
    if (row === undefined) {
        return from;
    }
    const last = getLength(row) - 1;
    if (step.column !== 0) {
        return {row, column: direction > 0 ? 0 : last};
    }
    // Down from column 6 into a row of three lands on column 2, its last.
    return {row, column: Math.min(from.column, last)};
}
