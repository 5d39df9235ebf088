// @vitest-environment node
import {afterAll, assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {PubSub} from '@commonkit/PubSub';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Navigation from '@src/libs/Navigation/Navigation';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {fetchPendingUpdates} from '@src/libs/server/ServerUpdates';
import {
    generateReportID,
    getAllReportActions,
    getDetailsOfAccount,
    getParticipantAccountIDs,
    getReport,
    getReportMetadata,
    isUnread,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {RunningService} from '../../../../../service';
import {TestClient} from '../../../../../service/TestClient';
import {ILSE, startSignedInClient, untilShown} from '../../../../../tests/signedInClient';
import {
    addActions,
    addPolicyReport,
    deleteReportComment,
    getOlderActions,
    markAllMessagesAsRead,
    markCommentAsUnread,
    navigateToAndOpenChildReport,
    navigateToAndOpenReport,
    openReport,
    readNewestAction,
    removeFailedChat,
    saveReportDraftComment,
    setReportActionEditDraft,
    SWITCH_TO_PREEXISTING_REPORT_EVENT,
    toggleReportPinned,
    toggleSubscribeToChildReport,
    updatePolicyRoomName,
} from '.';

const PRIYA = {login: 'priya@harborandpine.studio', accountID: 5107, chat: '4100000000000006'};
const ROOM = '4100000000000002';
const OWN_CHAT = '4100000000000008';

let service: RunningService;
const navigate = vi.spyOn(Navigation, 'navigate').mockReturnValue();
/**
 * Takes the ID out of the latest navigation: `r/904` gives `904`, and a route of another kind or
 * no navigation gives an empty string. Read it right after the call in question, since the next
 * navigation replaces it.
 */
const shownReportID = () => /^r\/(\d+)/.exec(String(navigate.mock.lastCall?.[0]))?.[1] ?? '';
/**
 * The commands in the order in which the service received them. Log requests are dropped, as they
 * would upset the exact lists that the cases compare.
 */
const sent = () => service.journal.entries.map(({command}) => command).filter((command) => command !== 'Log');

// One service and one signed-in client serve all cases, so the records that a case changes are
// still changed in the next one. Mind the order when adding or moving a case.
beforeAll(async () => {
    service = await startSignedInClient();
});
afterAll(() => service.stop());
// The order matters: going online lets the requests that the previous case left behind be sent,
// and only when the queue is idle can the journal be cleared without their turning up in the next
// case.
beforeEach(async () => {
    await setIsOffline(false);
    await waitForIdle();
    service.journal.clear();
});

test('a chat that exists is shown, and not made again', () => {
    navigateToAndOpenReport([PRIYA.login], false);
    expect(shownReportID()).toBe(PRIYA.chat);
    navigateToAndOpenReport([ILSE.login], false);
    expect(getReport(shownReportID())?.chatType).toBe('selfDM');
    expect(sent()).toEqual([]);
});

test('a chat with somebody new gets its real people', async () => {
    navigateToAndOpenReport(['new.face@example.com'], false);
    const reportID = shownReportID();
    await untilShown();
    // Found by exclusion, because the client has given the new person an account ID of its own
    // that the test cannot know beforehand.
    const madeUp = getParticipantAccountIDs(getReport(reportID)).find((accountID) => accountID !== ILSE.accountID);
    expect(getDetailsOfAccount(madeUp)?.login).toBe('new.face@example.com');
    expect(getReport(reportID)?.pendingFields?.createChat).toBe('add');
    await waitForIdle();
    expect(getReport(reportID)?.pendingFields?.createChat).toBeUndefined();
    expect(getReportMetadata(reportID)).toMatchObject({isOptimisticReport: false, isLoadingInitialReportActions: false});
    // Account IDs may have changed with the reply, so the people are compared by login. A leftover
    // participant without details would put `undefined` into the set and fail the comparison.
    const people = getParticipantAccountIDs(getReport(reportID)).map((accountID) => getDetailsOfAccount(accountID)?.login);
    expect(new Set(people)).toEqual(new Set([ILSE.login, 'new.face@example.com']));
});

test('a chat that could not be created keeps its page, which says so, and leaves the words that were said there', async () => {
    // Only the first request is refused. The page is opened again while that refusal may still be
    // on its way, and once more after it; neither may clear the creation error or add a second one
    // beside it.
    service.faults.fail({jsonCode: 400}, {command: 'OpenReport', times: 1});
    navigateToAndOpenReport(['no.one@example.com'], false);
    const reportID = shownReportID();
    await untilShown();
    openReport(reportID);
    await waitForIdle();
    openReport(reportID);
    await waitForIdle();
    expect(Object.keys(getReport(reportID)?.errorFields ?? {})).toEqual(['createChat']);

    await addActions(reportID, reportID, CONST.DEFAULT_TIME_ZONE, 'Anybody there?');
    await waitForIdle();
    // The text of the message that never got through has to turn up as the draft of the user's own
    // chat. That write is not awaited by the caller, hence the polling.
    removeFailedChat(reportID);
    await vi.waitFor(() => expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${OWN_CHAT}`)).toBe('Anybody there?'));
    expect(getReport(reportID)).toBeUndefined();
});

test('a room that could not be created leaves its name and description for the next try', async () => {
    vi.spyOn(Navigation, 'dismissModalWithReport').mockReturnValue();
    // Two failures, one for each of the rooms below.
    service.faults.fail({jsonCode: 400}, {command: 'AddWorkspaceRoom', times: 2});
    const {policyID = ''} = getReport(ROOM) ?? {};
    const room = {type: 'chat', chatType: 'policyRoom', policyID, description: 'By <em>boat</em>'} as const;
    addPolicyReport({...room, reportID: '904', reportName: '#pier'});
    addPolicyReport({...room, reportID: '905', reportName: '#quay'});
    await waitForIdle();
    // What the form holds by then stays there
    for (const reportID of ['904', '905']) {
        removeFailedChat(reportID);
        await untilShown();
        // The description was given as HTML and returns as Markdown, so `<em>boat</em>` reads
        // `_boat_`. The second pass removes `#quay` and still expects `#pier`, which shows that
        // the first failed room filled the form and the second left it alone.
        expect(Lodex.getCached(LODEXKEYS.FORMS.NEW_ROOM_FORM_DRAFT)).toMatchObject({roomName: '#pier', reportDescription: 'By _boat_'});
    }
});

test('whoever picks the name of a room that they cannot see hears that it is taken, and nothing else', async () => {
    const {policyID = ''} = getReport(ROOM) ?? {};
    const jonas = await TestClient.signIn(service, 'jonas@harborandpine.studio');
    // Sent past the client under test, which therefore has no record of this private room and can
    // learn of the clash only from the service.
    await jonas.send('AddWorkspaceRoom', {reportID: '906', policyID, reportName: '#secret', visibility: 'private'});
    addPolicyReport({type: 'chat', chatType: 'policyRoom', policyID, reportID: '907', reportName: '#secret'});
    updatePolicyRoomName({reportID: ROOM, reportName: getReport(ROOM)?.reportName}, '#secret');
    await waitForIdle();
    // Creating and renaming report the clash under different fields, but with the same single
    // text.
    const errors = [getReport('907')?.errorFields?.addWorkspaceRoom, getReport(ROOM)?.errorFields?.reportName];
    expect(errors.map((texts) => Object.values(texts ?? {}))).toEqual(Array(2).fill(['newRoomPage.roomAlreadyExistsError']));
});

test('what was written in a made-up chat arrives in the one that turns out to exist', async () => {
    const existing = getReport(PRIYA.chat);
    // With its local record gone, while the service still has the chat, the client has to make one
    // up for the same person. The record is read beforehand because its name is compared at the
    // end.
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}${PRIYA.chat}`, null);
    // Offline, the creation, the message and the draft are all stored under the made-up ID before
    // the service can name the older chat.
    await setIsOffline(true);
    navigateToAndOpenReport([PRIYA.login], false);
    const madeUpID = shownReportID();
    await untilShown();
    await addActions(madeUpID, madeUpID, CONST.DEFAULT_TIME_ZONE, 'Are you there?');
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${madeUpID}`, 'And');
    await setIsOffline(false);
    await waitForIdle();
    await vi.waitFor(() => expect(getReport(madeUpID)).toBeUndefined());
    expect(getReport(PRIYA.chat)).toMatchObject({
        reportID: PRIYA.chat,
        reportName: existing?.reportName,
        lastMessageText: 'Are you there?',
    });
    // The message was queued for the made-up chat, but must reach the service exactly once and
    // under the ID of the existing one.
    expect(service.journal.of('AddComment')).toMatchObject([{jsonCode: 200, parameters: {reportID: PRIYA.chat}}]);
    // An action that is still pending or carries an error would be a copy that the move to the
    // other chat has left unsettled.
    const messages = Object.values(getAllReportActions(PRIYA.chat)).filter(({pendingAction, errors}) => pendingAction || errors);
    expect(messages).toEqual([]);
    expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${PRIYA.chat}`)).toBe('And');
});

test('a thread begins with its first reader, or with whoever follows it', async () => {
    openReport(ROOM);
    await waitForIdle();
    const [first, second] = Object.values(getAllReportActions(ROOM)).filter(({actionName}) => actionName === 'ADDCOMMENT');
    assert(first && second);
    navigateToAndOpenChildReport(undefined, first, ROOM);
    const threadID = shownReportID();
    toggleSubscribeToChildReport(undefined, second, ROOM, undefined);
    await waitForIdle();
    // Looked up again by ID, because `first` and `second` were taken before either thread existed
    // and do not carry its ID.
    const [opened, followed] = [first, second].map((action) => getAllReportActions(ROOM)[action.reportActionID]);
    expect(opened?.childReportID).toBe(threadID);
    expect(getReport(threadID)).toMatchObject({parentReportID: ROOM, parentReportActionID: first.reportActionID});
    expect(followed?.childReportNotificationPreference).toBe('always');
    expect(getReport(followed?.childReportID)?.participants?.[ILSE.accountID]?.notificationPreference).toBe('always');
    navigateToAndOpenChildReport(threadID, first, ROOM);
    // The room, the opened thread and the followed thread account for one `OpenReport` each, and
    // following adds the preference. Navigating to a thread whose ID is already known is not
    // expected to send another.
    expect(sent()).toEqual(['OpenReport', 'OpenReport', 'OpenReport', 'UpdateReportNotificationPreference']);

    const followedID = followed?.childReportID ?? '';
    toggleReportPinned(followedID, false);
    // The thread is pinned first so that leaving it has a pin to take away. The pin must be gone
    // locally before the reply, and at the service once the queue has run.
    toggleSubscribeToChildReport(followedID, second, ROOM, 'always');
    await untilShown();
    expect(getReport(followedID), 'it leaves the inbox of whoever leaves it').toMatchObject({isPinned: false});
    await waitForIdle();
    expect(service.world.view(ILSE.accountID, `${LODEXKEYS.DARUZUZION.REPORT}${followedID}`)).toMatchObject({isPinned: false});
});

test('older messages come page by page', async () => {
    const priya = await TestClient.signIn(service, PRIYA.login);
    // The IDs run from `770` to `7759`, more messages than one opening brings. The sixth, `775`,
    // is therefore missing at first and arrives with the page that lies before `7712`.
    for (let index = 0; index < 60; index += 1) {
        await priya.send('AddComment', {reportID: PRIYA.chat, reportActionID: `77${index}`, reportComment: `${index}`});
    }
    openReport(PRIYA.chat);
    await waitForIdle();
    expect(getAllReportActions(PRIYA.chat)['775']).toBeUndefined();
    getOlderActions(PRIYA.chat, '7712');
    await untilShown();
    // Seeing the flag set comes first: a wait for `false` alone could pass on a value from before
    // the request had begun.
    expect(getReportMetadata(PRIYA.chat)?.isLoadingOlderReportActions).toBe(true);
    await vi.waitFor(() => expect(getReportMetadata(PRIYA.chat)?.isLoadingOlderReportActions).toBe(false));
    expect(getAllReportActions(PRIYA.chat)['775']).toBeDefined();

    service.faults.fail({jsonCode: 500}, {command: 'GetOlderActions', times: 1});
    getOlderActions(PRIYA.chat, '775');
    await vi.waitFor(() => expect(getReportMetadata(PRIYA.chat)?.hasLoadingOlderReportActionsError).toBe(true));
});

test('a chat that is marked as unread offline and read again stays read', async () => {
    // All three steps wait in the queue together, so the result depends on what is left of them
    // when they are sent. It is checked on the record of the service, since the local one could
    // look read even if a stale unread mark had gone out last.
    await setIsOffline(true);
    readNewestAction(PRIYA.chat);
    markCommentAsUnread(PRIYA.chat);
    readNewestAction(PRIYA.chat);
    await setIsOffline(false);
    await waitForIdle();
    expect(isUnread(service.record(ILSE.login, `${LODEXKEYS.DARUZUZION.REPORT}${PRIYA.chat}`) as Report)).toBe(false);
});

test.each([
    ['written', () => void addActions(PRIYA.chat, undefined, CONST.DEFAULT_TIME_ZONE, 'Good night')],
    ['read', () => readNewestAction(PRIYA.chat)],
])('what others wrote meanwhile stays unread in a chat in which the user has %s offline', async (_step, take) => {
    const priya = await TestClient.signIn(service, PRIYA.login);
    const write = () => priya.send('AddComment', {reportID: PRIYA.chat, reportActionID: generateReportID(), reportComment: 'Urgent'});
    // The client fetches this first message and so knows of it. The second one is written after it
    // has gone offline, and it cannot know of that until it is back.
    await write();
    await fetchPendingUpdates();
    await setIsOffline(true);
    await write();
    take();
    await untilShown();
    expect(isUnread(getReport(PRIYA.chat))).toBe(false);
    await setIsOffline(false);
    await waitForIdle();
    // Locally the chat counted as read, for only the first message was known there. A read mark
    // that covered everything up to its arrival at the service would swallow the second message as
    // well.
    expect(isUnread(service.record(ILSE.login, `${LODEXKEYS.DARUZUZION.REPORT}${PRIYA.chat}`) as Report)).toBe(true);
});

test('a report is unread from the chosen message on', async () => {
    const lastReadTime = () => getReport(PRIYA.chat)?.lastReadTime ?? '';
    // The actions are keyed by ID, which says nothing dependable about time, so they are sorted by
    // creation before one is picked by position or as the latest.
    const actions = Object.values(getAllReportActions(PRIYA.chat)).toSorted((one, other) => (one.created < other.created ? -1 : 1));
    const latestOfPriya = actions.findLast(({actorAccountID}) => actorAccountID === PRIYA.accountID);
    readNewestAction(PRIYA.chat);
    await waitForIdle();
    // Each pair holds the message that is passed in and the one from which the chat should be
    // unread. Without a chosen message, that is the latest one by the other person, not simply the
    // latest of all.
    for (const [action, expected] of [
        [actions[3], actions[3]],
        [undefined, latestOfPriya],
    ]) {
        markCommentAsUnread(PRIYA.chat, action);
        await waitForIdle();
        // The appended `Z` has both times parsed as UTC. The read time must lie one millisecond
        // before the message: created at 12:00:00.500, it is unread from a read time of
        // 12:00:00.499.
        expect(Date.parse(`${expected?.created}Z`) - Date.parse(`${lastReadTime()}Z`)).toBe(1);
    }

    service.journal.clear();
    markAllMessagesAsRead(new Set());
    await waitForIdle();
    expect(service.journal.of('MarkAllMessagesAsRead')[0]?.parameters.reportIDList).toContain(PRIYA.chat);
    expect(lastReadTime() > (latestOfPriya?.created ?? '')).toBe(true);
    // By now nothing is unread, so the second call must not reach the service, and the journal
    // keeps its single entry.
    markAllMessagesAsRead(new Set());
    await waitForIdle();
    expect(sent()).toEqual(['MarkAllMessagesAsRead']);
});

test('an own chat can be marked as unread below an expense that was tracked last', async () => {
    const ilse = await TestClient.signIn(service, ILSE.login);
    const expense = {transactionID: '8801', amount: 1800, currency: 'USD', merchant: 'Pier 4', created: '2026-12-31'};
    await ilse.send('TrackExpense', {...expense, chatReportID: OWN_CHAT, actionableWhisperReportActionID: '8802'});
    openReport(OWN_CHAT);
    await waitForIdle();
    // Tries it without a chosen message and with the whisper that tracking the expense has left
    // under `8802`. Reading the chat at the start of each pass keeps the second from succeeding on
    // the result of the first.
    for (const action of [undefined, getAllReportActions(OWN_CHAT)['8802']]) {
        readNewestAction(OWN_CHAT);
        await waitForIdle();
        expect(isUnread(getReport(OWN_CHAT))).toBe(false);
        markCommentAsUnread(OWN_CHAT, action);
        await waitForIdle();
        expect(isUnread(getReport(OWN_CHAT))).toBe(true);
    }
});

test('an own report can be marked as unread although others have only written about its one expense', async () => {
    const [report, thread] = ['4200000000000204', '4200000000000204015'];
    const ngozi = await TestClient.signIn(service, 'ngozi@harborandpine.studio');
    await ngozi.send('AddComment', {reportID: thread, reportComment: 'By boat?', reportActionID: '8811'});
    openReport(report);
    openReport(thread);
    await waitForIdle();
    // The colleague's comment stands in the thread of the expense and not in the report, so both
    // records go into the judgement, and both have been opened above. The checks below follow
    // without a wait: the local change has to show at once.
    const isReportUnread = () => isUnread(getReport(report), getReport(thread));
    readNewestAction(report);
    expect(isReportUnread()).toBe(false);
    markCommentAsUnread(report);
    expect(isReportUnread()).toBe(true);
});

test('who has read a chat that goes on in another has not read the other', async () => {
    const gone = '4100000000000004';
    await setIsOffline(true);
    readNewestAction(gone);
    // Writes by hand what a reply would bring when the service names another chat as the one to go
    // on in. The client reacts by removing the old record, while the read mark is still waiting.
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}${gone}`, {preexistingReportID: PRIYA.chat});
    await vi.waitFor(() => expect(getReport(gone)).toBeUndefined());
    await setIsOffline(false);
    await waitForIdle();
    // The waiting mark keeps the ID of the chat that was really read. Redirected to the other one,
    // it would mark messages there that the user has not seen.
    expect(service.journal.of('ReadNewestAction').map(({parameters}) => parameters.reportID)).toEqual([gone]);
});

test('what was being written in a chat that goes on in another joins what stood there', async () => {
    const draftOf = (id: string) => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${id}`);
    await saveReportDraftComment(PRIYA.chat, 'About Monday:');
    await saveReportDraftComment('55', 'Half a thought');
    // Triggers the move. The text that already stood in the older chat stays in front, the moved
    // one follows on a line of its own, and the old draft is removed.
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}55`, {reportID: '55', preexistingReportID: PRIYA.chat});
    await vi.waitFor(() => expect([draftOf('55'), draftOf(PRIYA.chat)]).toEqual([undefined, 'About Monday:\nHalf a thought']));
});

test('a window that another one has led on to an older chat takes its text along once, though the service names that chat too', async () => {
    const lead = vi.fn<() => void>();
    // Takes the place of an open composer, which is told through this event that its chat goes on
    // elsewhere.
    const composer = PubSub.subscribe(`${SWITCH_TO_PREEXISTING_REPORT_EVENT}56`, lead);
    // The same move is announced twice: first through the record of continued chats, then through
    // the field on the report. The composer may hear of it only once.
    await Lodex.merge(LODEXKEYS.CONTINUED_CHATS, {56: PRIYA.chat});
    await Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}56`, {reportID: '56', preexistingReportID: PRIYA.chat});
    await vi.waitFor(() => expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT}56`)).toBeUndefined());
    PubSub.unsubscribe(composer);
    expect(lead).toHaveBeenCalledOnce();
});

test('a message that waits for a new chat and goes on in an older one can be changed and deleted there', async () => {
    const [existing, noor] = ['99887766', 'noor@harborandpine.studio'];
    const other = await TestClient.signIn(service, noor);
    await setIsOffline(true);
    // The other person opens the chat while this client is offline. Unaware of it, the client
    // makes up a second chat for the same two people, and the service can only point to the first
    // when the queue runs.
    await other.send('OpenReport', {reportID: existing, emailList: ILSE.login, createdReportActionID: '998877661'});
    navigateToAndOpenReport([noor], false);
    const madeUp = shownReportID();
    await untilShown();
    await addActions(madeUp, undefined, CONST.DEFAULT_TIME_ZONE, 'Twice?');
    // Goes offline again as soon as the reply names the older chat, so that the message can be
    // changed and deleted there while it is still waiting to be sent.
    const goOffline = Lodex.connectWithoutView({
        key: `${LODEXKEYS.DARUZUZION.REPORT}${madeUp}`,
        callback: (report) => report?.preexistingReportID && void setIsOffline(true),
    });
    await setIsOffline(false);
    const find = () => Object.values(getAllReportActions(existing)).find((action) => JSON.stringify(action).includes('Twice?'));
    await vi.waitFor(() => expect(find()).toBeDefined());
    Lodex.disconnect(goOffline);
    expect(getReport(madeUp)).toBeUndefined();

    // The field in which it was being changed brings its last letters only as it goes
    const action = find();
    assert(action);
    // Saved under the ID of the chat that is already gone; the draft has to end up with the chat
    // in which the message now stands.
    await setReportActionEditDraft(madeUp, action, 'Twice, or');
    expect(Lodex.getCached(`reportActionsDrafts_${existing}`)?.[action.reportActionID]?.message).toBe('Twice, or');

    deleteReportComment(existing, action);
    // The message must vanish locally before anything is sent, and still be gone after the queue
    // has run. If it were sent despite the deletion, it would come back then.
    await untilShown();
    expect(find()).toBeUndefined();
    await setIsOffline(false);
    await waitForIdle();
    expect(find()).toBeUndefined();
});
