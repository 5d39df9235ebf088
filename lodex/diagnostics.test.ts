import {afterEach, expect, test, vi} from 'vitest';
import {Store} from './Store';
import {createMemoryOnlyProvider} from './storage/MemoryOnlyProvider';

const storageProvider = createMemoryOnlyProvider();

afterEach(() => {
    globalThis.__REDUX_DEVTOOLS_EXTENSION__ = undefined;
});

test('the state inspector sees every change and reset, but no secret', async () => {
    const link = {init: vi.fn<(state: unknown) => void>(), send: vi.fn<(action: unknown, state: unknown) => void>()};
    globalThis.__REDUX_DEVTOOLS_EXTENSION__ = {connect: () => link};
    const store = new Store();
    store.init({storageProvider, secretKeys: ['session']});
    await store.merge('locale', 'es');
    await store.set('session', {authToken: 'topsecret'});
    await store.clear(['locale']);
    expect(link.send.mock.calls).toStrictEqual([
        [{type: 'MERGE/locale', payload: 'es'}, {locale: 'es'}],
        [
            {type: 'SET/session', payload: '<hidden>'},
            {locale: 'es', session: '<hidden>'},
        ],
        [{type: 'CLEAR'}, {locale: 'es'}],
    ]);
});

test('the writes of one turn share a log line, and the log says nothing of itself', async () => {
    const store = new Store();
    const messages: string[] = [];
    store.registerLogger(({message}) => messages.push(message));
    store.init({storageProvider: createMemoryOnlyProvider()});
    await Promise.all([...Array(12).keys()].map((id) => store.set(`report_${id}`, {id})));
    await store.set('logs', {1: 'text'});
    expect(messages).toStrictEqual([expect.stringMatching(/^\[Lodex\] set called for key: report_0, .*report_9 and 2 more$/)]);
});

test('measured operations stand on the performance timeline, whatever they were given', async () => {
    const store = new Store();
    store.init({storageProvider, enablePerformanceMetrics: true});
    await store.set('report_1', {callback: () => undefined});
    await vi.waitFor(() => expect(performance.getEntriesByName('Lodex.set [report_1,[object Object]]')).toHaveLength(1));
    expect(performance.getEntriesByName('Storage.setItem', 'mark')).toHaveLength(1);
});
