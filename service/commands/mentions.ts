/*
 * Reads the mentions in a message's HTML and acts on them. Members of the chat get a time of last
 * mention, while outsiders and unknown rooms lead to a question whispered to the author. The
 * question is stored as a report action that carries the people or the room it is about, and the
 * answering handlers read that payload back from the store, so the request only has to name the
 * action and the choice. The answer is written into the same action, which bars a second one.
 */
import {escapeText} from '@commonkit/escapeText';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, refuse, roleIn, seesEntry} from '../access';
import {comment, createChat} from '../chats';
import type {Call, Handlers, Work} from '../Command';
import {fieldsAt, textOf, type Fields} from '../records';

/** What follows when a message names people or rooms. */

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {TYPE} = CONST.REPORT.ACTIONS;
const {CHAT_TYPE} = CONST.REPORT;
/**
 * The captured name keeps its `#`, because it is compared with `reportName` as it stands. Only
 * lowercase letters, digits and hyphens match, so `#new-york` is found and `#New-York` is passed
 * over.
 */
const ROOM_NAME = /<mention-report>(#[\p{Ll}\d-]{1,80})<\/mention-report>/gu;

/**
 * Participants are keyed by account ID, and object keys are strings, so they must become numbers
 * before `includes` can match them.
 */
const membersOf = (report: Fields) => Object.keys(fieldsAt(report.participants)).map(Number);

/** Asks the author something. The chat's last message stays what it was, since nobody else sees the question. */
function whisper({service, change, accountID}: Call, reportID: string, actionName: string, html: string, payload: Fields) {
    // `answer` checks `whisperedTo` to learn who may reply, and hands the rest of the payload to
    // the work that a yes sets off.
    const originalMessage = {...payload, whisperedTo: [accountID]};
    const entry = comment(service.world, CONST.ACCOUNT_ID.VALETOR, html, {actionName, originalMessage});
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(entry.reportActionID)]: entry});
}

/**
 * Workspace and name must both match, so a room of the same name in another workspace doesn't
 * count.
 */
function hasRoom({service: {world}, accountID}: Call, policyID: unknown, name: string): boolean {
    return world.homesOf(accountID, REPORT).some((id) => world.report(id)?.policyID === policyID && world.report(id)?.reportName === name);
}

/** Marks the chat for those in it whom a message names, and asks about people who are not in it and rooms that don't exist. */
export function noteMentions(call: Call, reportID: string, html: string, created: unknown) {
    const {service, change, accountID} = call;
    const report = service.world.report(reportID) ?? {};
    const members = membersOf(report);
    // The quotes are optional: `accountID=7` and `accountID="7"` both give 7.
    const byID = [...html.matchAll(/<mention-user accountID=["']?(\d+)/g)].map(([, id]) => Number(id));
    // A login without an account yields an empty list, which `flatMap` drops.
    const byLogin = [...html.matchAll(/<mention-user>@(.*?)<\/mention-user>/g)].flatMap(
        ([, login = '']) => service.accounts.find(login) ?? [],
    );
    const named = new Set([...byID, ...byLogin]);
    const isForAll = html.includes('<mention-here>');
    // With members 1, 2 and 3 and author 1, `<mention-here>` marks 2 and 3. Naming 3 and 9 marks
    // only 3, and 9 is left for the question below. Authors never mark themselves.
    for (const person of members.filter((member) => member !== accountID && (isForAll || named.has(member)))) {
        change.mergeOwn(person, `${REPORT}${reportID}`, {lastMentionedTime: created});
    }

    // An ID without a login is dropped, so a made-up number in the HTML doesn't end up in an
    // invitation.
    const inviteeAccountIDs = [...named].filter((person) => !members.includes(person) && service.accounts.loginOf(person));
    // Other kinds of chat get no question about outsiders.
    if (inviteeAccountIDs.length > 0 && (report.chatType === CHAT_TYPE.POLICY_ROOM || report.chatType === CHAT_TYPE.GROUP)) {
        whisper(call, reportID, TYPE.ACTIONABLE_MENTION_WHISPER, 'Not everybody you mentioned is in this room.', {inviteeAccountIDs});
    }
    // An author without a role in the chat's workspace is asked about no rooms. The set makes a
    // room that is named twice lead to one question.
    const roomNames = new Set(roleIn(call, textOf(report.policyID)) ? [...html.matchAll(ROOM_NAME)].map(([, name = '']) => name) : []);
    for (const roomName of [...roomNames].filter((name) => !hasRoom(call, report.policyID, name))) {
        const question = `Heads up, ${escapeText(roomName)} doesn't exist yet. Do you want to create it?`;
        // The payload keeps the name unescaped, since it becomes the `reportName` of the new room;
        // only the HTML of the question needs escaping.
        whisper(call, reportID, TYPE.ACTIONABLE_REPORT_MENTION_WHISPER, question, {roomName});
    }
}

/** Takes the answer to a question, once and from the one who was asked. */
function answer(actionName: string, yes: string, work: (call: Call, report: Fields, question: Fields) => void): Work {
    return (call) => {
        const {service, change, accountID, text} = call;
        const reportActionID = text('reportActionID');
        // The report is looked up from the action, so the two always belong together.
        const reportID = service.world.index.reportOfAction.get(reportActionID) ?? '';
        const entry = fieldsAt(service.world.shared(`${REPORT_ACTIONS}${reportID}`), reportActionID);
        const question = fieldsAt(entry.originalMessage);
        const resolution = text('resolution');
        // Wrapping and flattening lets `whisperedTo` be a list or a single ID.
        const isAsked = entry.actionName === actionName && [question.whisperedTo].flat().includes(accountID);
        // A stored `resolution` means that the question was answered before, with either choice.
        if (!isAsked || question.resolution || (resolution !== yes && resolution !== 'nothing')) {
            refuse('There is nothing to answer');
        }
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {originalMessage: {resolution}}});
        if (resolution === yes) {
            work(call, service.world.report(reportID) ?? {}, question);
        }
    };
}

export const mentionHandlers: Handlers = {
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER]: allow(
        seesEntry(),
        answer(TYPE.ACTIONABLE_MENTION_WHISPER, 'invited', ({change}, report, {inviteeAccountIDs}) => {
            // People who have joined since the question was asked are left out, because the merge
            // below would otherwise reset their role and notification preference.
            const newcomers = [inviteeAccountIDs]
                .flat()
                .map(Number)
                .filter((person) => !membersOf(report).includes(person));
            const member = {notificationPreference: 'always', role: CONST.REPORT.ROLE.MEMBER};
            change.merge(`${REPORT}${textOf(report.reportID)}`, {
                participants: Object.fromEntries(newcomers.map((person) => [person, member])),
            });
        }),
    ),
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER]: allow(
        seesEntry(),
        answer(TYPE.ACTIONABLE_REPORT_MENTION_WHISPER, 'created', (call, {policyID}, {roomName}) => {
            // Checked again at this point, since the role may be gone or the room may have been
            // made between question and answer.
            if (!roleIn(call, textOf(policyID)) || hasRoom(call, policyID, textOf(roomName))) {
                refuse('This room cannot be created');
            }
            const rights = {visibility: CONST.REPORT.VISIBILITY.RESTRICTED, writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ALL};
            createChat(call.change, {
                people: [call.accountID],
                fields: {chatType: CHAT_TYPE.POLICY_ROOM, policyID, reportName: roomName, ...rights},
            });
        }),
    ),
};
