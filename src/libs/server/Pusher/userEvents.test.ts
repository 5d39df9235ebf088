/*
 * Sends one push through the real subscription, store and update code, with a fake realtime
 * service, and checks which entry the notification gets.
 */
import {expect, test, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {MULTI_EVENT_TYPE} from '@src/constants/wire';
import {fakePusher} from '../../../../tests/fakePusher';
import {readableStore} from '../../../../tests/readableStore';

test('a new entry is announced as the whole push leaves it', async () => {
    const push = fakePusher('1.1');
    const {default: Lodex} = await import('@lodex');
    const {init} = await import('@src/libs/server/ActiveClientManager');
    const {getClientParts, joinParts} = await import('@src/libs/server/clientParts');
    const {subscribeToUserEvents} = await import('./userEvents');
    Lodex.init(readableStore);
    // Without a signed-in account `subscribeToUserEvents` returns before it subscribes to
    // anything.
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1, authToken: 'token'});
    await init();
    const showReportActionNotification = vi.fn<() => void>();
    joinParts({...getClientParts(), showReportActionNotification});
    subscribeToUserEvents();
    const fill = (fields: object) => ({lodexMethod: 'merge', key: 'reportActions_7', value: {8: fields}});
    // Both updates merge into entry 8, but only the first asks for a notification: hence one call,
    // with the text that the second brings.
    const data = [{...fill({reportActionID: '8', message: [{html: ''}]}), shouldNotify: true}, fill({message: [{html: 'Owes $13.00'}]})];
    // Nothing has been applied yet, so 0 leaves no gap and update 1 is taken in at once.
    push({lastUpdateID: 1, previousUpdateID: 0, updates: [{eventType: MULTI_EVENT_TYPE.LODEX_API_UPDATE, data}]}, 1);
    await vi.waitFor(() =>
        expect(showReportActionNotification).toHaveBeenCalledExactlyOnceWith('7', {reportActionID: '8', message: [{html: 'Owes $13.00'}]}),
    );
});
