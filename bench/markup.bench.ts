/*
 * Times the conversion of messages to HTML inside the bench page, first ordinary ones against the
 * package marked, then hostile ones against ordinary ones. The conversions run in the browser, and
 * what they return goes through alternate here.
 */
import {afterAll, beforeAll, test} from 'vitest';
import {openBenchPage} from './benchPage';
import {alternate, note} from './figures';
import type {BenchWindow} from './page/main';

let bench: Awaited<ReturnType<typeof openBenchPage>>;
beforeAll(async () => {
    bench = await openBenchPage();
});
afterAll(() => bench?.close());

const run = (name: 'convert' | 'convertWithMarked' | 'convertOrdinary') =>
    bench.page.evaluate(async (measure) => (await (window as unknown as BenchWindow).bench.markup())[measure](), name);

test('ordinary messages', async ({task}) => {
    const {own, marked} = await alternate(9, {own: () => run('convert'), marked: () => run('convertWithMarked')});
    note({task}, {what: '10,000 messages to HTML, against the package marked', value: own, against: marked, aim: 1});
});

test('hostile messages', async ({task}) => {
    const kinds = await bench.page.evaluate(async () => (await (window as unknown as BenchWindow).bench.markup()).hostileKinds);
    const runHostile = (kind: string) =>
        bench.page.evaluate(async (name) => (await (window as unknown as BenchWindow).bench.markup()).convertHostile(name), kind);
    const times: Array<{kind: string; hostile: number; ordinary: number}> = [];
    // Each kind has its own ordinary measure beside it, taken in the same rounds.
    for (const kind of kinds) {
        times.push({kind, ...(await alternate(5, {hostile: () => runHostile(kind), ordinary: () => run('convertOrdinary')}))});
    }
    // Ranks by ratio and not by time: 50 against 5 is worse than 80 against 20, being 10 times
    // against 4. Without any kinds there is no worst one, and no figure is noted.
    const [worst] = times.toSorted((one, other) => other.hostile / other.ordinary - one.hostile / one.ordinary);
    if (worst) {
        const what = `10,000 hostile characters (worst: ${worst.kind}), against ordinary ones`;
        note({task}, {what, value: worst.hostile, against: worst.ordinary, aim: 50});
    }
});
