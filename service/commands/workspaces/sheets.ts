import {createRequire} from 'node:module';
import {runInNewContext} from 'node:vm';
import type * as Spreadsheets from '@e965/xlsx';
import {decodeSheet, readSheet} from '@commonkit/readSheet';
import {refuse} from '../../access';
import {fileAnswer} from '../../answers';
import type {Answer, Call, SentFile} from '../../Command';
import {toCSV, type Cell} from '../../files/csv';
import {listOf, textOf} from '../../store/records';
import {entryOf, nameOf} from './values';

/** Lists as they come from spreadsheets and go into them. */

/** Everybody waits while a file is read, and a small one can claim more cells than there is time for. */
const LONGEST_READING = 10_000;

/** The rows of a file, every cell as it is written. */
export function readRows({bytes}: SentFile): string[][] {
    // The reader is large, and few runs need it
    const reader = createRequire(import.meta.url)('@e965/xlsx') as typeof Spreadsheets;
    const read = () => readSheet(reader, decodeSheet(bytes) ?? bytes).rows;
    try {
        // Only there can a call that doesn't return be ended
        return runInNewContext('read()', {read}, {timeout: LONGEST_READING}) as string[][];
    } catch {
        return refuse('Not a spreadsheet');
    }
}

export const csvFile = ({locale}: Call, name: string, rows: ReadonlyArray<readonly Cell[]>): Answer =>
    fileAnswer(name, 'text/csv; charset=utf-8', toCSV(rows, locale));

/** Imported categories or tags by name. Rows without a name are skipped, and an empty code leaves the one there is. */
export function readCodes(rows: unknown, present: Record<string, unknown>, toName = (name: string) => name) {
    const codes = listOf(rows)
        .filter(({name}) => textOf(name).trim())
        .map(({name: cell, enabled, 'GL Code': glCode}) => {
            const name = entryOf(present, textOf(cell)) ? textOf(cell) : toName(nameOf(cell));
            return [name, {name, enabled: enabled !== false, ...(textOf(glCode) && {'GL Code': textOf(glCode)})}] as const;
        });
    return codes.length > 0 ? Object.fromEntries(codes) : refuse('Nothing to import');
}
