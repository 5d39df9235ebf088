const NOTICE = 'SYNC_LODEX';
/** Keys are joined in one notice, so that a large batch does not cost two notices for each of its records. */
const SEPARATOR = '\n';
const KEYS_PER_NOTICE = 1000;

/** Tells the client's other windows which keys were written, and hears it from them. Values are never announced, only names. */
export class InstanceSync {
    private readonly unannounced = new Set<string>();
    private lastNotice: Promise<void> = Promise.resolve();
    private listener: ((event: StorageEvent) => void) | undefined;

    /** The windows share a small string store, whose changes reach every window but the writing one. */
    get shouldBeUsed() {
        return typeof window !== 'undefined' && typeof localStorage !== 'undefined';
    }

    init(onWritten: (keys: readonly string[]) => Promise<void>) {
        if (this.listener) {
            window.removeEventListener('storage', this.listener);
        }
        this.listener = (event) => {
            if (event.key !== NOTICE || !event.newValue) {
                return;
            }
            const keys = event.newValue.split(SEPARATOR);
            // One after the other: a read that has a secret to decrypt would otherwise end after a newer one, and undo it.
            this.lastNotice = this.lastNotice.then(() => onWritten(keys)).catch(() => undefined);
        };
        window.addEventListener('storage', this.listener);
    }

    /** Names written in one turn share a notice. */
    announce(keys: readonly string[]) {
        if (!this.listener) {
            return;
        }
        if (this.unannounced.size === 0) {
            queueMicrotask(() => this.send());
        }
        keys.forEach((key) => this.unannounced.add(key));
    }

    private send() {
        const keys = [...this.unannounced];
        this.unannounced.clear();
        for (let start = 0; start < keys.length; start += KEYS_PER_NOTICE) {
            try {
                localStorage.setItem(NOTICE, keys.slice(start, start + KEYS_PER_NOTICE).join(SEPARATOR));
                // An empty entry between two notices: the same text twice in a row would not count as a change.
                localStorage.removeItem(NOTICE);
            } catch {
                // A full string store costs the other windows a notice, never this window its write.
            }
        }
    }
}
