/** One command as it arrived, and how it was answered. */
export interface JournalEntry {
    command: string;
    /** The form's fields; a file stands as its name. */
    parameters: Record<string, string>;
    /** Who sent it, when it came with a valid token. */
    accountID?: number;
    jsonCode?: number;
    isHandled: boolean;
    time: number;
}

const KEPT_ENTRIES = 5000;

/** What clients have sent, newest last. */
export class Journal {
    readonly entries: JournalEntry[] = [];
    /** Commands that came and have no handler. */
    readonly unhandled = new Set<string>();

    add(entry: JournalEntry) {
        this.entries.push(entry);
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
