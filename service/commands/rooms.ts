/*
 * Handles the commands for rooms and group chats: making them, joining and leaving, names and
 * other settings, private notes and pins. Most handlers are built by one helper, which checks that
 * the sender can see the report and then merges the fields a small callback gives, for everybody.
 * Notes and pins skip that helper and go into the sender's own copy of the report.
 */
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, ALREADY_EXISTS, signedIn} from '../access';
import {createChat} from '../chats';
import type {Answer, Call, Work, Handlers} from '../Command';
import {fieldsAt, mergeUpdate, textOf} from '../records';

const {REPORT} = LODEXKEYS.DARUZUZION;

/** Changes a report for everybody in it, when the sender is one of them. */
function changeReport(fieldsOf: (call: Call) => Record<string, unknown>): Work {
    // The callback gives only the fields that change, and the check is the same for all commands
    // built this way.
    return (call) => {
        const reportID = call.text('reportID');
        if (!call.service.world.canSee(call.accountID, `report_${reportID}`)) {
            return {jsonCode: 403, message: 'Not allowed here'};
        }
        // The fields are worked out only after the check, which matters for invite: its callback
        // may create accounts, and a refused call must not.
        call.change.merge(`${REPORT}${reportID}`, fieldsOf(call));
    };
}

/**
 * A null takes the participant out; the others aren't named and so stay.
 */
const leave = changeReport(({accountID}) => ({participants: {[accountID]: null}}));

const invite = changeReport(({service, change, list}) => {
    const {accounts} = service;
    // A login nobody has yet gets an account at once, because participants are keyed by account
    // ID.
    const people = list('inviteeEmails').map((login) => accounts.find(login) ?? accounts.create(change, login));
    return {
        participants: Object.fromEntries(
            people.map((accountID) => [accountID, {notificationPreference: 'always', role: CONST.REPORT.ROLE.MEMBER}]),
        ),
    };
});

/**
 * The commands name their list of account IDs differently, so the field is a parameter. An empty
 * list gives no participants and changes nobody.
 */
const remove = (field: string) =>
    changeReport(({list}) => ({participants: Object.fromEntries(list(field).map((accountID) => [accountID, null]))}));

function addRoom({service, change, accountID, text}: Call): Answer | void {
    const {world} = service;
    const policyID = text('policyID');
    // The client chooses the ID, so one that is taken is turned down before anything is written
    // over it.
    if (world.report(text('reportID'))) {
        return ALREADY_EXISTS;
    }
    if (!world.canSee(accountID, `policy_${policyID}`)) {
        return {jsonCode: 403, message: 'Not allowed here'};
    }
    // The maker is the only member at first. Without a write capability everybody may write.
    createChat(change, {
        reportID: text('reportID'),
        people: [accountID],
        createdActionID: text('createdReportActionID'),
        fields: {
            chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM,
            policyID,
            reportName: text('reportName'),
            visibility: text('visibility'),
            writeCapability: text('writeCapability') || CONST.REPORT.WRITE_CAPABILITIES.ALL,
            description: text('description'),
        },
    });
}

/**
 * For all of these allow asks just for a signed-in sender; whether they can see the report is
 * checked inside changeReport.
 */
export const roomHandlers: Handlers = {
    [WRITE_COMMANDS.ADD_WORKSPACE_ROOM]: allow(signedIn, addRoom),
    [WRITE_COMMANDS.LEAVE_ROOM]: allow(signedIn, leave),
    [WRITE_COMMANDS.LEAVE_GROUP_CHAT]: allow(signedIn, leave),
    [WRITE_COMMANDS.INVITE_TO_ROOM]: allow(signedIn, invite),
    [WRITE_COMMANDS.INVITE_TO_GROUP_CHAT]: allow(signedIn, invite),
    [WRITE_COMMANDS.REMOVE_FROM_ROOM]: allow(signedIn, remove('targetAccountIDs')),
    [WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT]: allow(signedIn, remove('accountIDList')),
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES]: allow(
        signedIn,
        changeReport(({json}) => ({
            participants: Object.fromEntries(Object.entries(fieldsAt(json('memberRoles'))).map(([accountID, role]) => [accountID, {role}])),
        })),
    ),
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME]: allow(
        signedIn,
        changeReport(({text}) => ({reportName: text('reportName')})),
    ),
    [WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME]: allow(
        signedIn,
        changeReport(({text}) => ({reportName: text('policyRoomName') || text('reportName')})),
    ),
    [WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION]: allow(
        signedIn,
        changeReport(({text}) => ({description: text('description')})),
    ),
    [WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY]: allow(
        signedIn,
        changeReport(({text}) => ({visibility: text('visibility')})),
    ),
    [WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY]: allow(
        signedIn,
        changeReport(({text}) => ({writeCapability: text('writeCapability')})),
    ),
    [WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE]: allow(
        signedIn,
        changeReport(({accountID, text}) => ({
            participants: {[accountID]: {notificationPreference: text('notificationPreference')}},
        })),
    ),
    // A note is its author's own, and comes with the report
    [WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE]: allow(signedIn, ({change, accountID, text}) =>
        change.mergeOwn(accountID, `${REPORT}${text('reportID')}`, {privateNotes: {[accountID]: {note: text('privateNotes')}}}),
    ),
    [READ_COMMANDS.GET_REPORT_PRIVATE_NOTE]: allow(signedIn, ({service, accountID, text}) => {
        const key = `${REPORT}${text('reportID')}`;
        // Read from the sender's own view, where the command above stores the note. Without notes
        // the answer is an empty object.
        const {privateNotes = {}} = fieldsAt(service.world.view(accountID, key));
        return {lodexData: [mergeUpdate(key, {privateNotes})]};
    }),
    [WRITE_COMMANDS.TOGGLE_PINNED_CHAT]: allow(signedIn, ({service, change, accountID, text}) => {
        const key = `${REPORT}${textOf(text('reportID'))}`;
        // A sent value decides: 'true' pins, any other text unpins. Without one the present state
        // is turned round, so a pinned chat becomes unpinned.
        const isPinned = text('pinnedValue') ? text('pinnedValue') === 'true' : !fieldsAt(service.world.view(accountID, key)).isPinned;
        // Pins are personal, so the others in the chat see no change.
        change.mergeOwn(accountID, key, {isPinned});
    }),
};
