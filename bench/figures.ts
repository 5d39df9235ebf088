import type {TestContext} from 'vitest';

export interface Figure {
    what: string;
    /** How many times the fixed measure, or how much of what is allowed. */
    ratio: number;
    /** The highest ratio that is good. */
    aim: number;
    /** What the ratio was made of. */
    detail: string;
}

declare module 'vitest' {
    interface TaskMeta {
        figures?: Figure[];
    }
}

export function median(values: readonly number[]): number {
    const sorted = values.toSorted((one, other) => one - other);
    const middle = sorted[Math.floor(sorted.length / 2)];
    if (middle === undefined) {
        throw new Error('Nothing was measured');
    }
    return middle;
}

/** Measures two things by turns, so that whatever else the machine does slows down both. */
export async function alternate<Name extends string>(
    rounds: number,
    measures: Record<Name, () => number | Promise<number>>,
): Promise<Record<Name, number>> {
    const entries = Object.entries(measures) as Array<[Name, () => number | Promise<number>]>;
    const times = new Map<Name, number[]>(entries.map(([name]) => [name, []]));
    for (let round = 0; round < rounds; round += 1) {
        for (const [name, measure] of entries) {
            times.get(name)?.push(await measure());
        }
    }
    return Object.fromEntries([...times].map(([name, values]) => [name, median(values)])) as Record<Name, number>;
}

interface Comparison {
    what: string;
    value: number;
    /** The fixed thing of the same run. */
    against: number;
    aim: number;
    unit?: string;
}

/** Puts a line into the table. */
export function note({task}: Pick<TestContext, 'task'>, {what, value, against, aim, unit = 'ms'}: Comparison) {
    const format = (amount: number) => amount.toLocaleString('en', {maximumSignificantDigits: 3});
    const figure = {what, ratio: value / against, aim, detail: `${format(value)} to ${format(against)} ${unit}`};
    task.meta.figures = [...(task.meta.figures ?? []), figure];
}
