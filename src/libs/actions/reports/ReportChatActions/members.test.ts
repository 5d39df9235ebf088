// @vitest-environment node
import {afterAll, assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import Navigation from '@src/libs/Navigation/Navigation';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {generateAccountID, personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {
    buildOptimisticChatReport,
    getAllReportActions,
    getParticipantsList,
    getReport,
    getReportMetadata,
    getReportName,
    getSelfDMReport,
} from '@src/libs/reports/ReportUtils';
import {dropSentFiles} from '@src/setup/dropSentFiles';
import type {RunningService} from '../../../../../service';
import {TestClient} from '../../../../../service/TestClient';
import {ILSE, startSignedInClient, untilShown} from '../../../../../tests/signedInClient';
import {
    addActions,
    clearChatMemberError,
    inviteToRoom,
    leaveGroupChat,
    leaveRoom,
    navigateToAndOpenChildReport,
    navigateToAndOpenReport,
    openReport,
    removeFromRoom,
    saveReportDraftComment,
    toggleEmojiReaction,
    updateChatName,
    updateDescription,
    updateGroupChatMemberRoles,
    updatePolicyRoomAvatar,
    updatePolicyRoomName,
} from '.';

/**
 * Ids that the seeded service already knows. They are fixed because the tests compare this
 * client's copy of a report with the service's copy under the same id.
 */
const ROOM = '4100000000000002';
const GROUP = '4100000000000003';
const THREAD = '410000000000000110';
const HARBOR = '7A10C0FFEE0D1E01';
const PRIYA = 5107;

/**
 * One service runs for the whole file, so what a test changes in a room or group is still there
 * for the next. That is why many tests end by removing whoever they invited.
 */
let service: RunningService;
/**
 * The spy also replaces the real navigation, so leaving or opening a chat changes no route here.
 * What remains to be checked is how often it was called.
 */
const navigate = vi.spyOn(Navigation, 'navigate').mockReturnValue();

beforeAll(async () => {
    service = await startSignedInClient();
});
afterAll(() => service.stop());
// Waiting comes first: a request still queued by the test before would otherwise be noted in the
// journal just emptied, or go through without the refusal planned for it. mockClear forgets the
// calls but keeps the mocked return value.
beforeEach(async () => {
    await waitForIdle();
    service.faults.clear();
    service.journal.clear();
    navigate.mockClear();
});

/**
 * The first and the fourth quick reaction. The test shows that they differ: a skin tone is kept
 * for the thumb and not for the fire.
 */
const [thumb, , , fire] = CONST.QUICK_REACTIONS;

test('people react once with each skin tone', async () => {
    openReport(ROOM);
    await waitForIdle();
    const action = Object.values(getAllReportActions(ROOM)).find(({actionName}) => actionName === 'ADDCOMMENT');
    assert(action);
    // Read afresh at each call, because the toggle works out whether to add or remove from the
    // reactions handed to it. A copy taken once would be out of date after the first toggle.
    const reactions = () => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS_REACTIONS}${action.reportActionID}`);
    const tones = (name: string) => Object.keys(reactions()?.[name]?.users?.[ILSE.accountID]?.skinTones ?? {}).toSorted();
    const toggle = async (emoji: typeof thumb | typeof fire, skinTone: number, shouldIgnoreSkinTone?: boolean) => {
        toggleEmojiReaction(ROOM, action, emoji, reactions(), skinTone, shouldIgnoreSkinTone);
        await waitForIdle();
        return tones(emoji.name);
    };
    // The fire has no skin tones, so the chosen tone 3 is stored as -1. The thumb keeps its tones
    // side by side: 3 gives ['3'], then 1 gives ['1', '3']. The last toggle passes tone 0 but
    // ignores tones, so it takes both away instead of adding a third.
    expect(await toggle(fire, 3)).toEqual(['-1']);
    expect(await toggle(thumb, 3)).toEqual(['3']);
    expect(await toggle(thumb, 1)).toEqual(['1', '3']);
    expect(await toggle(thumb, 0, true)).toEqual([]);
    expect(reactions()?.fire?.pendingAction).toBeUndefined();
});

// The first round invites two people and the second removes the same two, so the group ends with
// the members it began with.
test('nobody stays marked once several people were invited or removed offline', async () => {
    for (const change of [
        (login: string, accountID: number) => inviteToRoom(GROUP, {[login]: accountID}),
        (_login: string, accountID: number) => removeFromRoom(GROUP, [accountID]),
    ]) {
        await setIsOffline(true);
        change('priya@harborandpine.studio', PRIYA);
        // The second change must start from a cache that already shows the first as pending. Only
        // then do the two overlap, and the answer to one has to clear its own mark without
        // bringing back the other's.
        await untilShown();
        change('tomas@harborandpine.studio', 5103);
        await setIsOffline(false);
        await waitForIdle();
        expect(getReportMetadata(GROUP)?.pendingChatMembers ?? []).toEqual([]);
    }
});

test('a refused invitation stays to be seen and dismissed when a later one is accepted', async () => {
    await setIsOffline(true);
    inviteToRoom(GROUP, {'priya@harborandpine.studio': PRIYA});
    await untilShown();
    inviteToRoom(GROUP, {'tomas@harborandpine.studio': 5103});
    // Both invitations wait in the queue while offline, so the single refusal meets the one sent
    // first, that of PRIYA, and the one for 5103 goes through.
    service.faults.fail({jsonCode: 403}, {command: 'InviteToGroupChat', times: 1});
    await setIsOffline(false);
    await waitForIdle();
    expect(getReport(GROUP)?.participants?.[5103]?.errors).toBeUndefined();
    expect(Object.values(getReport(GROUP)?.participants?.[PRIYA]?.errors ?? {})).toEqual(['roomMembersPage.error.genericAdd']);
    // Dismissing the error also drops the participant who was never let in, and removing 5103
    // undoes the accepted invitation. After both, the two sides have to agree again.
    clearChatMemberError(GROUP, PRIYA);
    removeFromRoom(GROUP, [5103]);
    await waitForIdle();
    expect(getReport(GROUP)?.participants).toEqual(service.world.report(GROUP)?.participants);
});

test('people whom the service has not met are named where it has refused them, until it takes them', async () => {
    // People this client has made up for a login, until the service supplies the real account.
    const findMadeUp = () =>
        Object.values(Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST) ?? {}).filter((person) => person?.isOptimisticPersonalDetail);
    const login = 'guest@example.com';
    const accountID = generateAccountID(login);
    const chat = buildOptimisticChatReport({participantList: [ILSE.accountID, accountID]});
    // No command is named, so the refusals go to the next requests whatever they are: here the
    // opening of the chat and the first invitation. The second invitation is then accepted.
    service.faults.fail({jsonCode: 403}, {times: 2});
    openReport(chat.reportID, '', [login], chat);
    inviteToRoom(GROUP, {[login]: accountID});
    await waitForIdle();
    expect(getReportName(getReport(chat.reportID))).toBe(login);
    expect(getParticipantsList(getReport(GROUP) ?? assert.fail(), Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST))).toContain(accountID);
    inviteToRoom(GROUP, {[login]: accountID});
    await waitForIdle();
    // Once accepted, the guest is listed under the account id the service gave. The made-up person
    // and the participant under the generated id must both be gone, or the guest would appear
    // twice.
    expect([findMadeUp(), getReport(GROUP)?.participants?.[accountID]]).toEqual([[], undefined]);
    expect(getReport(GROUP)?.participants).toEqual(service.world.report(GROUP)?.participants);
    // The generated id no longer leads to the guest, so the real one is looked up by login.
    removeFromRoom(GROUP, [personalDetailsForLogin(login)?.accountID ?? 0]);
    await waitForIdle();
});

// The client holds an error for somebody who is a member after all. Either order of events must
// end alike: dismissing the error takes away the error and not the member.
test.each(['before', 'after'])('whoever somebody else lets in %s the refusal of an invitation stays when its error goes', async (when) => {
    const amelie = await TestClient.signIn(service, 'amelie@harborandpine.studio');
    const letIn = () => amelie.send('InviteToGroupChat', {reportID: GROUP, inviteeEmails: '["priya@harborandpine.studio"]'});
    await setIsOffline(true);
    // A client that starts offline asks for news before it sends what is changed there.
    reconnectApp();
    inviteToRoom(GROUP, {'priya@harborandpine.studio': PRIYA});
    await untilShown();
    if (when === 'before') {
        await letIn();
    }
    // Set only now because letIn sends the same command: in the 'before' case it could otherwise
    // use up the one refusal meant for this client's invitation.
    service.faults.fail({jsonCode: 403}, {command: 'InviteToGroupChat', times: 1});
    await setIsOffline(false);
    await waitForIdle();
    if (when === 'after') {
        await letIn();
        // This client learns of the other member's invitation only by asking for news. The news
        // must not wipe out the error, which the user has not seen yet.
        reconnectApp();
        await waitForIdle();
    }
    expect(getReport(GROUP)?.participants?.[PRIYA]?.errors).toEqual(expect.any(Object));
    clearChatMemberError(GROUP, PRIYA);
    await untilShown();
    // Comparing with the service shows that PRIYA is still a participant, now without the error.
    expect(getReport(GROUP)?.participants).toEqual(service.world.report(GROUP)?.participants);
    removeFromRoom(GROUP, [PRIYA]);
    await waitForIdle();
});

test('and so does whoever joins a room by themself', async () => {
    removeFromRoom(ROOM, [PRIYA]);
    // The removal above may still be on its way, so the refusal is tied to the command of the
    // invitation and cannot hit the removal.
    service.faults.fail({jsonCode: 403}, {command: 'InviteToRoom', times: 1});
    inviteToRoom(ROOM, {'priya@harborandpine.studio': PRIYA});
    await waitForIdle();
    const priya = await TestClient.signIn(service, 'priya@harborandpine.studio');
    await priya.send('OpenReport', {reportID: ROOM});
    // Joining is done by PRIYA's own client, so no invitation of anybody's succeeds in this test.
    // The membership comes from opening the room and setting a notification preference.
    await priya.send('UpdateReportNotificationPreference', {reportID: ROOM, notificationPreference: 'always'});
    reconnectApp();
    await waitForIdle();
    expect(getReport(ROOM)?.participants?.[PRIYA]?.errors).toEqual(expect.any(Object));
    clearChatMemberError(ROOM, PRIYA);
    await untilShown();
    expect(getReport(ROOM)?.participants).toEqual(service.world.report(ROOM)?.participants);
});

test('inviting, promoting and removing people', async () => {
    inviteToRoom(GROUP, {'priya@harborandpine.studio': PRIYA, 'guest@example.com': 99});
    await untilShown();
    // The list must hold exactly these two, since matching an array also compares its length. The
    // ids are strings here, whereas participants are looked up by number.
    expect(getReportMetadata(GROUP)?.pendingChatMembers).toMatchObject([{accountID: '5107', pendingAction: 'add'}, {accountID: '99'}]);
    expect(getReport(GROUP)?.participants?.[99]?.role).toBe('member');
    await waitForIdle();
    // Only the guest's id is sent along, not 5107: it is the one that this client made up.
    expect(service.journal.of('InviteToGroupChat')[0]?.parameters).toMatchObject({accountIDList: '99'});
    // The service has given the guest another id, so the entry under 99 is gone while the guest
    // still counts among the five.
    expect(getReport(GROUP)?.participants?.[99]).toBeUndefined();
    expect(Object.keys(getReport(GROUP)?.participants ?? {})).toHaveLength(5);
    expect(getReportMetadata(GROUP)?.pendingChatMembers).toBeUndefined();

    // Promotion and removal are each refused once. Both must leave PRIYA in the group as a plain
    // member with an error.
    for (const act of [() => updateGroupChatMemberRoles(GROUP, [PRIYA], 'admin'), () => removeFromRoom(GROUP, [PRIYA])]) {
        service.faults.fail({jsonCode: 403}, {times: 1});
        act();
        await untilShown();
        // While a change is under way no error shows. In the second round this also means that the
        // error left by the refused promotion has gone as soon as the removal begins.
        expect(getReport(GROUP)?.participants?.[PRIYA]?.errors).toBeUndefined();
        await waitForIdle();
        expect(getReport(GROUP)?.participants?.[PRIYA]).toMatchObject({role: 'member', errors: expect.any(Object)});
    }
    updateGroupChatMemberRoles(GROUP, [PRIYA], 'admin');
    await waitForIdle();
    // An exact comparison: a successful retry leaves no errors behind, and of the pending marks
    // only the empty object stays.
    expect(getReport(GROUP)?.participants?.[PRIYA]).toEqual({notificationPreference: 'always', role: 'admin', pendingFields: {}});

    removeFromRoom(GROUP, [PRIYA]);
    await waitForIdle();
    expect(getReport(GROUP)?.participants?.[PRIYA]).toBeUndefined();

    // Without a number of times, the refusal lasts until the next test clears it.
    service.faults.fail({jsonCode: 403});
    inviteToRoom(GROUP, {'priya@harborandpine.studio': PRIYA});
    await waitForIdle();
    // A refused invitation keeps its pending entry, unlike an accepted one, since the members page
    // needs something to hang the error on.
    const [refused] = getReportMetadata(GROUP)?.pendingChatMembers ?? [];
    expect(Object.values(refused?.errors ?? {})).toEqual(['roomMembersPage.error.genericAdd']);
});

test('a thread is without whoever was removed from the chat, also when this client did not know that yet', async () => {
    const priya = await TestClient.signIn(service, 'priya@harborandpine.studio');
    inviteToRoom(GROUP, {'priya@harborandpine.studio': PRIYA});
    await waitForIdle();
    await priya.send('AddComment', {reportID: GROUP, reportActionID: '910', reportComment: 'Hello'});
    reconnectApp();
    await waitForIdle();
    const message = getAllReportActions(GROUP)['910'];
    assert(message);
    await setIsOffline(true);
    // Opened offline, the thread is built from what this client knows, so it takes over PRIYA from
    // the group.
    navigateToAndOpenChildReport(undefined, message, GROUP);
    await untilShown();
    // The message is read again from the cache: the copy taken above dates from before the thread
    // and does not carry its id.
    const thread = getReport(getAllReportActions(GROUP)['910']?.childReportID);
    expect(thread?.participants).toHaveProperty(`${PRIYA}`);
    // The same user on a second client. The removal reaches the service while this client is
    // offline and its thread still counts PRIYA in.
    const elsewhere = await TestClient.signIn(service, ILSE.login);
    await elsewhere.send('RemoveFromGroupChat', {reportID: GROUP, accountIDList: `${PRIYA}`});
    await setIsOffline(false);
    await waitForIdle();
    // The service's answer must take out the participant that the client had added on its own.
    // Merging the two lists would leave PRIYA in.
    expect(getReport(thread?.reportID)?.participants).toEqual(service.world.report(thread?.reportID ?? '')?.participants);
    expect(getReport(thread?.reportID)?.participants).not.toHaveProperty(`${PRIYA}`);
});

test('a thread that was left stays readable, a group goes, and a refusal brings either back', async () => {
    const before = getReport(GROUP);
    // A shortcut that points at the group. It has to go together with the group, and come back
    // when leaving is refused.
    const quickAction = {action: 'assignTask', chatReportID: GROUP} as const;
    await Lodex.set(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, quickAction);
    service.faults.fail({jsonCode: 403}, {command: 'LeaveGroupChat', times: 1});
    leaveGroupChat(GROUP, true);
    await untilShown();
    expect([getReport(GROUP)?.reportID, Lodex.getCached(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)]).toEqual([undefined, undefined]);
    await waitForIdle();
    // The whole report returns as it was, with the error for leaving as the only addition.
    expect(getReport(GROUP)).toEqual({...before, errorFields: {leave: expect.any(Object)}});
    expect(Lodex.getCached(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)).toEqual(quickAction);

    const elsewhere = await TestClient.signIn(service, ILSE.login);
    await elsewhere.send('AddComment', {reportID: GROUP, reportActionID: '901', reportComment: 'Hello'});
    // A thread, 902, under message 901 of the group. Leaving the group has to take it along,
    // although only the group is named in the call.
    await elsewhere.send('OpenReport', {reportID: '902', parentReportActionID: '901', emailList: ILSE.login});
    openReport('902');
    await waitForIdle();
    await saveReportDraftComment('902', 'Half a thought');
    leaveGroupChat(GROUP, false);
    await waitForIdle();
    expect([getReport(GROUP)?.reportID, getReport('902')]).toEqual([undefined, undefined]);
    const drafts = Object.keys(Lodex.getCached(LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT) ?? {});
    // The thread is gone but its draft stays under its own key: it is not carried over into
    // another chat, as happens to a draft in a room that one is removed from.
    expect(drafts, 'a draft below it moves nowhere').toEqual(['reportDraftComment_902']);
    // The spy was reset before this test, so the count covers just what happened up to here, in
    // which leaveGroupChat ran twice.
    expect(navigate).toHaveBeenCalledTimes(2);

    // Taken before leaving, to find the message that the thread hangs from.
    const {parentReportID, parentReportActionID = ''} = getReport(THREAD) ?? {};
    leaveRoom(THREAD);
    await untilShown();
    expect(getReport(THREAD)).toMatchObject({reportID: THREAD, participants: {[ILSE.accountID]: {notificationPreference: 'hidden'}}});
    // The parent message keeps its own copy of the preference, which has to change together with
    // that of the thread.
    expect(getAllReportActions(parentReportID)[parentReportActionID]?.childReportNotificationPreference).toBe('hidden');
    leaveRoom(ROOM, true);
    await waitForIdle();
    // Checked again once the service has answered, since its answer could undo what the client
    // showed at first.
    for (const reportID of [THREAD, ROOM]) {
        expect(getReport(reportID)).toMatchObject({reportID, participants: {[ILSE.accountID]: {notificationPreference: 'hidden'}}});
    }

    await elsewhere.send('AddWorkspaceRoom', {reportID: '903', policyID: HARBOR, reportName: '#plans', visibility: 'private'});
    openReport('903');
    await waitForIdle();
    leaveRoom('903', true);
    await untilShown();
    // Left a second time when the first has already been shown here. The repeat must neither bring
    // the private room back nor put the user among its participants again; of the room only its
    // name is left.
    leaveRoom('903', true);
    await waitForIdle();
    expect([getReport('903'), service.world.report('903')?.participants]).toEqual([{reportName: '#plans'}, {}]);
});

// The changes are functions because this table is built before beforeAll has started the service.
// Reading the room right here would find nothing.
test.each([
    ['reportName', () => updatePolicyRoomName(getReport(ROOM) ?? {reportID: ROOM}, '#trips'), {reportName: '#trips'}],
    ['description', () => updateDescription(ROOM, '', 'Where *to*?'), {description: 'Where <strong>to</strong>?'}],
    ['avatar', () => updatePolicyRoomAvatar(ROOM, Object.assign(new File([], 'a.png'), {uri: 'blob:a'})), {avatarUrl: 'blob:a'}],
])('a refused %s of a room leaves nothing but its error behind', async (field, change, changed) => {
    const actions = getAllReportActions(ROOM);
    // The room as it should be after the refusal: unchanged, except for an error under the field
    // that was tried.
    const before = {...getReport(ROOM), errorFields: expect.objectContaining({[field]: expect.any(Object)})};
    service.faults.fail({jsonCode: 403});
    change();
    await untilShown();
    expect(getReport(ROOM)).toMatchObject(changed);
    // Each change also adds one message to the chat at once. The refusal has to take it out again,
    // which the last comparison checks.
    expect(Object.keys(getAllReportActions(ROOM))).toHaveLength(Object.keys(actions).length + 1);
    await waitForIdle();
    expect(getReport(ROOM)).toEqual(before);
    expect(getAllReportActions(ROOM)).toEqual(actions);
});

test('the picture of a chat, or of a new group, outlives the window until it has arrived', async () => {
    const readKept = () => ['keptFile_sign', 'keptFile_team'].map((key) => Lodex.getCached(key as 'keptFile_')?.file instanceof Blob);
    await setIsOffline(true);
    updatePolicyRoomAvatar(ROOM, Object.assign(new File(['sign'], 'sign.png'), {uri: 'blob:http://app.localhost/sign'}));
    const team = ['blob:http://app.localhost/team', new File(['team'], 'team.png')] as const;
    navigateToAndOpenReport(['priya@harborandpine.studio', 'jonas@harborandpine.studio'], false, 'Team', ...team, '904', true);
    await untilShown();
    // Run here as after a new start of the app. Both uploads still wait in the queue, so neither
    // file may be dropped; once they are sent, both go.
    dropSentFiles();
    expect(readKept()).toEqual([true, true]);
    await setIsOffline(false);
    await waitForIdle();
    expect(readKept()).toEqual([false, false]);
});

// The old text is HTML and the new one Markdown, and the parser writes bold as strong, not b. The
// two still count as equal, so a comparison of the bare strings would not do.
test('a description that reads the same is not sent', async () => {
    updateDescription(ROOM, '<b>Trips</b>', '*Trips*');
    // A change that does go out, so that the list below shows the description was held back rather
    // than that nothing was sent at all.
    updateChatName(ROOM, 'Trip', 'tripRoom');
    await waitForIdle();
    // Log requests can turn up at any time and say nothing about the changes.
    expect(service.journal.entries.map(({command}) => command).filter((command) => command !== 'Log')).toEqual(['UpdateTripRoomName']);
});

test('what somebody has begun to write in a room that they are removed from goes on in their own chat', async () => {
    await saveReportDraftComment(ROOM, 'Half a thought');
    // Made directly in the service's data, so this client hears of it only by asking for what came
    // after its last applied update. The user stays out of ROOM from here on, so tests that need
    // the room belong above this one.
    service.world.change((change) => change.merge(`report_${ROOM}`, {participants: {[ILSE.accountID]: null}}));
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await waitForIdle();
    expect(getReport(ROOM)).toBeUndefined();
    // Polled, since the draft may be moved only after the request queue has come to rest.
    await expect
        .poll(() => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${getSelfDMReport()?.reportID ?? ''}`))
        .toBe('Half a thought');
});

test('what somebody has sent into a chat that turns out not to be there goes on in their own', async () => {
    await setIsOffline(true);
    // The service does not know this id, but offline that cannot show yet, so the message is
    // accepted and queued behind the opening.
    openReport('987');
    await addActions('987', '987', CONST.DEFAULT_TIME_ZONE, 'Anybody here?');
    await setIsOffline(false);
    await waitForIdle();
    // The text is only looked for within the draft, because the user's own chat may already hold
    // what the test before moved there.
    await expect
        .poll(() => Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}${getSelfDMReport()?.reportID ?? ''}`))
        .toContain('Anybody here?');
    // The message lives on as a draft alone; left here as well, it would stay in a chat that does
    // not exist.
    expect(getAllReportActions('987')).toEqual({});
});
