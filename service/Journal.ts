import {mapValues} from 'es-toolkit';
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

const NEVER_KEPT = new Set(['accountNumber', 'plaidAccessToken', 'ssn', 'ssnLast4', 'cardNumber', 'cardCVV']);

/** The service keeps no full number of an account, a card or a person, so its journal keeps none either. */
function withoutNumbers({command, parameters}: JournalEntry) {
    return mapValues(parameters, (text, name) => {
        if (NEVER_KEPT.has(name)) {
            return '<redacted>';
        }
        return command === WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY ? redactText(text) : text;
    });
}

/** What clients have sent, newest last. */
export class Journal {
    readonly entries: JournalEntry[] = [];
    /** Commands that came and have no handler. */
    readonly unhandled = new Set<string>();

    add(entry: JournalEntry) {
        this.entries.push({...entry, parameters: withoutNumbers(entry)});
        if (this.entries.length > KEPT_ENTRIES) {
            this.entries.splice(0, KEPT_ENTRIES / 2);
        }
    }

    of(command: string): JournalEntry[] {
        return this.entries.filter((entry) => entry.command === command);
    }

    clear() {
        this.entries.length = 0;
    }
}
