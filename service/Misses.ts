/** How long a miss counts, in milliseconds. */
const MEMORY = 10 * 60_000;
const MOST_MISSES = 15;

/** Counts wrong codes, so that nobody finds the right one by trying. */
export class Misses {
    private readonly times = new Map<string, number[]>();

    add(key: string) {
        this.times.set(key, [...this.since(key, Date.now() - MEMORY), Date.now()]);
    }

    /** Whether even the right code has to wait. */
    areTooMany(key: string): boolean {
        return this.since(key, Date.now() - MEMORY).length >= MOST_MISSES;
    }

    private since(key: string, start: number): number[] {
        return (this.times.get(key) ?? []).filter((time) => time >= start);
    }
}
