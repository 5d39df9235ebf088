/*
 * Dispatches two storage events in a row and checks that the first notice, whose handler waits for
 * a timer, is still finished before the second one's keys are taken.
 */
import {expect, test, vi} from 'vitest';
import {InstanceSync} from './InstanceSync';

test('a notice that is slow to read does not end after a later one', async () => {
    const taken: string[] = [];
    new InstanceSync().init(async (keys) => {
        if (keys.includes('session')) {
            await new Promise((resolve) => setTimeout(resolve));
        }
        taken.push(keys.join());
    });
    for (const newValue of ['session\nreport_1', 'report_1']) {
        window.dispatchEvent(new StorageEvent('storage', {key: 'SYNC_LODEX', newValue}));
    }
    await vi.waitFor(() => expect(taken).toEqual(['session,report_1', 'report_1']));
});
