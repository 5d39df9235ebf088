/*
 * Times texts with parameters against a plain property read and call, both run in one browser page
 * that is opened before the test and closed after it.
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

test('a text with parameters', async ({task}) => {
    // Just the measure's name crosses into the page, since functions of this process cannot; the
    // lookup happens there.
    const run = (name: 'lookUp' | 'readProperty') =>
        bench.page.evaluate(async (measure) => (await (window as unknown as BenchWindow).bench.translations())[measure](), name);
    const {text, property} = await alternate(9, {text: () => run('lookUp'), property: () => run('readProperty')});
    note(
        {task},
        {what: 'A million texts with parameters, against reading a property and calling it', value: text, against: property, aim: 3},
    );
});
