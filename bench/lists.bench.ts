/*
 * Compares the client's lists, modal and text fields with bare elements on the bench page. Each
 * measure empties the page, shows its subject and then works it; alternate gives the turns and the
 * medians. All tests share one page, opened once, and the lists also share the reader of work that
 * is set up with it.
 */
import {afterAll, beforeAll, test} from 'vitest';
import {openBenchPage} from './benchPage';
import {alternate, median, note} from './figures';
import type {Subject} from './page/controls';
import type {BenchWindow} from './page/main';
import {click, timeToPaint, watchWork} from './paint';

let bench: Awaited<ReturnType<typeof openBenchPage>>;
let readWork: () => Promise<number>;
beforeAll(async () => {
    bench = await openBenchPage();
    readWork = await watchWork(bench.page);
});
// bench is unset if opening the page failed.
afterAll(() => bench?.close());

/**
 * The function runs in the browser and can't see variables from here, so the subject travels as an
 * argument. Without one, the page is left empty.
 */
const show = (subject?: Subject) =>
    bench.page.evaluate(async (name) => (await (window as unknown as BenchWindow).bench.controls()).show(name), subject);

test('lists of 10,000 rows', async ({task}) => {
    const frames = new Map<Subject, number[]>();
    const measure = (subject: Subject) => async () => {
        // Removing the last subject comes before the first reading, so its cost isn't charged to
        // this one.
        await show();
        const before = await readWork();
        await show(subject);
        await bench.page.locator('.flat-list').waitFor();
        await bench.page.waitForTimeout(100);
        // The inverted list starts at its end, and its scroll offset goes from 0 to below it.
        const distance = subject === 'invertedList' ? -100 : 100;
        const lengths = await bench.page.evaluate(
            async (step) => (await (window as unknown as BenchWindow).bench.controls()).scroll(200, step),
            distance,
        );
        // scroll returns the lengths sorted from short to long. Of 200 frames this takes index
        // 190, which nine others follow: the slow frame of 1 in 20. It is kept in the map because
        // a measure can return one number, and that is the work.
        frames.set(subject, [...(frames.get(subject) ?? []), lengths[Math.floor(lengths.length * 0.95)] ?? Infinity]);
        return (await readWork()) - before;
    };
    const work = await alternate(5, {
        bare: measure('bareList'),
        list: measure('list'),
        inverted: measure('invertedList'),
        selection: measure('selectionList'),
    });
    const against = work.bare;
    note({task}, {what: 'Show and scroll 10,000 rows, against bare elements', value: work.list, against, aim: 2});
    note({task}, {what: 'The same from the bottom up, as in a chat', value: work.inverted, against, aim: 2});
    const bareFrame = median(frames.get('bareList') ?? []);
    // The median over the rounds comes first, for each list by itself, and then the worst of the
    // three. One bad round thus doesn't decide the figure.
    const slowest = Math.max(...(['list', 'invertedList', 'selectionList'] as const).map((subject) => median(frames.get(subject) ?? [])));
    note({task}, {what: 'A slow frame (1 in 20) of all lists, against one of bare elements', value: slowest, against: bareFrame, aim: 1.2});
});

test('a modal', async ({task}) => {
    const open = (subject: Subject) => async () => {
        // Emptying the page also drops the open state of the last round, so the layer is closed
        // when the button is clicked.
        await show();
        await show(subject);
        return timeToPaint(bench.page, {from: 'click', selector: 'p', text: 'Content'}, () =>
            click(bench.page.getByRole('button', {name: 'Open'})),
        );
    };
    const {modal, bare} = await alternate(9, {modal: open('modal'), bare: open('bareLayer')});
    // Its enter animation begins a frame after its content is there.
    note({task}, {what: 'Open a modal, against a bare layer', value: modal, against: bare, aim: 3});
});

test('typing among many fields', async ({task}) => {
    const type = (subject: Subject) => async () => {
        await show();
        await show(subject);
        await bench.page.getByLabel('Field 0').first().focus();
        const times: number[] = [];
        // No letter comes twice, so the one just pressed wasn't in the field before.
        for (const letter of 'abcdefghi') {
            times.push(
                await timeToPaint(bench.page, {from: 'keydown', selector: 'input', text: letter}, () => bench.page.keyboard.press(letter)),
            );
        }
        return median(times);
    };
    const {many, one} = await alternate(3, {many: type('fields'), one: type('oneField')});
    note({task}, {what: 'A key press with 1,000 fields on the page, against one field', value: many, against: one, aim: 1.5});
});
