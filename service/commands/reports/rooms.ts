/*
 * Decides who may make, leave, fill, rename, restyle, open or close a chat room or group, and
 * carries it out. The exported table ties each command to its conditions and then to the work,
 * which takes its arguments from the call. Work that alters something records it through the
 * call's change: merge for what everybody in the report shares, mergeOwn for what one person alone
 * has, such as a pin or a note. What is merged counts for later reads in the same call, so several
 * functions look up the old state first, then merge, and only then work out who has to go or what
 * to tell the room.
 */
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {escapeText} from '@commonkit/escapeText';
import {
    adminOfReport,
    allow,
    either,
    isAdminOf,
    memberOf,
    ownsReport,
    refuse,
    roleIn,
    seesReport,
    unusedIDs,
    when,
    writesIn,
} from '../../access';
import {faceOf, letGo, overseersOf} from '../../books';
import {addAction, comment, createChat} from '../../chats/chats';
import type {Call, CallOf, Handlers, Work} from '../../Command';
import {hasRoom} from '../../chats/policyRooms';
import {readersAround, readsFromOutside} from '../../store/reading';
import {fieldsAt, mergeUpdate, textOf, type Fields} from '../../store/records';
import {errorNow} from '../errors';
import {oneOf} from '../workspaces/values';
import {keepAnAdmin} from './keepAnAdmin';
import {usualPreference} from '../../chats/letHear';
import {bringIn, followersIn, tellOfLeaving, tellOfMembers} from './memberEntries';
import {settleInvitations, settleRoomName} from './settledQuestions';
import {takeOutOfChat} from './takeOutOfChat';

const {REPORT} = LODEXKEYS.DARUZUZION;
const {CHAT_TYPE, ROLE} = CONST.REPORT;
const {ALL} = CONST.REPORT.WRITE_CAPABILITIES;
const {RESTRICTED} = CONST.REPORT.VISIBILITY;
const {RENAMED, ROOM_CHANGE_LOG} = CONST.REPORT.ACTIONS.TYPE;

/** Says so in the room as well: whoever asks may not see the other one, and would try the same name again. */
const refuseName = (reportID: string, field: 'addWorkspaceRoom' | 'reportName') =>
    refuse('The workspace has a room of that name', () => [
        mergeUpdate(`${REPORT}${reportID}`, {errorFields: {[field]: errorNow('newRoomPage.roomAlreadyExistsError')}}),
    ]);

/**
 * Falls back to an empty object for an unknown report, so the conditions below read undefined
 * fields and come out false instead of throwing.
 */
const chatOf = ({service, text}: Call<'reportID'>) => service.world.report(text('reportID')) ?? {};

/** The chat itself, and no thread in it. */
const isKind = (...chatTypes: unknown[]) =>
    when<'reportID'>((call) => chatTypes.includes(chatOf(call).chatType) && !chatOf(call).parentReportID);
/**
 * A parent report is what makes a chat a thread, whatever its chatType says. That is why isKind
 * turns threads away: one that carried the chatType of its room would otherwise pass for the room.
 */
const isThread = when<'reportID'>((call) => chatOf(call).type === CONST.REPORT.TYPE.CHAT && !!chatOf(call).parentReportID);
const isGroup = isKind(CHAT_TYPE.GROUP);
const isOwnMadeRoom = isKind(CHAT_TYPE.POLICY_ROOM);

/** Who is in any other chat follows from what it is for. */
const takesGuests = either(isGroup, isOwnMadeRoom, isThread);
/**
 * The role comes from the caller's own entry in participants, which is keyed by account ID as
 * text. Somebody without an entry has no role there and fails.
 */
const groupAdmin = when<'reportID'>(
    (call) => fieldsAt(chatOf(call).participants, `${call.accountID}`).role === ROLE.ADMIN && chatOf(call).chatType === CHAT_TYPE.GROUP,
);

/** Colleagues who were invited to a member's own chat with the workspace, or into the room of an invoice, are no part of what it is for. */
const isGuest = when<'reportID'>((call) => {
    const {chatType, policyID, ownerAccountID, invoiceReceiver} = chatOf(call);
    const receiver = fieldsAt(invoiceReceiver);
    // A chat concerns its owner, the person an invoice goes to, and the admins of the workspace an
    // invoice goes to. Admins of the chat's own workspace are ruled out separately below, so none
    // of these can leave on the strength of being a guest.
    const isConcerned =
        ownerAccountID === call.accountID || receiver.accountID === call.accountID || isAdminOf(call, textOf(receiver.policyID));
    return (
        (chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT || chatType === CHAT_TYPE.INVOICE) && !isConcerned && !isAdminOf(call, textOf(policyID))
    );
});
/**
 * Any one of the three will do: an admin of the group, an admin as adminOfReport sees it, or the
 * report's owner.
 */
const keepsOrder = either(groupAdmin, adminOfReport(), ownsReport());
/**
 * In a room made by members the kind of room is enough, so whoever passes the other conditions of
 * the command may describe it. Elsewhere it takes an admin.
 */
const describesRoom = either(adminOfReport(), isOwnMadeRoom);

/** Changes a report for everybody in it. */
function changeReport<Name extends string>(fieldsOf: (call: Call<Name | 'reportID'>) => Fields): Work<Name | 'reportID'> {
    return (call) => call.change.merge(`${REPORT}${call.text('reportID')}`, fieldsOf(call));
}

/** A pinned chat would stay in the inbox of whoever leaves it. */
function unpin({service, change, accountID, text}: Call<'reportID'>) {
    const key = `${REPORT}${text('reportID')}`;
    // The pin is looked up in this person's own view and cleared there alone, so others keep
    // theirs. Nothing is written if the chat wasn't pinned.
    if (fieldsAt(service.world.view(accountID, key)).isPinned) {
        change.mergeOwn(accountID, key, {isPinned: false});
    }
}

/**
 * Writes under the caller's own account ID alone, so the preferences of other participants stay as
 * they are. The chosen value has to be one of the known preferences, and hiding the chat takes its
 * pin away too.
 */
function changePreference(call: Call<'notificationPreference' | 'reportID'>) {
    const {change, accountID, text} = call;
    const notificationPreference = oneOf(text('notificationPreference'), CONST.REPORT.NOTIFICATION_PREFERENCE);
    change.merge(`${REPORT}${text('reportID')}`, {participants: {[accountID]: {notificationPreference}}});
    settleInvitations(call, text('reportID'));
    if (notificationPreference === CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN) {
        unpin(call);
    }
}

/**
 * A thread, and a room of one's own workspace, only leave the inbox where one may read on anyway, and join again. So does a member's chat
 * with the workspace for those who approve or pay there, and the room of its invoices for its auditors.
 */
function leave(call: Call<'reportID'>) {
    const {service, change, accountID, text} = call;
    const {chatType, parentReportID, policyID} = chatOf(call);
    const isWorkspaceChat = chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && !parentReportID;
    // A parent report or any role in the workspace is only half of the condition: below, the
    // person must also be able to read the chat without being in it. A member leaving a room that
    // is closed to outsiders is therefore taken out altogether.
    const mayReturn = !!parentReportID || !!roleIn(call, textOf(policyID));
    const isAudited = chatType === CHAT_TYPE.INVOICE && overseersOf(service.world, textOf(policyID)).includes(accountID);
    const isKept = isWorkspaceChat || isAudited || (mayReturn && readsFromOutside(service.world, accountID, text('reportID')));
    // Has to be asked before the lines below hide the chat or take the person out, since
    // afterwards the answer would be about the new state. Somebody who wasn't following leaves
    // without an entry in the chat.
    const wasFollowing = followersIn(call, text('reportID')).includes(accountID);
    unpin(call);
    // Keeping means that the participant entry stays and only its preference turns to hidden;
    // otherwise the person is removed from the chat.
    if (isKept) {
        change.merge(`${REPORT}${text('reportID')}`, {participants: {[accountID]: {notificationPreference: 'hidden'}}});
    } else {
        takeOutOfChat(call, text('reportID'), [accountID]);
    }
    if (isWorkspaceChat) {
        letGo(call, text('reportID'));
    }
    if (wasFollowing) {
        tellOfLeaving(call, text('reportID'));
    }
}

function invite(call: Call<'inviteeEmails' | 'reportID'>) {
    const {accounts} = call.service;
    // A login that nobody has yet gets an account within the same change, so people can be invited
    // before they have ever signed in.
    const people = call.list('inviteeEmails').map((login) => accounts.find(login) ?? accounts.create(call.change, login));
    bringIn(call, call.text('reportID'), people);
}

function changeRoles(call: Call<'memberRoles' | 'reportID'>) {
    const reportID = call.text('reportID');
    const present = fieldsAt(chatOf(call).participants);
    // Only people already in the group are kept, so this can't bring anybody in. Any role but
    // admin is written as member: if 7 and 8 are present and the call names 7 as admin, 8 with an
    // unknown role and 9 as admin, then 7 becomes admin, 8 a member, and 9 is dropped.
    const roles = Object.entries(fieldsAt(call.json('memberRoles'))).filter(([accountID]) => present[accountID]);
    call.change.merge(`${REPORT}${reportID}`, {
        participants: Object.fromEntries(roles.map(([accountID, role]) => [accountID, {role: role === ROLE.ADMIN ? role : ROLE.MEMBER}])),
    });
    // Comes after the merge because it has to judge the roles as they now stand. It is also given
    // the IDs that were just changed.
    keepAnAdmin(
        call,
        reportID,
        roles.map(([accountID]) => accountID),
    );
}

/** Tells in a room what somebody has changed about it, under the ID that their client gave to the entry. */
function tell(
    {service, change, accountID, text}: Call<'reportID'>,
    reportActionID: string,
    actionName: string,
    html: string,
    originalMessage: Fields,
) {
    // Without an ID from the client no entry is added, though the change itself has been made by
    // then.
    if (reportActionID) {
        const entry = comment(service.world, accountID, html, {reportActionID, actionName});
        // Takes lastModified from the entry's own creation time, so that the two agree.
        addAction(service.world, change, text('reportID'), {...entry, originalMessage: {...originalMessage, lastModified: entry.created}});
    }
}

function changeAvatar(call: Call<'file' | 'reportActionID' | 'reportID'>) {
    const {service, change, text, file} = call;
    const picture = file('file');
    // A call without a file removes the picture: null is stored in the report, while the entry in
    // the room carries an empty text instead.
    const avatarUrl = picture ? service.files.add(picture) : null;
    change.merge(`${REPORT}${text('reportID')}`, {avatarUrl});
    tell(
        call,
        text('reportActionID'),
        ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR,
        picture ? 'changed the room avatar' : 'removed the room avatar',
        {avatarURL: avatarUrl ?? ''},
    );
}

function changeDescription(call: Call<'description' | 'reportActionID' | 'reportID'>) {
    const {change, text} = call;
    const description = text('description');
    change.merge(`${REPORT}${text('reportID')}`, {description});
    const html = description ? `set the room description to: ${description}` : 'cleared the room description';
    tell(call, text('reportActionID'), ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION, html, {description});
}

function renameRoom(call: Call<'policyRoomName' | 'renamedRoomReportActionID' | 'reportID'>) {
    const {service, change, text} = call;
    const {policyID, reportName} = chatOf(call);
    // The old name is taken before the merge, since the entry quotes both.
    const [oldName, newName] = [textOf(reportName), text('policyRoomName')];
    // A room may be given the name it already has. Without the first test it would be refused, as
    // the workspace does have a room of that name: itself.
    if (newName !== oldName && hasRoom(service.world, policyID, newName)) {
        refuseName(text('reportID'), 'reportName');
    }
    change.merge(`${REPORT}${text('reportID')}`, {reportName: newName});
    settleRoomName(call, text('reportID'));
    // Both html texts get escaped names because they are markup, while oldName and newName keep
    // the plain text.
    const names = {oldName, newName, html: `Room renamed to ${escapeText(newName)}`};
    const html = `renamed this report. New title is '${escapeText(newName)}' (previously '${escapeText(oldName)}').`;
    tell(call, text('renamedRoomReportActionID'), RENAMED, html, names);
}

/**
 * The two commands send the same list under different names, so the field is given when the table
 * is built and the work is shared.
 */
const remove =
    <Name extends string>(field: Name) =>
    (call: Call<Name | 'reportID'>) => {
        const reportID = call.text('reportID');
        const present = fieldsAt(chatOf(call).participants);
        // IDs arrive as text and are matched against the keys of participants before they become
        // numbers. Repeats and people who aren't in the chat drop out: from 7, 7 and 9 with only 7
        // present, what remains is 7, so nobody is removed or reported twice.
        const people = [...new Set(call.list(field))].filter((accountID) => Object.hasOwn(present, accountID)).map(Number);
        takeOutOfChat(call, reportID, people);
        tellOfMembers(call, reportID, ROOM_CHANGE_LOG.REMOVE_FROM_ROOM, people);
    };

/**
 * Whoever could read a room until now and isn't in it goes where it is closed to them, with its threads: no list of members shows them, so
 * nobody could remove them. Whoever never could read it was invited to a thread alone, and stays there.
 */
function changeVisibility(call: Call<'reportID' | 'visibility'>) {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const reportID = text('reportID');
    // Must be read before the new visibility is merged. Afterwards, those who have just lost the
    // room couldn't be told from those who never could read it.
    const readers = readersAround(world, reportID);
    change.merge(`${REPORT}${reportID}`, {visibility: oneOf(text('visibility'), CONST.REPORT.VISIBILITY)});
    if (!readsFromOutside(world, accountID, reportID) && !followersIn(call, reportID).includes(accountID)) {
        // Whoever closes a room stays in it, for its members to see
        const notificationPreference = usualPreference(chatOf(call));
        change.merge(`${REPORT}${reportID}`, {participants: {[accountID]: {notificationPreference}}});
    }
    // Read again after the merge above, so that it includes the caller who was just added;
    // otherwise they could be taken out of the room they closed.
    const members = followersIn(call, reportID);
    // With readers 1, 2 and 3, members 1 and 2, and a room that 3 can no longer read from outside,
    // only 3 is taken out. If everybody can still read it, the list is empty.
    takeOutOfChat(
        call,
        reportID,
        readers.filter((person) => !members.includes(person) && !readsFromOutside(world, person, reportID)),
    );
}

function addRoom(call: CallOf<'AddWorkspaceRoom'>) {
    const {service, change, accountID, text} = call;
    // Who may post is for admins to say: in a room that only they write in, whoever has made it could neither write nor invite anybody
    const writeCapability = isAdminOf(call, text('policyID')) ? text('writeCapability') : '';
    // The name is checked before the chat is created, so a refused name leaves no room behind.
    if (hasRoom(service.world, text('policyID'), text('reportName'))) {
        refuseName(text('reportID'), 'addWorkspaceRoom');
    }
    // The fields that follow the spread of faceOf win over any of the same name in it. A missing
    // visibility becomes restricted, and an empty write capability becomes all: a member who isn't
    // an admin and asks for a room where only admins write gets one where all may.
    const roomID = createChat(change, {
        reportID: text('reportID'),
        people: [accountID],
        createdActionID: text('createdReportActionID'),
        notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.DAILY,
        fields: {
            chatType: CHAT_TYPE.POLICY_ROOM,
            ownerAccountID: accountID,
            policyID: text('policyID'),
            ...faceOf(service.world, text('policyID')),
            reportName: text('reportName'),
            visibility: oneOf(text('visibility') || RESTRICTED, CONST.REPORT.VISIBILITY),
            writeCapability: oneOf(writeCapability || ALL, CONST.REPORT.WRITE_CAPABILITIES),
            description: text('description'),
        },
    });
    settleRoomName(call, roomID);
}

/**
 * Conditions listed side by side must all hold, and either groups those of which one is enough.
 * Leaving a room and leaving a group share their work and differ only in which chats they accept.
 */
export const roomHandlers: Handlers = {
    [WRITE_COMMANDS.ADD_WORKSPACE_ROOM]: allow(memberOf(), unusedIDs('reportID'), addRoom),
    [WRITE_COMMANDS.LEAVE_ROOM]: allow(seesReport(), either(isOwnMadeRoom, isThread, isGuest), leave),
    [WRITE_COMMANDS.LEAVE_GROUP_CHAT]: allow(seesReport(), isGroup, leave),
    [WRITE_COMMANDS.INVITE_TO_ROOM]: allow(writesIn(), takesGuests, invite),
    [WRITE_COMMANDS.INVITE_TO_GROUP_CHAT]: allow(writesIn(), takesGuests, invite),
    [WRITE_COMMANDS.REMOVE_FROM_ROOM]: allow(seesReport(), takesGuests, keepsOrder, remove('targetAccountIDs')),
    [WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT]: allow(seesReport(), takesGuests, keepsOrder, remove('accountIDList')),
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES]: allow(groupAdmin, changeRoles),
    [WRITE_COMMANDS.UPDATE_ROOM_AVATAR]: allow(writesIn(), either(isGroup, describesRoom), changeAvatar),
    [WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME]: allow(
        seesReport(),
        isKind(CHAT_TYPE.TRIP_ROOM),
        changeReport(({text}) => ({reportName: text('reportName')})),
    ),
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME]: allow(
        seesReport(),
        isGroup,
        changeReport(({text}) => ({reportName: text('reportName')})),
    ),
    [WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME]: allow(seesReport(), adminOfReport(), isOwnMadeRoom, renameRoom),
    [WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION]: allow(writesIn(), describesRoom, changeDescription),
    [WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY]: allow(seesReport(), adminOfReport(), isOwnMadeRoom, changeVisibility),
    [WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY]: allow(
        adminOfReport(),
        seesReport(),
        changeReport(({text}) => ({writeCapability: oneOf(text('writeCapability'), CONST.REPORT.WRITE_CAPABILITIES)})),
    ),
    [WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE]: allow(seesReport(), changePreference),
    // A note is its author's own, and comes with the report
    [WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE]: allow(seesReport(), ({change, accountID, text}) =>
        change.mergeOwn(accountID, `${REPORT}${text('reportID')}`, {privateNotes: {[accountID]: {note: text('privateNotes')}}}),
    ),
    [READ_COMMANDS.GET_REPORT_PRIVATE_NOTE]: allow(seesReport(), ({service, accountID, text}) => {
        const key = `${REPORT}${text('reportID')}`;
        // Reads the caller's own view, so the answer holds the notes as that person has them, and
        // an empty object if there are none. It is returned as an update and changes nothing.
        const {privateNotes = {}} = fieldsAt(service.world.view(accountID, key));
        return {lodexData: [mergeUpdate(key, {privateNotes})]};
    }),
    [WRITE_COMMANDS.TOGGLE_PINNED_CHAT]: allow(seesReport(), ({service, change, accountID, text}) => {
        const key = `${REPORT}${text('reportID')}`;
        // A value that was sent decides by itself, and only the text true pins. Without one the
        // present state is turned round, so sending false twice leaves the chat unpinned, while
        // two calls without a value end where they began.
        const isPinned = text('pinnedValue') ? text('pinnedValue') === 'true' : !fieldsAt(service.world.view(accountID, key)).isPinned;
        change.mergeOwn(accountID, key, {isPinned});
    }),
};
