// @vitest-environment node
import {expect, onTestFinished, test, vi} from 'vitest';
import {startService} from '../index';
import {TestClient} from '../TestClient';

test('the next receipt is loaded once the one before has been read, since all that wait would fill the memory', async () => {
    const service = await startService({quiet: true, answerDelay: 1});
    onTestFinished(() => service.stop());
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const steps: string[] = [];
    const {files} = service.service;
    const read = files.read.bind(files);
    vi.spyOn(files, 'read').mockImplementation((id) => {
        steps.push('loaded');
        return read(id);
    });
    service.world.onUpdate((_, {data}) => {
        if (JSON.stringify(data).includes('SCANFAILED')) {
            steps.push('read');
        }
    });
    for (const transactionID of ['9901', '9902']) {
        const receipt = new File(['%PDF-1.7'], 'kiosk.pdf', {type: 'application/pdf'});
        const expense = {transactionID, amount: 0, currency: 'USD', created: '2026-05-04', receipt, receiptState: 'SCANREADY'};
        await ilse.send('TrackExpense', expense);
    }
    await vi.waitUntil(() => steps.length >= 4);
    expect(steps).toEqual(['loaded', 'read', 'loaded', 'read']);
});
