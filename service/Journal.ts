import {mapValues, sumBy} from 'es-toolkit';
import {redactText} from '@commonkit/redact';
import {WRITE_COMMANDS} from '@src/constants/commands';

/** One command as it arrived, and how it was answered. */
export interface JournalEntry {
    command: string;
    /** The form's fields; a file stands as its name. */
    parameters: Record<string, string>;
    /** Who sent it, when it came with a valid token. */
    accountID?: number;
    jsonCode?: number;
    /** Why it was refused. */
    message?: string;
    isHandled: boolean;
    time: number;
}

const KEPT_ENTRIES = 5000;
/** Of all entries together, in letters. */
const KEPT_LENGTH = 50_000_000;
const KEPT_UNHANDLED = 100;

/** In letters. To look for secrets in a text takes the square of its length. */
const LONGEST_SEARCHED = 10_000;

const NEVER_KEPT = new Set(['accountNumber', 'plaidAccessToken', 'ssn', 'ssnLast4', 'cardNumber', 'cardCVV']);

/** The service keeps no full number of an account, a card or a person, so its journal keeps none either. */
function withoutNumbers({command, parameters}: JournalEntry) {
    return mapValues(parameters, (text, name) => {
        if (NEVER_KEPT.has(name)) {
            return '<redacted>';
        }
        return command === WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY ? redactText(text.slice(0, LONGEST_SEARCHED)) : text;
    });
}

const lengthOf = ({parameters}: JournalEntry) => sumBy(Object.entries(parameters), ([name, text]) => name.length + text.length);

/** What clients have sent, newest last. */
export class Journal {
    readonly entries: JournalEntry[] = [];
    private length = 0;
    /** Commands that came and have no handler: the first of them, since anybody can make up more. */
    readonly unhandled = new Set<string>();

    add(entry: JournalEntry) {
        const kept = {...entry, parameters: withoutNumbers(entry)};
        this.entries.push(kept);
        this.length += lengthOf(kept);
        if (!entry.isHandled && this.unhandled.size < KEPT_UNHANDLED) {
            this.unhandled.add(entry.command);
        }
        while (this.entries.length > KEPT_ENTRIES || this.length > KEPT_LENGTH) {
            this.length -= sumBy(this.entries.splice(0, Math.ceil(this.entries.length / 2)), lengthOf);
        }
    }

    of(command: string): JournalEntry[] {
        return this.entries.filter((entry) => entry.command === command);
    }

    clear() {
        this.entries.length = 0;
        this.length = 0;
    }
}
