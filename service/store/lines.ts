import fs from 'node:fs';
import {StringDecoder} from 'node:string_decoder';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {NumberedUpdate, Scope, Write} from './Vault';

type Numbered = [accountID: number, update: NumberedUpdate];

/** What some accounts were told alike, each under a number of its own. */
export interface Told {
    data: LodexUpdate[];
    numbers: Array<[accountID: number, lastUpdateID: number]>;
}

/** A line of the log has a change and what was told of it. A snapshot has one for each record, and one for each thing told of late. */
export interface Line {
    writes: Write[];
    told: Told[];
    /** Only the last line of a snapshot has it, so that one that was cut short is not taken for a whole one. */
    generation?: number;
}

/** Earlier versions wrote for each account what it was told, and a snapshot in one line. */
interface EarlierLine {
    writes: Write[];
    numbered: Numbered[];
}
interface EarlierSnapshot {
    generation: number;
    records: Record<string, Record<string, unknown>>;
    history: Record<string, NumberedUpdate[]>;
}

/** In bytes. */
const PIECE = 1_000_000;

/** Most accounts are told the very same of a change. */
export function together(updates: Iterable<Numbered>, wordsOf: (data: LodexUpdate[]) => unknown = JSON.stringify): Told[] {
    const told = new Map<unknown, Told>();
    for (const [accountID, {lastUpdateID, data}] of updates) {
        const words = wordsOf(data);
        const same = told.get(words) ?? {data, numbers: []};
        same.numbers.push([accountID, lastUpdateID]);
        told.set(words, same);
    }
    return [...told.values()];
}

export const listUpdates = (history: Array<[accountID: number | string, updates: NumberedUpdate[]]>): Numbered[] =>
    history.flatMap(([accountID, updates]) => updates.map((update): Numbered => [Number(accountID), update]));

export const setRecord = (scope: string, key: string, value: unknown): Write => ({
    scope: scope as Scope,
    method: LODEX_METHOD.SET,
    key,
    value,
});

/** Piece by piece: as a whole, a text that is too long in bytes is not taken, even where it is not in letters. */
function decode(text: Buffer): string {
    const decoder = new StringDecoder();
    let letters = '';
    for (let start = 0; start < text.length; start += PIECE) {
        letters += decoder.write(text.subarray(start, start + PIECE));
    }
    return letters;
}

export function parseLine(text: Buffer): Line {
    const line = JSON.parse(decode(text)) as Line | EarlierLine | EarlierSnapshot;
    if ('numbered' in line) {
        return {writes: line.writes, told: together(line.numbered)};
    }
    if ('history' in line) {
        const writes = Object.entries(line.records).flatMap(([scope, records]) =>
            Object.entries(records).map(([key, value]) => setRecord(scope, key, value)),
        );
        return {writes, told: together(listUpdates(Object.entries(line.history))), generation: line.generation};
    }
    return line;
}

/** The lines of a file, which may be longer than any text, each with its end. Only the last can lack that. */
export function* readLines(path: string): Generator<Buffer> {
    const file = fs.openSync(path, 'r');
    try {
        const buffer = Buffer.allocUnsafe(PIECE);
        let begun: Buffer[] = [];
        for (let size = fs.readSync(file, buffer); size > 0; size = fs.readSync(file, buffer)) {
            let piece = buffer.subarray(0, size);
            for (let end = piece.indexOf('\n') + 1; end > 0; end = piece.indexOf('\n') + 1) {
                const line = Buffer.concat([...begun, piece.subarray(0, end)]);
                begun = [];
                piece = piece.subarray(end);
                yield line;
            }
            if (piece.length > 0) {
                begun.push(Buffer.from(piece));
            }
        }
        if (begun.length > 0) {
            yield Buffer.concat(begun);
        }
    } finally {
        fs.closeSync(file);
    }
}

/** Writes a file, and waits until the disk has it. */
export function writeLines(path: string, lines: Iterable<Line>, mode: number) {
    const file = fs.openSync(path, 'w', mode);
    try {
        let piece = '';
        for (const line of lines) {
            piece += `${JSON.stringify(line)}\n`;
            if (piece.length > PIECE) {
                fs.writeFileSync(file, piece);
                piece = '';
            }
        }
        fs.writeFileSync(file, piece);
        fs.fsyncSync(file);
    } finally {
        fs.closeSync(file);
    }
}
