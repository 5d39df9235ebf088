/** Hears that something which it watches has changed. */
export interface Reader {
    /** Set at once; `onChange` comes when all changes of a turn are there. */
    isOutdated: boolean;
    onChange: (() => void) | undefined;
}

/** Something that functions look up by themselves. */
export interface Source {
    /** How often it has changed. */
    changes: number;
    readonly readers: Set<Reader>;
}

/** What a function has looked up, each with its count of changes at that time. */
export type Reads = Map<Source, number>;

let reads: Reads | undefined;
let reportUnnotedRead: ((name: string) => void) | undefined;
let isIgnored = false;
const outdated = new Set<Reader>();

/** Things that functions look up by themselves, by name: records of the store, or the language in use. */
export class Sources {
    private readonly byName = new Map<string, Source>();

    noteRead(name: string) {
        if (!reads) {
            if (!isIgnored) {
                reportUnnotedRead?.(name);
            }
            return;
        }
        const source = this.byName.get(name) ?? {changes: 0, readers: new Set()};
        this.byName.set(name, source);
        if (!reads.has(source)) {
            reads.set(source, source.changes);
        }
    }

    noteChange(name: string) {
        const source = this.byName.get(name);
        if (source) {
            source.changes += 1;
            for (const reader of source.readers) {
                reader.isOutdated = true;
                outdated.add(reader);
            }
        }
    }
}

/** Calls a function and gives, beside its result, what it has looked up. */
export function noteReads<Result>(call: () => Result): {result: Result; reads: Reads} {
    const outer = reads;
    const own: Reads = new Map();
    reads = own;
    try {
        return {result: call(), reads: own};
    } finally {
        reads = outer;
        repeatReads(own);
    }
}

/** Notes what was looked up for a result that is used once more. Of what was noted before, the count of that time stays. */
export function repeatReads(earlier: Reads) {
    for (const [source, changes] of reads ? earlier : []) {
        if (!reads?.has(source)) {
            reads?.set(source, changes);
        }
    }
}

/** Whether a result may be another by now. */
export function haveChanged(earlier: Reads): boolean {
    for (const [source, changes] of earlier) {
        if (source.changes !== changes) {
            return true;
        }
    }
    return false;
}

/** Tells who watches something that has changed since the last call. */
export function tellReaders() {
    const told = [...outdated];
    outdated.clear();
    told.forEach(({onChange}) => onChange?.());
}

/** Calls a function for somebody who hears in another way of changes to what it looks up. */
export function ignoreReads<Result>(call: () => Result): Result {
    const [outer, wasIgnored] = [reads, isIgnored];
    reads = undefined;
    isIgnored = true;
    try {
        return call();
    } finally {
        reads = outer;
        isIgnored = wasIgnored;
    }
}

/** Takes a function that hears of everything that is looked up while nobody notes it. */
export function watchUnnotedReads(report: ((name: string) => void) | undefined) {
    reportUnnotedRead = report;
}
