import type {TranslationParameters} from '@src/languages/types';

type Key = 'debug.missingProperty' | 'debug.invalidProperty' | 'debug.invalidValue' | 'debug.missingValue';

/** What is wrong: the key of a text, then its parameters. */
export type Finding = {[Path in Key]: [Path, ...TranslationParameters<Path>]}[Key];

/** A check that failed. Its message is the key of a text, and its cause holds that text's parameters. */
export class DebugError extends Error {
    readonly finding: Finding;

    constructor(...finding: Finding) {
        super(finding[0], {cause: finding[1]});
        this.finding = finding;
    }
}

export const invalidValue = (expectedValues: string) => new DebugError('debug.invalidValue', {expectedValues});

/** Runs a check and gives what it found; nothing when it passed. */
export function getFinding(check: () => void): Finding | undefined {
    try {
        check();
        return undefined;
    } catch (error) {
        if (error instanceof DebugError) {
            return error.finding;
        }
        throw error;
    }
}
