// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import {openApp, reconnectApp} from '@src/libs/actions/platform/App';
import {getAmount, getTransaction} from '@src/libs/expenses/TransactionUtils';
import {createOptionList, filterAndOrderOptions, getSearchOptions} from '@src/libs/reports/OptionListUtils';
import {
    getAllReportActions,
    getAllReports,
    getReport,
    getReportName,
    requiresAttentionFromCurrentUser,
} from '@src/libs/reports/ReportUtils';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {RunningService} from '../../../../service';
import {TestClient} from '../../../../service/TestClient';
import {startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import {addActions, leaveRoom, searchInServer} from './ReportChatActions';
import {editTaskAssignee} from './Task';

/** Jonas and Priya have a group without the user. */
const GROUP = '901';
/**
 * The app under test is signed in as Lena. The others act through TestClient, which sends commands
 * straight to the service, so their changes are not made by the app's own actions.
 */
const LENA = {login: 'lena@harborandpine.studio', accountID: 5108};
const [JONAS, PRIYA] = ['jonas@harborandpine.studio', 'priya@harborandpine.studio'];

let service: RunningService;
let jonas: TestClient;
// The service has to run before Jonas can sign in to it. His group is opened with Priya alone, so
// Lena starts without access to it, which the guest tests depend on.
beforeAll(async () => {
    service = await startSignedInClient('lena');
    jonas = await TestClient.signIn(service, JONAS);
    await jonas.send('OpenReport', {reportID: GROUP, emailList: PRIYA, chatType: 'group'});
});
afterAll(() => service.stop());

/**
 * Asks for what happened after the last update this client applied, then waits. Tests call it
 * between what others send and what they read from Lena's store; several requests can be fetched
 * by one call.
 */
const hearNews = async () => {
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
};

test('a guest in a thread hears of changes to the message above it, and of no other', async () => {
    // A function, so that the name is worked out anew from the store after each change.
    const nameOfThread = () => getReportName(getReport('904'));
    await jonas.send('AddComment', {reportID: GROUP, reportActionID: '902', reportComment: 'Secret'});
    await jonas.send('AddComment', {reportID: GROUP, reportActionID: '903', reportComment: 'Our plan'});
    // The thread 904 hangs on message 903, and Lena is invited to the thread only. Message 902 is
    // there to show that the rest of the group stays hidden from her.
    await jonas.send('OpenReport', {reportID: '904', parentReportActionID: '903', emailList: JONAS});
    await jonas.send('InviteToRoom', {reportID: '904', inviteeEmails: LENA.login});
    await hearNews();
    expect(nameOfThread()).toBe('Our plan');
    await jonas.send('UpdateComment', {reportActionID: '903', reportComment: 'Our idea'});
    await hearNews();
    expect(nameOfThread()).toBe('Our idea');
    await jonas.send('DeleteComment', {reportActionID: '903'});
    await hearNews();
    // The name came from the message, so neither 'Our plan' nor 'Our idea' may remain once that
    // message is deleted.
    expect(nameOfThread()).not.toContain('Our');
    // Of the group's actions Lena's store holds 903 alone, even after an edit and a deletion; 902
    // with 'Secret' has not reached it.
    expect(Object.keys(getAllReportActions(GROUP))).toEqual(['903']);
});

test('a guest in the talk about an expense knows its amount and faults, also once these are changed, moved or loaded anew', async () => {
    const zofia = await TestClient.signIn(service, 'zofia@harborandpine.studio');
    const [policyID, chatReportID] = ['7A10C0FFEE0D1E01', '4100000000000001'];
    const expense = {transactionID: '911', amount: 700, currency: 'USD', chatReportID};
    // The expense 911 lies in report 912 and has the thread 913. Lena is invited to 913 only, so
    // what she knows of the amount has to come with the thread.
    await zofia.send('RequestMoney', {...expense, moneyRequestReportID: '912', transactionThreadReportID: '913'});
    await zofia.send('InviteToRoom', {reportID: '913', inviteeEmails: LENA.login});
    await hearNews();
    const readAmount = () => getAmount(getTransaction('911'));
    expect(readAmount()).toBe(700);
    await zofia.send('UpdateMoneyRequestAmountAndCurrency', {...expense, amount: 900});
    await hearNews();
    expect(readAmount()).toBe(900);
    // Gives undefined both when there is no entry for the expense and when its list is empty, so
    // either counts as no fault.
    const readFault = () => Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}911`)?.[0]?.name;
    expect(readFault()).toBe('missingCategory');
    // The spread still carries the old amount of 700. The last check, which expects 900, also
    // shows that setting a category does not put the amount back.
    await zofia.send('UpdateMoneyRequestCategory', {...expense, category: 'Advertising'});
    await hearNews();
    expect(readFault()).toBeUndefined();
    await zofia.send('CreateAppReport', {policyID, chatReportID, moneyRequestReportID: '914'});
    // Moves the expense from 912 to the new report 914, which has to exist first. Lena was not
    // invited to 914 either, yet must learn of the move.
    await zofia.send('ChangeTransactionsReport', {reportID: '914', transactionList: '911'});
    await hearNews();
    expect(getTransaction('911')?.reportID).toBe('914');
    // Loads the app's data anew instead of fetching changes, so the amount must also be part of a
    // full load.
    await openApp();
    await untilAnswered();
    expect(readAmount()).toBe(900);
});

test('a task from a chat that its assignee does not see waits for them, until it is given to somebody else', async () => {
    const waits = () => requiresAttentionFromCurrentUser(getReport('905'));
    const task = {taskReportID: '905', parentReportID: GROUP, parentReportActionID: '906', htmlTitle: 'Water the plants'};
    await jonas.send('CreateTask', {...task, assignee: LENA.login});
    await hearNews();
    // The task waits for Lena although the group it belongs to is not in her store.
    expect([waits(), getReport(GROUP)]).toEqual([true, undefined]);
    await jonas.send('InviteToGroupChat', {reportID: GROUP, inviteeEmails: LENA.login});
    await hearNews();
    // Once she is in the group, the task loses its hasParentAccess mark and the group itself shows
    // that a task is open.
    expect([getReport('905')?.hasParentAccess, getReport(GROUP)?.hasOutstandingChildTask]).toEqual([undefined, true]);
    // A second task in the same group, cancelled before Lena is removed. The three changes reach
    // her in one fetch, so the client must cope with their combined result.
    await jonas.send('CreateTask', {...task, taskReportID: '930', parentReportActionID: '931', assignee: LENA.login});
    await jonas.send('CancelTask', {taskReportID: '930'});
    await jonas.send('RemoveFromGroupChat', {reportID: GROUP, accountIDList: LENA.accountID});
    await hearNews();
    expect([waits(), getReport(GROUP)]).toEqual([true, undefined]);
    // Both tasks lose their visible parent, but only the open one, 905, still asks for attention;
    // the cancelled 930 must not.
    expect([getReport('930')?.hasParentAccess, requiresAttentionFromCurrentUser(getReport('930'))]).toEqual([false, false]);
    // Given to Priya, the task has no more reason to be with Lena, who is outside the group, so it
    // leaves her store.
    editTaskAssignee(getReport('905') ?? {reportID: '905'}, PRIYA, 5107);
    await untilAnswered();
    expect(getReport('905')).toBeUndefined();
});

test('a room that is open to the assignee of a task there waits for them, though they were not in it, or away', async () => {
    const policyID = '7A10C0FFEE0D1E01';
    // Looks at the room 907 and not at the task 908: it is the room that must ask for attention.
    const waits = () => requiresAttentionFromCurrentUser(getReport('907'));
    await jonas.send('AddWorkspaceRoom', {reportID: '907', policyID, reportName: '#garden'});
    await jonas.send('CreateTask', {taskReportID: '908', parentReportID: '907', parentReportActionID: '909', assignee: LENA.login});
    await hearNews();
    expect(waits()).toBe(true);
    const ilse = await TestClient.signIn(service, 'ilse@harborandpine.studio');
    // Leaving the workspace takes the room out of Lena's store. After she is added again the room
    // must wait for her once more, though no new task was made in between.
    await ilse.send('DeleteMembersFromWorkspace', {policyID, emailList: LENA.login});
    await hearNews();
    expect(getReport('907')).toBeUndefined();
    await ilse.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: LENA.login}])});
    await hearNews();
    expect(waits()).toBe(true);
});

test('a room that was only found by its name is offered to nobody who does not search for it, and takes what they send there', async () => {
    await jonas.send('AddWorkspaceRoom', {reportID: '910', policyID: '7A10C0FFEE0D1E01', reportName: '#cellar'});
    searchInServer('cellar');
    await untilAnswered();
    // Built after the answer, so that the found room is among the reports. Both searches use this
    // one list, so only the search text decides: '' leaves 910 out and 'cellar' brings it up.
    const options = getSearchOptions({options: createOptionList(undefined, getAllReports())});
    const isOffered = (text: string) => filterAndOrderOptions(options, text).recentReports.some(({reportID}) => reportID === '910');
    expect([isOffered(''), isOffered('cellar')]).toEqual([false, true]);
    await addActions('910', '910', CONST.DEFAULT_TIME_ZONE, 'The light is broken');
    await untilAnswered();
    // Read from the service's own data, since the client's store could show the message before it
    // was accepted.
    expect(service.world.report('910')?.lastMessageText).toBe('The light is broken');
});

test("nothing is left of a colleague's chat with the workspace that a guest leaves", async () => {
    const chatID = '4100000000000001';
    const participants = {[LENA.accountID]: {notificationPreference: 'always'}};
    // Puts Lena into the chat directly in the service's data, without a command from anybody; she
    // then learns of it through the usual fetch.
    service.world.change((change) => change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${chatID}`, {participants}));
    await hearNews();
    expect(getReport(chatID)).toBeDefined();
    leaveRoom(chatID, true);
    await untilAnswered();
    // Checks both sides: the service no longer lets her see the chat, and the client has dropped
    // its copy.
    expect([service.world.canSee(LENA.accountID, `report_${chatID}`), getReport(chatID)]).toEqual([false, undefined]);
});
