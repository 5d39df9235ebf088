// @vitest-environment node
import {expect, onTestFinished, test} from 'vitest';
import {startService} from '../../index';
import {messageOf, sortedActions} from '../../chats/chats';
import {valetorChatOf} from '../../chats/newcomers';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

const ROOM = '4100000000000002';
const OMAR = 'omar@harborandpine.studio';

test('a drawing without a size of its own gets the one that browsers draw it in', async () => {
    const service = await startService({quiet: true});
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    // Only the last two state a usable size. A width of 100% counts as none, so the first two are
    // fitted into 300 by 150: the scale is min(300 / 10, 150 / 20) = 7.5, which gives 75 by 150. A
    // width of 40 alone gets its height from the viewBox, 40 * 20 / 10 = 80.
    const sizes = ['viewBox="0 0 10 20"', 'viewBox="0 0 10 20" width="100%"', 'viewBox="0 0 10 20" width="40"', 'width="8" height="9"'];
    for (const [index, attributes] of sizes.entries()) {
        const file = new File([`<svg xmlns="http://www.w3.org/2000/svg" ${attributes}></svg>`], 'a.svg', {type: 'image/svg+xml'});
        // Each upload needs an unused action ID, here 901 to 904, and the same sum finds the entry
        // again below.
        await ilse.send('AddAttachment', {reportID: ROOM, reportActionID: String(901 + index), file});
    }
    const shown = sizes.map((_size, index) => {
        const action = fieldsAt(service.world.shared(`reportActions_${ROOM}`), String(901 + index));
        return [...String(messageOf(action).html).matchAll(/data-tallivo-(?:width|height)="(\d+)"/g)].map(([, size]) => Number(size));
    });
    // Stopped before the comparison, so that a mismatch does not leave the service running.
    await service.stop();
    expect(shown).toEqual([
        [75, 150],
        [75, 150],
        [40, 80],
        [8, 9],
    ]);
});

test('a picture of a kind that browsers do not draw is attached without a look into it', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const file = new File(['icns\0\0\0\x10ICON\0\0\0\x08'], 'a.icns', {type: 'image/icns'});
    await ilse.send('AddAttachment', {reportID: ROOM, reportActionID: '901', file});
    const {html} = messageOf(fieldsAt(service.world.shared(`reportActions_${ROOM}`), '901'));
    // The type still begins with image/, so the file becomes an img and not a link. Its kind is
    // switched off in the size reader, which then throws, and the attributes for width and height
    // are left out.
    expect(html).toMatch(/^<img (?!.*data-tallivo-width).*a\.icns/);
});

test('the gravest flag hides words that a click still shows, and a reply or task that two delete is taken off the count once', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const signIn = (name: string) => TestClient.signIn(service, `${name}@harborandpine.studio`);
    const [ilse, priya] = [await signIn('ilse'), await signIn('priya')];
    const read = (reportActionID: string) => fieldsAt(service.world.shared(`reportActions_${ROOM}`), reportActionID);
    await priya.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Hello'});
    // The order matters: each flag is weighed against the decision that already stands, and the
    // graver one is kept. Bullying comes after assault to show that a later, milder flag takes
    // nothing back.
    for (const severity of ['spam', 'inconsiderate', 'assault', 'bullying']) {
        await ilse.send('FlagComment', {reportActionID: '901', severity});
    }
    expect(messageOf(read('901'))).toMatchObject({html: 'Hello', moderationDecision: {decision: 'pendingHide'}});
    const chatWithValetor = valetorChatOf(service.world, service.service.accounts.find('priya@harborandpine.studio') ?? 0) ?? '';
    const warnings = sortedActions(service.world, chatWithValetor).map(
        (entry) => /flagged as \w+/.exec(String(messageOf(entry).text))?.[0],
    );
    // Newest first. Four flags lead to two warnings, because the author is told only when the
    // decision changes: spam sets the first one, inconsiderate leaves it, assault raises it, and
    // bullying leaves it again.
    expect(warnings.filter(Boolean), 'what its author hears').toEqual(['flagged as assault', 'flagged as spam']);

    await priya.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: 'priya@harborandpine.studio'});
    for (const reportActionID of ['903', '904', '905']) {
        await priya.send('AddComment', {reportID: '902', reportActionID, reportComment: 'Hello'});
    }
    await ilse.send('OpenReport', {reportID: '902'});
    // The second deletion finds the words already gone and returns early. It still succeeds, but
    // must not lower the count again: three replies less one is 2.
    const deleted = [await priya.send('DeleteComment', {reportActionID: '903'}), await ilse.send('DeleteComment', {reportActionID: '903'})];
    expect(deleted.map(({jsonCode}) => jsonCode)).toEqual([200, 200]);
    expect(read('901').childVisibleActionCount).toBe(2);
    await ilse.send('CreateTask', {taskReportID: '906', parentReportID: '902', parentReportActionID: '907', htmlTitle: 'Sweep'});
    await ilse.send('CancelTask', {taskReportID: '906'});
    // Cancelled twice on purpose: the task's entry may leave the count only once, or the 2 replies
    // would become 1.
    await ilse.send('CancelTask', {taskReportID: '906'});
    expect(read('901').childVisibleActionCount, 'after a task there was deleted').toBe(2);
    await ilse.send('AddComment', {reportID: '906', reportActionID: '908', reportComment: 'Done already'});
    // An answer inside the deleted task raises the count by two, from 2 to 4, and deleting that
    // answer takes both off again.
    expect(read('901').childVisibleActionCount, 'with that task back as the place of an answer').toBe(4);
    await ilse.send('DeleteComment', {reportActionID: '908'});
    expect(read('901').childVisibleActionCount, 'without either').toBe(2);
});

test('a chat whose only message is deleted keeps a time, without which the inbox could not order it among others', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    await ilse.send('OpenReport', {reportID: '901', emailList: 'priya@harborandpine.studio,jonas@harborandpine.studio', chatType: 'group'});
    const read = () => service.world.report('901')?.lastVisibleActionCreated;
    const opened = read();
    await ilse.send('AddComment', {reportID: '901', reportActionID: '902', reportComment: 'Hello'});
    await ilse.send('DeleteComment', {reportActionID: '902'});
    // Without this check the comparison below would also pass if the chat had no time at all,
    // before or after.
    expect(opened).toBeTruthy();
    expect(read()).toBe(opened);
});

test('whoever is asked for money in a chat that begins with it hears of that as in an older one', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const [ilse] = [await TestClient.signIn(service, 'ilse@harborandpine.studio'), await TestClient.signIn(service, OMAR)];
    const heard: unknown[] = [];
    // Listens from before the request, since the entry is looked for among the updates that the
    // request itself sends out.
    service.world.onUpdate((accountID, {data}) => {
        // Only merged entries are news: what comes as a whole may be old
        const entries = data.filter(({key, lodexMethod}) => lodexMethod === 'merge' && key === 'reportActions_902');
        // The keys of a merged value are action IDs, so what is gathered can be compared with the
        // ID of the report preview.
        heard.push(...entries.flatMap(({value}) => (accountID === 5112 ? Object.keys(fieldsAt(value)) : [])));
    });
    const expense = {transactionID: '901', amount: 500, currency: 'USD', payerEmail: OMAR};
    // Chat 902 does not exist until this request, which names the ID for the chat as well as the
    // one for the preview in it.
    await ilse.send('RequestMoney', {...expense, chatReportID: '902', reportPreviewReportActionID: '903'});
    expect(heard).toContain('903');
});

test('begins no thread on an entry that has gone meanwhile', async () => {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    const [reportID, reportActionID] = ['4200000000000200', '4200000000000200011'];
    // The entry must have no thread when the expense is deleted, so the link to one is cleared
    // first. What is tested is an entry that is gone altogether.
    service.world.change((change) => change.merge(`reportActions_${reportID}`, {[reportActionID]: {childReportID: null}}));
    await ilse.send('DeleteMoneyRequest', {transactionID: '420000000000020001', reportActionID});
    expect(await ilse.send('OpenReport', {reportID: '901', parentReportActionID: reportActionID, emailList: ''})).toMatchObject({
        jsonCode: 404,
    });
    // A refused thread must also write nothing to its parent: merging even one field there would
    // bring back a piece of the deleted entry.
    expect(service.world.shared(`reportActions_${reportID}`)[reportActionID]).toBeUndefined();
});
