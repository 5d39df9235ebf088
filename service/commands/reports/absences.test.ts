// @vitest-environment node
import {expect, it, onTestFinished} from 'vitest';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Change} from '../../store/Change';
import {addAction, comment, createChat} from '../../chats/chats';
import {startService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

const ILSE = 'ilse@harborandpine.studio';
const {HOROLO} = CONST.ACCOUNT_ID;

it('takes one day out of the office off its owner’s list, and nobody else’s', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const {world, accounts} = service.service;
    const change = new Change(world);
    // Only the sending account and the owner of the list are in this chat; the colleague who tries
    // first below is not.
    const reportID = createChat(change, {people: [HOROLO, Number(accounts.find(ILSE))]});
    // Two events, so that the end can tell the removal of one from the loss of the whole list.
    const list = {actionName: CONST.REPORT.ACTIONS.TYPE.HOROLO_OOO_LIST, originalMessage: {events: [{id: 'fair'}, {id: 'dentist'}]}};
    addAction(world, change, reportID, comment(world, HOROLO, '', {reportActionID: '901', ...list}));
    const remove = async (login: string, googleEventID: string) =>
        (await TestClient.signIn(service, login)).send('Horolo_RemoveOOOEvent', {reportActionID: '901', googleEventID});

    // The outsider goes first and names the event that has to survive: had this request worked,
    // the last check would find an empty list.
    expect((await remove('priya@harborandpine.studio', 'dentist')).jsonCode).not.toBe(200);
    expect((await remove(ILSE, 'fair')).jsonCode).toBe(200);
    // Reads the stored record itself, as the code 200 alone does not show which event is gone.
    const entries = world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`);
    expect(fieldsAt(entries, '901', 'originalMessage').events).toEqual([{id: 'dentist'}]);
});
