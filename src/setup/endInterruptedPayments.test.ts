/*
 * Checks that a busy mark left by a closed window is removed, unless a queued request will remove
 * it.
 */
import {expect, test} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {endInterruptedPayments} from './endInterruptedPayments';

test('a report stays busy over a restart only while a write on it waits', async () => {
    Lodex.init({keys: LODEXKEYS});
    const busy = {isActionLoading: true};
    // Its success data names the second report, which is what makes that one count as waiting.
    const request = {command: 'SubmitReport', writeID: '1', successData: [mergeUpdate('reportMetadata_2', {isActionLoading: false})]};
    await Lodex.multiSet({reportMetadata_1: busy, reportMetadata_2: busy, [LODEXKEYS.PERSISTED_REQUESTS]: [request]});
    endInterruptedPayments();
    // The merge is not awaited by the function, so the test polls for its result.
    await expect.poll(() => Lodex.getCached('reportMetadata_1')?.isActionLoading).toBe(false);
    expect(Lodex.getCached('reportMetadata_2')?.isActionLoading).toBe(true);
});
