import fs from 'node:fs';
import path from 'node:path';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {listUpdates, parseLine, readLines, setRecord, together, writeLines, type Line, type Told} from './lines';
import {merged, mergedInPlace} from './records';

/** Whose copy of a record: everybody's, one account's own, or the service's private notes. */
export type Scope = 'shared' | 'service' | `${number}`;
export interface Write {
    scope: Scope;
    method: typeof LODEX_METHOD.SET | typeof LODEX_METHOD.MERGE;
    key: string;
    value: unknown;
}
export interface NumberedUpdate {
    lastUpdateID: number;
    data: LodexUpdate[];
}

export const OWN_FOLDER = {recursive: true, mode: 0o700};
export const OWN_FILE = {mode: 0o600};

const LINE_END = 10;
/** For each account, as long as there is room for all. */
const KEPT_UPDATES = 500;
/** In characters. */
const MUCH_NEWS = 100_000_000;
/** In bytes. */
const LOG_SIZE_LIMIT = 20_000_000;
/** In bytes. A disk that was full counts as one with room again once this fits: more than any message needs. */
const ROOM = 1_000_000;
/** How much longer the log gets before a snapshot that had no room is tried again. */
const RETRY_SIZE = 1_000_000;
/** How long the mark of a service that uses the folder counts, in milliseconds. */
const MARK_LIFETIME = 10_000;
/** How long a start may take to read one of the files, in milliseconds. Nothing renews the mark meanwhile. */
const LONGEST_READING = 60_000;

function isRunning(processID: number): boolean {
    try {
        return process.kill(processID, 0);
    } catch {
        return false;
    }
}

const isDiskFull = (error: unknown) => error instanceof Error && 'code' in error && (error.code === 'ENOSPC' || error.code === 'EDQUOT');

/**
 * Does what nobody has sent, such as an answer of the support agent, and so nobody would send again. Says whether the disk had room for it;
 * else it is to be done later.
 */
export function hasRoomFor(work: () => void): boolean {
    try {
        work();
        return true;
    } catch (error) {
        if (!isDiskFull(error)) {
            throw error;
        }
        return false;
    }
}

/** What keeps the service from starting, in a sentence for whoever started it. */
export class UnusableRecords extends Error {}

const damaged = (file: string, cause?: unknown) =>
    new UnusableRecords(`The records in ${file} are damaged. Put a copy back, or move the folder away to begin anew.`, {cause});

/**
 * The records on disk: a snapshot, and a log of everything since. A line is in the log before anybody hears of its change. A new
 * snapshot starts a log of its own, so that a crash between the two never applies a change twice.
 */
export class Vault {
    private readonly records = new Map<Scope, Map<string, unknown>>();
    private readonly history = new Map<number, NumberedUpdate[]>();
    /** Of what was told, in characters. */
    private readonly lengths = new WeakMap<LodexUpdate[], number>();
    private generation = 0;
    /** In bytes. What lies beyond is left of a change that was not kept, and goes with the next one. */
    private logSize = 0;
    private isFull = false;
    private nextSaveSize = LOG_SIZE_LIMIT;
    private renewal?: NodeJS.Timeout;
    /** When this service has last marked the folder as its own. */
    private markedAt = 0;
    readonly isNew: boolean;

    constructor(
        private readonly folder: string,
        private readonly muchNews = MUCH_NEWS,
    ) {
        fs.mkdirSync(folder, OWN_FOLDER);
        // The records hold every token and secret. An older folder may have been made open to all.
        fs.chmodSync(folder, OWN_FOLDER.mode);
        this.lock();
        this.isNew = !fs.existsSync(this.snapshotPath);
        try {
            if (!this.isNew) {
                this.load();
            }
        } catch (error) {
            this.close();
            throw error;
        }
    }

    read(scope: Scope, key: string): unknown {
        return this.records.get(scope)?.get(key);
    }

    /** Every record of a scope whose key begins with the prefix. */
    entries(scope: Scope, prefix = ''): Array<[string, unknown]> {
        return [...(this.records.get(scope) ?? [])].filter(([key]) => key.startsWith(prefix));
    }

    write({scope, method, key, value}: Write, merge = merged) {
        let records = this.records.get(scope);
        if (!records) {
            records = new Map();
            this.records.set(scope, records);
        }
        const next = method === LODEX_METHOD.SET ? value : merge(records.get(key), value);
        if (next === null || next === undefined) {
            records.delete(key);
        } else {
            records.set(key, next);
        }
    }

    lastUpdateID(accountID: number): number {
        return this.history.get(accountID)?.at(-1)?.lastUpdateID ?? 1;
    }

    /** The updates after one number up to another, or nothing when some of them are not kept. */
    updatesSince(accountID: number, lastUpdateID: number, upTo = Infinity): NumberedUpdate[] | undefined {
        const updates = (this.history.get(accountID) ?? []).filter((update) => update.lastUpdateID > lastUpdateID);
        const isWhole = updates.length === this.lastUpdateID(accountID) - lastUpdateID;
        return isWhole ? updates.filter((update) => update.lastUpdateID <= upTo) : undefined;
    }

    /**
     * Gives each account's updates their number, and keeps them together with the writes that caused them. Whoever gets none of them lacks
     * a number, and asks for it.
     */
    keep(writes: Write[], updates: Map<number, LodexUpdate[] | undefined>): Map<number, NumberedUpdate> {
        const numbered = new Map<number, NumberedUpdate>();
        for (const [accountID, data] of updates) {
            numbered.set(accountID, {lastUpdateID: this.lastUpdateID(accountID) + (data ? 1 : 2), data: data ?? []});
        }
        const line: Line = {writes, told: together(numbered)};
        this.append(`${JSON.stringify(line)}\n`);
        this.remember(line.told);
        if (this.logSize > this.nextSaveSize) {
            this.shortenLog();
        }
        return numbered;
    }

    /** A new snapshot begins a new log. Without room for one the log has everything. */
    private shortenLog() {
        try {
            this.save();
        } catch (error) {
            this.nextSaveSize = this.logSize + RETRY_SIZE;
            console.error(`There is no new snapshot of the records yet: ${String(error)}`);
        }
    }

    /** Hears why a change was not made. After one that found no room, also for a file, even small ones wait until there is room for all. */
    noteFailure(error: unknown) {
        this.isFull ||= isDiskFull(error);
    }

    private append(text: string) {
        this.checkMark();
        const file = fs.openSync(this.logPath, 'a', OWN_FILE.mode);
        try {
            if (fs.fstatSync(file).size < this.logSize) {
                // Somebody has taken the log away. A snapshot, which is due with this change, has all that it held.
                this.logSize = 0;
                this.nextSaveSize = 0;
            }
            fs.ftruncateSync(file, this.logSize);
            if (this.isFull) {
                // While small changes were kept, a client would take the fault for that of its larger ones, and give them up.
                fs.writeFileSync(file, ' '.repeat(ROOM));
                fs.ftruncateSync(file, this.logSize);
            }
            fs.writeFileSync(file, text);
            this.logSize += Buffer.byteLength(text);
            this.isFull = false;
        } catch (error) {
            // The client's own records may lie on the same disk, and need what is left of it.
            fs.ftruncateSync(file, this.logSize);
            throw error;
        } finally {
            fs.closeSync(file);
        }
    }

    /** Writes everything into a new snapshot. */
    save() {
        const generation = this.generation + 1;
        this.forgetOldNews();
        try {
            writeLines(this.draftPath, this.snapshot(generation), OWN_FILE.mode);
            // Whoever has put an old copy of the snapshot back may have left the logs of later ones.
            fs.rmSync(this.logPathOf(generation), {force: true});
            fs.renameSync(this.draftPath, this.snapshotPath);
        } catch (error) {
            fs.rmSync(this.draftPath, {force: true});
            throw error;
        }
        this.generation = generation;
        this.logSize = 0;
        this.nextSaveSize = LOG_SIZE_LIMIT;
        fs.rmSync(this.logPathOf(generation - 1), {force: true});
    }

    private *snapshot(generation: number): Generator<Line> {
        for (const [scope, records] of this.records) {
            for (const [key, value] of records) {
                yield {writes: [setRecord(scope, key, value)], told: []};
            }
        }
        for (const told of together(listUpdates([...this.history]), (data) => data)) {
            yield {writes: [], told: [told]};
        }
        yield {writes: [], told: [], generation};
    }

    /** Leaves the folder to others. */
    close() {
        clearInterval(this.renewal);
        fs.rmSync(this.lockPath, {force: true});
    }

    /** Two services that write into one folder would lose each other's changes. */
    private lock() {
        if (fs.existsSync(this.lockPath)) {
            const owner = Number(fs.readFileSync(this.lockPath, 'utf8'));
            // After a crash another process may have got the same number, so a mark that nobody renews counts for nothing.
            if (owner > 0 && isRunning(owner) && Date.now() - fs.statSync(this.lockPath).mtimeMs < MARK_LIFETIME) {
                throw new UnusableRecords(`Process ${owner} already uses the records in ${this.folder}`);
            }
        }
        this.mark(LONGEST_READING);
        this.renewal = setInterval(() => {
            this.checkMark();
            this.mark();
        }, MARK_LIFETIME / 5);
        this.renewal.unref();
    }

    /**
     * A service that was held up for long may have been taken for gone. Then it must end, and change nothing before: it knows nothing of what
     * the other has kept, also once that one has left the folder again, and its mark with it.
     */
    private checkMark() {
        const owner = fs.existsSync(this.lockPath) ? Number(fs.readFileSync(this.lockPath, 'utf8')) : 0;
        const wasHeldUp = Date.now() - this.markedAt > MARK_LIFETIME;
        if (this.markedAt > 0 && owner !== process.pid && (owner > 0 || wasHeldUp)) {
            throw new UnusableRecords(`Another service has taken over the records in ${this.folder}`);
        }
    }

    private mark(ahead = 0) {
        try {
            // In its place: a file that is emptied first may find the disk full.
            const file = fs.openSync(this.lockPath, fs.constants.O_WRONLY | fs.constants.O_CREAT, OWN_FILE.mode);
            try {
                fs.writeFileSync(file, String(process.pid).padEnd(10));
                const time = new Date(Date.now() + ahead);
                fs.futimesSync(file, time, time);
                this.markedAt = time.getTime();
            } finally {
                fs.closeSync(file);
            }
        } catch (error) {
            if (!fs.existsSync(this.folder)) {
                throw error;
            }
            console.error(`The records could not be marked as in use: ${String(error)}`);
        }
    }

    private get lockPath() {
        return path.join(this.folder, 'in-use');
    }

    private get snapshotPath() {
        return path.join(this.folder, 'records.json');
    }

    private get draftPath() {
        return `${this.snapshotPath}.new`;
    }

    private logPathOf(generation: number) {
        return path.join(this.folder, `changes-${generation}.jsonl`);
    }

    private get logPath() {
        return this.logPathOf(this.generation);
    }

    private remember(told: Told[]) {
        for (const {data, numbers} of told) {
            for (const [accountID, lastUpdateID] of numbers) {
                const updates = this.history.get(accountID);
                if (updates) {
                    updates.push({lastUpdateID, data});
                } else {
                    this.history.set(accountID, [{lastUpdateID, data}]);
                }
            }
        }
    }

    /** Keeps the same number of updates for everybody, as many as fit, and their last in any case: the next one is numbered after it. */
    private forgetOldNews() {
        const kept = new Set<LodexUpdate[]>();
        let [depth, size] = [0, 0];
        while (depth < KEPT_UPDATES && size < this.muchNews) {
            depth += 1;
            for (const updates of this.history.values()) {
                const data = updates.at(-depth)?.data;
                if (data && !kept.has(data)) {
                    const length = this.lengths.get(data) ?? JSON.stringify(data).length;
                    this.lengths.set(data, length);
                    kept.add(data);
                    size += length;
                }
            }
        }
        for (const [accountID, updates] of this.history) {
            this.history.set(accountID, updates.slice(-depth));
        }
    }

    private take(text: Buffer, path: string): Line {
        let line: Line;
        try {
            line = parseLine(text);
        } catch (error) {
            throw damaged(path, error);
        }
        line.writes.forEach((write) => this.write(write, mergedInPlace));
        this.remember(line.told);
        return line;
    }

    private load() {
        let isEarlier = false;
        for (const text of readLines(this.snapshotPath)) {
            const {generation = 0, writes} = this.take(text, this.snapshotPath);
            this.generation = generation;
            isEarlier = generation > 0 && writes.length > 0;
        }
        if (!this.generation) {
            throw damaged(this.snapshotPath);
        }
        // A snapshot has them by what was told
        for (const updates of this.history.values()) {
            updates.sort((one, other) => one.lastUpdateID - other.lastUpdateID);
        }
        for (const text of fs.existsSync(this.logPath) ? readLines(this.logPath) : []) {
            // A crash or a full disk can cut the last line short; nobody has heard of that change.
            if (text.at(-1) === LINE_END) {
                this.take(text, this.logPath);
                this.logSize += text.length;
            }
            if (this.logSize > this.nextSaveSize) {
                // A log that could not be shortened for long holds more news than memory does, and takes its time.
                this.forgetOldNews();
                this.mark(LONGEST_READING);
                this.nextSaveSize = this.logSize + LOG_SIZE_LIMIT;
            }
        }
        // A crash while a snapshot was taken leaves one of these.
        fs.rmSync(this.draftPath, {force: true});
        fs.rmSync(this.logPathOf(this.generation - 1), {force: true});
        this.nextSaveSize = LOG_SIZE_LIMIT;
        if (isEarlier || this.logSize > LOG_SIZE_LIMIT) {
            this.shortenLog();
        }
    }
}
