// @vitest-environment node
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {store} from '@lodex/instance';
import {createMemoryOnlyProvider} from '@lodex/storage/MemoryOnlyProvider';
import {storeOptions} from '@src/setup/storeOptions';
import {startReportChat} from './start';

// Chat 55 goes on as 66. The draft of 55 has to end up below the one 66 already has, joined by a
// line break.
test('a draft goes on with its chat after a restart, also where the store takes its time to be read', async () => {
    const provider = createMemoryOnlyProvider();
    await provider.multiSet([
        ['continuedChats', {55: '66'}],
        ['reportDraftComment_55', 'Half a thought'],
        ['reportDraftComment_66', 'About Monday:'],
    ]);
    // Holds back the reading of all records until continuedChats is cached, for 200 ms at most.
    // The catch lets reading go on after that time too.
    const getAll: typeof provider.getAll = async (...all) => {
        await vi.waitUntil(() => Lodex.getCached('continuedChats'), {timeout: 200}).catch(() => undefined);
        return provider.getAll(...all);
    };
    // The slow getAll comes after the spread, or the provider's own would replace it.
    store.init({...storeOptions, storageProvider: {...provider, getAll}});
    startReportChat();
    await vi.waitFor(() => expect(Lodex.getCached('reportDraftComment_66')).toBe('About Monday:\nHalf a thought'));
});
