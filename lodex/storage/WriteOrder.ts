/** A window that hangs while it has the turn must not keep another one's records off the disk. */
const MAX_HOLD_TIME = 20_000;

/** Knows which writes are on their way to storage, and holds some back until others are there. */
export class WriteOrder {
    private readonly lastWrites = new Map<string, Promise<unknown>>();
    private readonly watchers = new Set<Set<string>>();
    private readonly releases = new Set<() => void>();
    private readonly firstKeys = new Set<string>();
    private gate: Promise<unknown> = Promise.resolve();

    /** Holds back the writes of other keys, those of this very turn too, until `stored` has settled. */
    holdFor(key: string, stored: Promise<unknown>) {
        this.firstKeys.add(key);
        const hold = new Promise<void>((resolve) => {
            const release = () => {
                clearTimeout(timer);
                this.releases.delete(release);
                resolve();
            };
            const timer = setTimeout(release, MAX_HOLD_TIME);
            this.releases.add(release);
            stored.then(release, release);
        });
        this.gate = this.gate.then(() => hold);
    }

    releaseAll() {
        this.releases.forEach((release) => release());
    }

    /** Gives the function that ends the holds there are now, and no later one. */
    takeHolds(): () => void {
        const releases = [...this.releases];
        return () => releases.forEach((release) => release());
    }

    /** Whether others wait for this key, so that it must not wait itself. */
    goesFirst(key: string) {
        return this.firstKeys.has(key);
    }

    /** Resolves when what is written now may go, in the order of the calls. */
    async waitForTurn() {
        // A hold that begins later in this turn counts too.
        await Promise.resolve();
        await this.gate;
    }

    note(keys: readonly string[], write: Promise<unknown>) {
        const settled = write
            .catch(() => undefined)
            .then(() => keys.forEach((key) => this.lastWrites.get(key) === settled && this.lastWrites.delete(key)));
        for (const key of keys) {
            this.lastWrites.set(key, settled);
            this.watchers.forEach((written) => written.add(key));
        }
    }

    isWriting(key: string) {
        return this.lastWrites.has(key);
    }

    /** Resolves when the writes of these keys so far have reached storage. */
    async waitForWrites(keys: readonly string[]) {
        await Promise.all(new Set(keys.flatMap((key) => this.lastWrites.get(key) ?? [])));
    }

    /** Hands on what `read` gives, and reads a key again that was written meanwhile: the older value would undo that write. */
    async readUndisturbed<Pair extends readonly [string, unknown]>(
        keys: readonly string[],
        read: (keys: readonly string[]) => Promise<readonly Pair[]>,
        take: (pair: Pair) => void,
    ) {
        const written = new Set<string>();
        this.watchers.add(written);
        try {
            (await read(keys)).filter(([key]) => !written.has(key)).forEach(take);
        } finally {
            this.watchers.delete(written);
        }
        const disturbed = keys.filter((key) => written.has(key));
        if (disturbed.length > 0) {
            await this.readUndisturbed(disturbed, read, take);
        }
    }
}
