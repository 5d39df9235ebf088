/*
 * Compares the store with IndexedDB used by hand, inside a real browser page that the tests here
 * share. Each test names measures of the page's bench object, run has the page carry them out and
 * brings back a number, alternate repeats the two sides by turns, and note records the pair with
 * its aim. The page opens once before the tests and closes after them.
 */
import {afterAll, beforeAll, test} from 'vitest';
import {openBenchPage} from './benchPage';
import {alternate, note} from './figures';
import type {BenchWindow} from './page/main';

type Store = Awaited<ReturnType<BenchWindow['bench']['store']>>;
type Measure = 'writeThroughStore' | 'writeRaw' | 'writeBesideReaders' | 'openThroughStore' | 'readRaw' | 'fill';

let bench: Awaited<ReturnType<typeof openBenchPage>>;
beforeAll(async () => {
    bench = await openBenchPage();
});
// If opening the page failed, bench is still undefined; the question mark keeps a second error
// from covering the first.
afterAll(() => bench?.close());

/**
 * The callback runs in the page and sees nothing of this scope, so name and count travel as its
 * argument. A measure without a count, such as readRaw, gets 0.
 */
const run = <Name extends Measure>(name: Name, ...[count]: Parameters<Store[Name]>): Promise<number> =>
    bench.page.evaluate(
        async ([measure, amount]) => Number(await (await (window as unknown as BenchWindow).bench.store())[measure](amount ?? 0)),
        [name, count] as const,
    );

test('writing', async ({task}) => {
    const {store, raw} = await alternate(3, {store: () => run('writeThroughStore', 10_000), raw: () => run('writeRaw', 10_000)});
    note({task}, {what: 'Write and merge 10,000 records, against IndexedDB by hand', value: store, against: raw, aim: 1.5});
});

test('a write beside 10,000 readers of other keys', async ({task}) => {
    const {crowded, alone} = await alternate(7, {
        crowded: () => run('writeBesideReaders', 10_000),
        alone: () => run('writeBesideReaders', 0),
    });
    note({task}, {what: 'One write with 10,000 readers of other keys, against none', value: crowded, against: alone, aim: 1.2});
});

test('opening', async ({task}) => {
    // Both ways of reading need the records in place first, and filling stays outside the two
    // timings.
    await run('fill', 50_000);
    const {store, raw} = await alternate(3, {store: () => run('openThroughStore'), raw: () => run('readRaw')});
    note({task}, {what: 'Open a store of 50,000 records, against reading them by hand', value: store, against: raw, aim: 1.5});
});
