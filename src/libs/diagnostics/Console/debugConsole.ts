import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SafeString} from '@src/libs/diagnostics/SafeString';
import type {StoredLog} from '@src/types/lodex/StoredLog';

const {LEVELS} = CONST.DEBUG_CONSOLE;

/** Storing a line makes the store report a write; storing that report too would never end. */
const EXCLUDED_MESSAGES = [`merge called for key: ${LODEXKEYS.LOGS}`];

/** What keyboards make of plain quotes and dots. */
const TYPOGRAPHIC: Record<string, string> = {'\u2018': "'", '\u2019': "'", '\u201C': '"', '\u201D': '"', '\u201E': '"', '\u2026': '...'};

export function shouldAttachLog(message: string): boolean {
    return !EXCLUDED_MESSAGES.some((excluded) => message.includes(excluded));
}

export function sanitizeConsoleInput(text: string): string {
    return text.replace(/[\u2018\u2019\u201C\u201D\u201E\u2026]/g, (character) => TYPOGRAPHIC[character] ?? character);
}

/** Runs what the user typed, as script of the page, and gives the lines that show the outcome. */
export function createLog(text: string): StoredLog[] {
    const time = new Date();
    const toLine = (level: StoredLog['level'], message: string): StoredLog => ({time, level, message, extraData: ''});
    try {
        // The console is there to run what its user types.
        // eslint-disable-next-line no-eval
        const result: unknown = globalThis.eval(text);
        const input = toLine(LEVELS.INFO, `> ${text}`);
        return result === undefined ? [input] : [input, toLine(LEVELS.RESULT, SafeString(result))];
    } catch (error) {
        return [
            toLine(LEVELS.ERROR, `> ${text}`),
            toLine(LEVELS.ERROR, `Error: ${error instanceof Error ? error.message : SafeString(error)}`),
        ];
    }
}

/** Messages that are JSON texts become what they describe. */
export function parseStringifiedMessages(lines: StoredLog[]): StoredLog[] {
    if (lines.length === 0) {
        return lines;
    }
    return lines.map((line) => {
        try {
            return typeof line.message === 'string' ? {...line, message: JSON.parse(line.message) as unknown} : line;
        } catch {
            return line;
        }
    });
}
