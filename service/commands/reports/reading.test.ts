// @vitest-environment node
import {afterEach, beforeEach, expect, it} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {startService, type RunningService} from '../../index';
import {fieldsAt} from '../../store/records';
import {TestClient} from '../../TestClient';

/**
 * Checks what people still have to read in a report and who is called to what a submitter writes.
 * Three things are followed: the unread state, from the times of last reading and last message;
 * the notification preference of a participant; and lastMentionedTime, which names the message
 * somebody is called to. The cases take reports through submitting, approving, holding, retracting
 * and changes of approver, and watch these marks stay, move or vanish. `service` and `ilse` are
 * replaced before each case, and the helpers read them when called, so they work only inside one.
 * Within a case the order of commands matters, as later expectations rest on earlier marks.
 */
const [ILSE, AMELIE, PRIYA] = ['ilse@harborandpine.studio', 'amelie@harborandpine.studio', 'priya@harborandpine.studio'] as const;
const ROOM = '4100000000000002';
const [OFFICE_MOVE, MILEAGE, INVOICE] = ['4200000000000002', '4200000000000003', '4200000000000203'];

let service: RunningService;
let ilse: TestClient;

// Ilse is signed in for each case because she runs the workspace commands in many of them. Others
// sign in where they are needed.
beforeEach(async () => {
    service = await startService({quiet: true});
    ilse = await TestClient.signIn(service, ILSE);
});
afterEach(() => service.stop());

/**
 * Compares the times as text, which works while both have the same fixed form. Equal times count
 * as read. Somebody who has never read the report has no time and counts as behind as soon as
 * there is a message, while a report without either time counts as read.
 */
function isUnread(reportID: string, login: string = ILSE) {
    const report = service.world.view(service.service.accounts.find(login) ?? 0, `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`) as Report;
    return (report.lastReadTime ?? '') < (report.lastVisibleActionCreated ?? '');
}

it('keeps what somebody wrote read when their client tells late what it had read before, and lets them mark it as unread', async () => {
    // One minute ago, with a space for the T and without the Z, so that 2026-01-05T10:00:00.000Z
    // becomes 2026-01-05 10:00:00.000. Left as it was, it would compare wrongly as text with times
    // of the other form, since T sorts after a space.
    const lastReadTime = new Date(Date.now() - 60_000).toISOString().replace('T', ' ').replace('Z', '');
    await ilse.send('ReadNewestAction', {reportID: ROOM, lastReadTime: ''});
    await ilse.send('AddComment', {reportID: ROOM, reportActionID: '901', reportComment: 'Back at my desk'});
    // This arrives after the comment but carries an older time, like a request that was held up on
    // its way. It must not move the mark back behind what its sender has written since.
    await ilse.send('ReadNewestAction', {reportID: ROOM, lastReadTime});
    expect(isUnread(ROOM)).toBe(false);
    // The same old time does move the mark back here, because marking as unread is a deliberate
    // step.
    await ilse.send('MarkAsUnread', {reportID: ROOM, lastReadTime});
    expect(isUnread(ROOM)).toBe(true);
    // The time says up to where the client had read. The comment is newer than that, so the room
    // stays unread although the command is about all messages.
    await ilse.send('MarkAllMessagesAsRead', {reportIDList: JSON.stringify([ROOM]), lastReadTime});
    expect(isUnread(ROOM), 'what came after that was not read').toBe(true);
});

it('shows no report as unread to whoever moved an expense there', async () => {
    await ilse.send('RequestMoney', {
        chatReportID: '4100000000000005',
        moneyRequestReportID: MILEAGE,
        transactionID: '901',
        amount: 1200,
        currency: 'USD',
        merchant: 'Kiosk',
        created: '2026-01-05',
    });
    await ilse.send('ChangeTransactionsReport', {transactionList: '901', reportID: OFFICE_MOVE});
    // Makes sure that the expense really moved. Otherwise the next expectation could hold simply
    // because nothing had happened in the report.
    expect(service.world.shared('transactions_901').reportID).toBe(OFFICE_MOVE);
    expect(isUnread(OFFICE_MOVE)).toBe(false);
});

it('tells whoever submitted an expense what others say about it, until they leave its thread', async () => {
    const login = 'lena@harborandpine.studio';
    const [chatReportID, reportID, threadID] = ['4100000000000105', '901', '902'];
    // Reads the preference from the shared report, where participants are kept by account ID. It
    // asks about the submitter unless another address is given.
    const hears = (id: string, email: string = login) =>
        fieldsAt(service.world.report(id), 'participants', `${service.service.accounts.find(email)}`).notificationPreference;
    const lena = await TestClient.signIn(service, login);
    const expense = {amount: 1200, currency: 'USD', merchant: 'Kiosk', created: '2026-01-05'};
    // The report, its first expense and the thread of that expense get their IDs together, so one
    // RequestMoney makes all of them.
    const ids = {chatReportID, moneyRequestReportID: reportID, transactionID: '903', transactionThreadReportID: threadID};
    await lena.send('RequestMoney', {...ids, ...expense});
    expect([reportID, threadID].map((id) => hears(id))).toEqual(['hidden', 'hidden']);
    // A comment by somebody else turns the preference on in the thread and, as this is the
    // report's only expense, in the report too.
    await ilse.send('AddComment', {reportID: threadID, reportActionID: '904', reportComment: 'Who was there?'});
    expect([reportID, threadID].map((id) => hears(id))).toEqual(['always', 'always']);
    // The thread of an only expense is listed as its report
    await lena.send('AddComment', {reportID: threadID, reportActionID: '920', reportComment: 'Lumen Print'});
    // Works in the other direction too: Ilse hears about the report through what Lena wrote in the
    // thread.
    expect(hears(reportID, ILSE)).toBe('always');
    // Leaving is a choice of the person, so the next comment must not turn the preference on
    // again, unlike the first one did.
    await lena.send('LeaveRoom', {reportID: threadID});
    await ilse.send('AddComment', {reportID: threadID, reportActionID: '905', reportComment: 'Never mind'});
    expect(hears(threadID)).toBe('hidden');

    // A reason for holding an expense counts as a comment, and whoever has muted a thread is left alone
    const other = {...ids, moneyRequestReportID: '915'};
    // Two expenses go into the same new report, so neither thread stands for the report. Comments
    // in them therefore leave the preference of 915 itself hidden.
    await lena.send('RequestMoney', {...other, ...expense, transactionID: '906', transactionThreadReportID: '907'});
    await lena.send('RequestMoney', {...other, ...expense, transactionID: '908', transactionThreadReportID: '909'});
    await lena.send('SubmitReport', {reportID: '915'});
    await ilse.send('HoldRequest', {transactionIDList: '906', comment: 'Who was there?'});
    await lena.send('UpdateReportNotificationPreference', {reportID: '909', notificationPreference: 'mute'});
    await ilse.send('AddComment', {reportID: '909', reportActionID: '910', reportComment: 'And here?'});
    expect(['907', '909', '915'].map((id) => hears(id))).toEqual(['always', 'mute', 'hidden']);
    // Each of them is the only one of its report from now on
    await ilse.send('ReadNewestAction', {reportID: chatReportID, lastReadTime: ''});
    // A partial approval splits the report: the held expense 906 goes aside to 916 and 908 stays
    // in 915. Each report now follows its single thread, so 915 is hidden because 909 is muted,
    // and 916 is 'always' because 907 is.
    await ilse.send('ApproveMoneyRequest', {reportID: '915', full: 'false', asideReportID: '916'});
    expect(['915', '916'].map((id) => hears(id))).toEqual(['hidden', 'always']);
    // What stays behind is news to its owner, not to whoever left it there
    expect([isUnread(chatReportID), isUnread(chatReportID, login)]).toEqual([false, true]);
    for (const moneyRequestReportID of ['917', '918']) {
        const onReport = {...ids, ...expense, moneyRequestReportID};
        // The IDs are put together from that of the report. For 917 they are the expenses 9171 and
        // 9172 with the threads 91701 and 91702, and 91703 is the comment.
        for (const end of ['1', '2']) {
            const [transactionID, transactionThreadReportID] = [moneyRequestReportID + end, `${moneyRequestReportID}0${end}`];
            await lena.send('RequestMoney', {...onReport, transactionID, transactionThreadReportID});
        }
        // Only the first of the two threads gets a comment, so it matters below which expense is
        // left in the report.
        await ilse.send('AddComment', {
            reportID: `${moneyRequestReportID}01`,
            reportActionID: `${moneyRequestReportID}03`,
            reportComment: 'Why?',
        });
    }
    // Takes the second expense out of both reports. What remains is the one whose thread has the
    // comment, and the report takes over its preference.
    await lena.send('ChangeTransactionsReport', {transactionList: '9172,9182', reportID});
    expect(['917', '918'].map((id) => hears(id))).toEqual(['always', 'always']);
    // An emptied report has nothing to tell, until the expense is back
    for (const [target, preference] of Object.entries({917: 'hidden', 918: 'always'})) {
        // The first round moves the last expense of 918 to 917, and the emptied report falls
        // silent for the submitter and for Ilse. The second round brings it back, and both hear
        // again.
        await lena.send('ChangeTransactionsReport', {transactionList: '9181', reportID: target});
        expect([hears('918'), hears('918', ILSE)]).toEqual([preference, preference]);
    }

    // Whoever owes the money has to hear too
    const payerEmail = PRIYA;
    // Goes to a person by address and not to a workspace chat. The one who owes the money
    // submitted nothing, but has to hear of comments on the report and in the thread all the same.
    const debt = {payerEmail, moneyRequestReportID: '911', transactionID: '913', transactionThreadReportID: '912'};
    await ilse.send('RequestMoney', {...debt, ...expense});
    await ilse.send('AddComment', {reportID: '912', reportActionID: '914', reportComment: 'For the taxi'});
    expect(['911', '912'].map((id) => hears(id, payerEmail))).toEqual(['always', 'always']);
    await ilse.send('AddComment', {reportID: INVOICE, reportActionID: '921', reportComment: 'By Friday, please'});
    expect(hears(INVOICE, 'mira@lumenprint.example')).toBe('always');
});

/**
 * The time of a message in the shared record, for comparing with a call: somebody is called to
 * exactly this message when both times are equal.
 */
const createdOf = (reportID: string, reportActionID: string) =>
    fieldsAt(service.world.shared(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`), reportActionID).created;
/**
 * Reads the mark from the person's own record of the report, since a call concerns one person and
 * others have marks of their own.
 */
const calledAt = (name: string, reportID: string) =>
    fieldsAt(service.record(`${name}@harborandpine.studio`, `${LODEXKEYS.DARUZUZION.REPORT}${reportID}`)).lastMentionedTime;

it("calls whoever has a report, or gets the next one, to its submitter's words alone", async () => {
    const [chat, report] = ['4100000000000102', '4200000000000100'];
    const clients = new Map([['ilse', ilse]]);
    for (const name of ['jonas', 'tomas']) {
        clients.set(name, await TestClient.signIn(service, `${name}@harborandpine.studio`));
    }
    let reportActionID = 900;
    // Sends one message and returns who is called to just that one. Marks of earlier messages have
    // another time and drop out, so an empty list means that this message called none of the
    // three.
    const write = async (author: string, reportID: string) => {
        await clients.get(author)?.send('AddComment', {reportID, reportActionID: ++reportActionID, reportComment: 'Please wait'});
        return [...clients.keys()].filter((name) => calledAt(name, reportID) === createdOf(reportID, `${reportActionID}`));
    };
    // The submitter's words call the approver in the chat and in the report. Ilse's words in the
    // same chat call nobody, since she is not the one who submits there.
    expect([await write('jonas', chat), await write('jonas', report), await write('ilse', chat)]).toEqual([['tomas'], ['tomas'], []]);
    // Passes the report on to Ilse, so the next words in it call her and no longer Tomas.
    await clients.get('tomas')?.send('ApproveMoneyRequest', {reportID: report, full: 'true'});
    // Muting the chat keeps Tomas from being called there, and the call doesn't go to somebody
    // else in his place.
    await clients.get('tomas')?.send('UpdateReportNotificationPreference', {reportID: chat, notificationPreference: 'mute'});
    expect([await write('jonas', chat), await write('jonas', report)]).toEqual([[], ['ilse']]);
});

it('keeps a question for whoever moves a report on without a look into it, and calls the next approver to it', async () => {
    const [reportID, threadID, policyID] = ['4200000000000101', '4200000000000101015', '7A10C0FFEE0D1E01'];
    const chat = '4100000000000101';
    const [amelie, priya] = [await TestClient.signIn(service, AMELIE), await TestClient.signIn(service, PRIYA)];
    // Whoever has written in a report hears what is said there, and is asked all the same
    await priya.send('AddComment', {reportID, reportActionID: '900', reportComment: 'Is this all?'});
    // Leaves two questions in different places, one in the report and one in the thread of an
    // expense, so that reading one doesn't cover the other.
    await amelie.send('AddComment', {reportID, reportActionID: '901', reportComment: 'Please wait'});
    await amelie.send('AddComment', {reportID: threadID, reportActionID: '902', reportComment: 'With this one too'});
    // Reads the thread only. The approval that follows must not count as having read the report.
    await priya.send('ReadNewestAction', {reportID: threadID, lastReadTime: ''});
    await priya.send('ApproveMoneyRequest', {reportID, full: 'true'});
    expect(isUnread(reportID, PRIYA)).toBe(true);
    // The next approver is called to the question in the report, with the time at which it was
    // asked, and gets no second call to the thread.
    expect([calledAt('ngozi', reportID), calledAt('ngozi', threadID)]).toEqual([createdOf(reportID, '901'), undefined]);
    await amelie.send('AddComment', {reportID: chat, reportActionID: '905', reportComment: 'Are parking fees reimbursed?'});
    // Removes both approvers at once. What waited for them in the report and in the chat has to
    // reach Ilse, again with the times of the original questions.
    await ilse.send('DeleteMembersFromWorkspace', {policyID, emailList: `${PRIYA},ngozi@harborandpine.studio`});
    expect([calledAt('ilse', reportID), calledAt('ilse', chat)]).toEqual([createdOf(reportID, '901'), createdOf(chat, '905')]);
    // Amelie does not open the report after this reply. Retracting it and adding an expense are
    // her own doings there, and neither may mark the reply as read.
    await ilse.send('AddComment', {reportID, reportActionID: '903', reportComment: 'For how long?'});
    await amelie.send('RetractReport', {reportID});
    const expense = {transactionID: '904', amount: 1200, currency: 'USD', merchant: 'Kiosk', created: '2026-01-05'};
    await amelie.send('RequestMoney', {chatReportID: chat, moneyRequestReportID: reportID, ...expense});
    expect(isUnread(reportID, AMELIE)).toBe(true);
});

it('leaves a question with an approver who pays the report too, and calls no other admin to it', async () => {
    const [reportID, policyID] = ['4200000000000100', '7A10C0FFEE0D1E01'];
    const [jonas, tomas] = await Promise.all(['jonas', 'tomas'].map((name) => TestClient.signIn(service, `${name}@harborandpine.studio`)));
    const employees = JSON.stringify([{email: 'tomas@harborandpine.studio', forwardsTo: ''}]);
    // These two settings have to be in place before the report is approved, since the approval
    // decides who has to deal with it next.
    await ilse.send('UpdateWorkspaceApproval', {policyID, employees});
    await ilse.send('SetWorkspaceReimbursement', {policyID, reimbursementChoice: 'reimburseManual'});
    await jonas?.send('AddComment', {reportID, reportActionID: '901', reportComment: 'The receipt follows'});
    await tomas?.send('ApproveMoneyRequest', {reportID, full: 'true'});
    // The question stays with Tomas, who still has the report to pay. Ilse is an admin too, but
    // that alone is no reason to call her.
    expect([calledAt('tomas', reportID), calledAt('ilse', reportID)]).toEqual([createdOf(reportID, '901'), undefined]);
});

it('passes on what somebody was asked in the chat of a member whose reports go to another approver', async () => {
    const [chat, policyID] = ['4100000000000101', '7A10C0FFEE0D1E01'];
    const amelie = await TestClient.signIn(service, AMELIE);
    await amelie.send('AddComment', {reportID: chat, reportActionID: '901', reportComment: 'Are parking fees reimbursed?'});
    const employees = JSON.stringify([{email: AMELIE, submitsTo: 'tomas@harborandpine.studio'}]);
    await ilse.send('UpdateWorkspaceApproval', {policyID, employees});
    // Changing the approver is not enough to move the call. A report of this member still waits
    // with Priya, so she keeps the question for now.
    expect([calledAt('priya', chat), calledAt('tomas', chat)]).toEqual([createdOf(chat, '901'), undefined]);
    // Nothing there waits for the former approver any more
    await amelie.send('RetractReport', {reportID: '4200000000000101'});
    expect(calledAt('tomas', chat)).toBe(createdOf(chat, '901'));
});

it('calls to the words in a draft once it is handed in, and takes a call back with the words that called, for that of earlier ones', async () => {
    const [reportID, threadID, transactionIDList] = ['4200000000000100', '4200000000000100015', '420000000000010001'];
    const jonas = await TestClient.signIn(service, 'jonas@harborandpine.studio');
    // Turns the report into a draft again, so that what is written next is not yet meant for the
    // approver.
    await jonas.send('RetractReport', {reportID});
    await jonas.send('AddComment', {reportID: threadID, reportActionID: '900', reportComment: 'Look up the amount'});
    // Collects the approver's mark after each step. The note in the draft has called nobody so
    // far, which gives undefined first.
    const marks = [calledAt('tomas', threadID)];
    await jonas.send('SubmitReport', {reportID});
    marks.push(calledAt('tomas', threadID));
    await jonas.send('AddComment', {reportID: threadID, reportActionID: '901', reportComment: 'Please wait'});
    // Holding an expense writes two entries, the hold itself and the reason for it. The reason is
    // 903, and like a comment it calls the approver.
    const entries = {reportActionIDList: '902', commentReportActionIDList: '903'};
    await jonas.send('HoldRequest', {...entries, transactionIDList, comment: 'I may have the wrong amount'});
    marks.push(calledAt('tomas', threadID));
    // Deletes the newest words first, so the mark steps back one message at a time: from 903 to
    // 901, then from 901 to 900, the note from the draft.
    for (const reportActionID of ['903', '901']) {
        await jonas.send('DeleteComment', {reportActionID});
        marks.push(calledAt('tomas', threadID));
    }
    const [draft, waiting, hold] = ['900', '901', '903'].map((id) => createdOf(threadID, id));
    expect(marks).toEqual([undefined, draft, hold, waiting, draft]);
});

it('calls one approver to the report where a draft has notes in several places, and nobody to the reason of a hold that has ended', async () => {
    const [reportID, threadID, transactionID] = ['4200000000000101', '4200000000000101015', '420000000000010101'];
    const [amelie, priya] = [await TestClient.signIn(service, AMELIE), await TestClient.signIn(service, PRIYA)];
    // Gives a pair for each of three possible approvers, the mark on the report and the mark on
    // the thread. Flattened, that makes six values, with Priya's mark on the report at the front.
    const calls = () => ['priya', 'ngozi', 'ilse'].map((name) => [reportID, threadID].map((place) => calledAt(name, place)));
    await amelie.send('RetractReport', {reportID});
    await amelie.send('HoldRequest', {transactionIDList: transactionID, comment: 'The receipt follows'});
    // Ends the hold before the report is handed in. Its reason is then out of date, and the
    // submission must not call anybody to it.
    await amelie.send('UnHoldRequest', {transactionID, reportActionID: '900'});
    await amelie.send('SubmitReport', {reportID});
    expect(calls().flat().filter(Boolean)).toEqual([]);
    await amelie.send('RetractReport', {reportID});
    // Notes are left in two places of one draft. Handing it in should lead to one call, to the
    // report, and not to one for each place.
    await amelie.send('AddComment', {reportID: threadID, reportActionID: '901', reportComment: 'Lunch with Lumen Print'});
    await amelie.send('AddComment', {reportID, reportActionID: '902', reportComment: 'All of December'});
    await amelie.send('SubmitReport', {reportID});
    await priya.send('ApproveMoneyRequest', {reportID, full: 'true'});
    // Confirms that the report did go on to Ngozi. Her empty marks below are then not just the
    // result of an approval that failed.
    expect(service.world.report(reportID)?.managerID).toBe(service.service.accounts.find('ngozi@harborandpine.studio'));
    // One mark is expected and five are undefined, which is what Array.from gives for a bare
    // length.
    expect(calls().flat()).toEqual([createdOf(reportID, '902'), ...Array.from({length: 5})]);
});

it('lets the owner of a workspace hear what is said about its invoices where no admin does', async () => {
    const mira = await TestClient.signIn(service, 'mira@lumenprint.example');
    const accountID = service.service.accounts.find(ILSE) ?? 0;
    // Opens a thread below an entry of the invoice chat, as the third place to write in next to
    // the chat and the invoice itself.
    await mira.send('OpenReport', {reportID: '900', parentReportActionID: '4100000000000007001', emailList: ''});
    for (const [reportActionID, reportID] of Object.entries({901: '4100000000000007', 902: '4200000000000202', 903: '900'})) {
        // Hides the report for Ilse right before the message, so 'always' can only come from what
        // the customer writes.
        await ilse.send('UpdateReportNotificationPreference', {reportID, notificationPreference: 'hidden'});
        await mira.send('AddComment', {reportID, reportActionID, reportComment: 'Is this the right amount?'});
        expect(fieldsAt(service.world.report(reportID), 'participants', `${accountID}`).notificationPreference).toBe('always');
    }
});

it('brings nobody into the chat of a member by what that member asks there, and calls the owner where no approver reads it', async () => {
    const [chat, paid, policyID] = ['4100000000000101', '4200000000000111', '7A10C0FFEE0D1E01'];
    const lena = 'lena@harborandpine.studio';
    // Makes Lena the approver of this member although she is not in the member's chat. Being the
    // approver alone must not open the chat to her.
    await ilse.send('UpdateWorkspaceApproval', {policyID, employees: JSON.stringify([{email: AMELIE, submitsTo: lena}])});
    await ilse.send('DeleteMembersFromWorkspace', {policyID, emailList: 'ngozi@harborandpine.studio'});
    const client = await TestClient.signIn(service, AMELIE);
    for (const [reportActionID, reportID] of Object.entries({901: chat, 902: paid})) {
        await client.send('AddComment', {reportID, reportActionID, reportComment: 'Are parking fees reimbursed?'});
        // With no approver reading along, the owner is called, in the chat as well as in the
        // report.
        expect(calledAt('ilse', reportID)).toBe(createdOf(reportID, reportActionID));
    }
    // Asks about the view of the whole chat and not about a mark, since merely calling Lena would
    // already have brought her in.
    expect(service.world.canSee(service.service.accounts.find(lena) ?? 0, `report_${chat}`)).toBe(false);
});
