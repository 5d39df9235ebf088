import {escapeText, unescapeText} from '@commonkit/escapeText';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isLogin} from '../../Accounts';
import {allow, refuse, roleIn, seesEntry, writesIn} from '../../access';
import {addresseesIn, callTo, faceOf, settleWorkspace, submittedWords} from '../../books';
import {comment, createChat, isVisible, messageOf, sortedActions} from '../../chats/chats';
import type {Call, Handlers, Work} from '../../Command';
import {introduce, inviteesOf} from '../../chats/invitees';
import {letHear} from '../../chats/letHear';
import {findRoom, hasRoom} from '../../chats/policyRooms';
import {followersOf, hearsNames, mayRead, peopleIn} from '../../store/reading';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {bringIn} from './memberEntries';
import {settleRoomName} from './settledQuestions';
import {addMembers} from '../workspaces/membership';
import {entryOf} from '../workspaces/values';
import {workspaceOf} from '../workspaces/workspace';

/** What follows when a message names people or rooms. */

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {TYPE} = CONST.REPORT.ACTIONS;
const {CHAT_TYPE} = CONST.REPORT;
/** A number alone is mostly that of an invoice or an order. */
const NEW_ROOM_NAME = /<mention-report>(#(?=[\d-]*\p{Ll})[\p{Ll}\d-]{1,80})<\/mention-report>/gu;

/** Asks the author something. The chat's last message stays what it was, since nobody else sees the question. */
function whisper({service, change, accountID}: Call, reportID: string, actionName: string, html: string, payload: Fields) {
    const originalMessage = {...payload, whisperedTo: [accountID]};
    const entry = comment(service.world, CONST.ACCOUNT_ID.VALETOR, html, {actionName, originalMessage});
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(entry.reportActionID)]: entry});
}

const administersChat = (call: Call, {chatType, policyID}: Fields) =>
    chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && roleIn(call, textOf(policyID)) === CONST.POLICY.ROLE.ADMIN;

/** Threads take guests. Below a member's chat with the workspace only its admins are asked, who may also invite to that. */
const isOpenThread = ({type, chatType, parentReportID}: Fields) =>
    type === CONST.REPORT.TYPE.CHAT && !!parentReportID && chatType !== CHAT_TYPE.POLICY_EXPENSE_CHAT;

/** Somebody who may no longer write there can still edit what they wrote, and answer an old question. */
const mayInvite = (call: Call, report: Fields) =>
    writesIn<never>(() => textOf(report.reportID)).holds(call) &&
    (report.chatType === CHAT_TYPE.POLICY_ROOM ||
        report.chatType === CHAT_TYPE.GROUP ||
        isOpenThread(report) ||
        administersChat(call, report));

const isForAll = (html: string) => html.includes('<mention-here>');

/** Those whom a message names by their accounts. */
export const mentionedIDs = (html: string) => Array.from(html.matchAll(/<mention-user accountID=["']?(\d+)/g), ([, id]) => Number(id));

const loginsIn = (html: string) => [...html.matchAll(/<mention-user>@(.*?)<\/mention-user>/g)].map(([, login = '']) => unescapeText(login));

/** Anybody can guess an ID, but whoever is invited into a chat is known to those in it. */
function findNamed({service, accountID}: Call, html: string): Set<number> {
    const byID = mentionedIDs(html).filter((person) => service.world.knows(accountID, person));
    const byLogin = loginsIn(html).flatMap((login) => service.accounts.find(login) ?? []);
    return new Set([...byID, ...byLogin]);
}

/** People can be invited by their address before they have ever been here, as anywhere else. An address that was given up stays free. */
function meetNamed({service: {accounts, world}, change}: Call, html: string) {
    const logins = new Set(loginsIn(html).map((login) => accounts.normalize(login)));
    const isNew = (login: string) => isLogin(login) && accounts.find(login) === undefined && !world.index.accountOfLogin.has(login);
    accounts.createAll(change, [...logins].filter(isNew));
}

/**
 * Marks the chat for those in it whom a message names, and asks about people who are not in it and rooms that don't exist. An edited message
 * does so for the names that it did not have before.
 */
export function noteMentions(call: Call, reportID: string, html: string, created: string, former = '') {
    const {service, accountID} = call;
    const report = service.world.report(reportID) ?? {};
    if (mayInvite(call, report)) {
        meetNamed(call, html);
    }
    const formerlyNamed = findNamed(call, former);
    const named = [...findNamed(call, html)].filter((person) => service.accounts.loginOf(person) && !formerlyNamed.has(person));
    const called = new Set([
        ...(isForAll(html) && !isForAll(former) ? followersOf(report) : []),
        ...named.filter((person) => hearsNames(service.world, person, report)),
    ]);
    called.delete(accountID);
    for (const person of called) {
        callTo(call, reportID, person, created);
    }

    const inviteeAccountIDs = named.filter((person) => person !== accountID && !called.has(person));
    if (inviteeAccountIDs.length > 0 && mayInvite(call, report)) {
        whisper(call, reportID, TYPE.ACTIONABLE_MENTION_WHISPER, 'Not everybody you mentioned is in this room.', {inviteeAccountIDs});
        call.change.tell(accountID, LODEXKEYS.PERSONAL_DETAILS_LIST, introduce(service, accountID, inviteeAccountIDs, html));
    }
    const roomNames = new Set(roleIn(call, textOf(report.policyID)) ? [...html.matchAll(NEW_ROOM_NAME)].map(([, name = '']) => name) : []);
    const isNews = (name: string) => !former.includes(`>${name}<`) && !hasRoom(service.world, report.policyID, name);
    for (const roomName of [...roomNames].filter(isNews)) {
        const question = `Heads up, ${escapeText(roomName)} doesn't exist yet. Do you want to create it?`;
        whisper(call, reportID, TYPE.ACTIONABLE_REPORT_MENTION_WHISPER, question, {roomName});
    }
}

/** Nobody is called to a message that is gone or names them no more; the newest one left that is for them calls them instead. */
export function forgetMentions(call: Call, reportID: string, created: unknown) {
    const {world} = call.service;
    const key = `${REPORT}${reportID}`;
    const called = peopleIn(world.report(reportID) ?? {}).filter(
        (person) => fieldsAt(world.view(person, key)).lastMentionedTime === created,
    );
    if (called.length === 0) {
        return;
    }
    const submitted = submittedWords(world, reportID);
    const addressees = addresseesIn(world, reportID, Number(submitted[0]?.actorAccountID));
    const left = sortedActions(world, reportID)
        .filter((entry) => entry.actionName === TYPE.ADD_COMMENT && isVisible(entry))
        .map((entry) => ({
            author: Number(entry.actorAccountID),
            time: textOf(entry.created),
            html: textOf(messageOf(entry).html),
            isSubmitted: submitted.includes(entry),
        }))
        .filter(({isSubmitted, html}) => isSubmitted || html.includes('<mention-'));
    for (const person of called) {
        const isForThem = (isSubmitted: boolean, html: string) =>
            isForAll(html) || findNamed(call, html).has(person) || (isSubmitted && addressees.includes(person));
        const earlier = left.find(({author, isSubmitted, html}) => author !== person && isForThem(isSubmitted, html));
        call.change.mergeOwn(person, key, {lastMentionedTime: earlier?.time ?? null});
    }
}

type Outcome = (call: Call, report: Fields, question: Fields) => void;

const nothing: Outcome = () => {};

/** Takes the answer to a question, once and from the one who was asked. `outcomes` has the answers of each kind of question. */
function answer(outcomes: Record<string, Record<string, Outcome>>): Work<'reportActionID' | 'resolution'> {
    return (call) => {
        const {service, change, accountID, text} = call;
        const reportActionID = text('reportActionID');
        const reportID = service.world.index.reportOfAction.get(reportActionID) ?? '';
        const entry = fieldsAt(service.world.shared(`${REPORT_ACTIONS}${reportID}`), reportActionID);
        const question = fieldsAt(entry.originalMessage);
        const resolution = text('resolution');
        const outcome = entryOf(entryOf(outcomes, textOf(entry.actionName)), resolution);
        if (!outcome || question.resolution || ![question.whisperedTo].flat().includes(accountID)) {
            refuse('There is nothing to answer');
        }
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {originalMessage: {resolution}}});
        outcome(call, service.world.report(reportID) ?? {}, question);
    };
}

/** Calls people to the message that names them as if they had been there. */
const inviteToChat: Outcome = (call, report, question) => {
    if (!mayInvite(call, report)) {
        refuse('You cannot invite anybody to this chat');
    }
    const reportID = textOf(report.reportID);
    const invitees = inviteesOf(question);
    bringIn(call, reportID, invitees);
    const messages = sortedActions(call.service.world, reportID).filter(isVisible);
    for (const person of invitees) {
        const naming = messages.find((entry) => findNamed(call, textOf(messageOf(entry).html)).has(person));
        if (naming) {
            callTo(call, reportID, person, textOf(naming.created));
        }
    }
};

/** People submit expenses in a workspace chat of their own, so they join the workspace and not this chat. */
const inviteToWorkspace: Outcome = (call, report, question) => {
    if (!administersChat(call, report)) {
        refuse('Only an admin can add members to the workspace');
    }
    const workspace = workspaceOf(call, textOf(report.policyID));
    const invitees = inviteesOf(question);
    addMembers(
        workspace,
        invitees.map((accountID) => ({accountID, role: CONST.POLICY.ROLE.USER})),
    );
    settleWorkspace(call, workspace.policyID);
    const names = invitees.map((accountID) => `<mention-user accountID="${accountID}"></mention-user>`).join(', ');
    const news = `${names} can now submit expenses to ${escapeText(workspace.policy.name)} in their own workspace chat.`;
    whisper(call, textOf(report.reportID), TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER, news, {});
};

/** A colleague may have made it since, in a chat that the asker is not in. Then they come into it. */
const createRoom: Outcome = (call, {policyID}, {roomName}) => {
    const {service, change, accountID} = call;
    const {world} = service;
    const madeID = findRoom(world, policyID, textOf(roomName));
    if (!roleIn(call, textOf(policyID)) || (madeID && !mayRead(world, accountID, madeID))) {
        refuse('This room cannot be created');
    }
    const rights = {visibility: CONST.REPORT.VISIBILITY.RESTRICTED, writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ALL};
    const roomID =
        madeID ??
        createChat(change, {
            people: [accountID],
            fields: {
                chatType: CHAT_TYPE.POLICY_ROOM,
                ownerAccountID: accountID,
                policyID,
                ...faceOf(world, textOf(policyID)),
                reportName: roomName,
                ...rights,
            },
        });
    letHear(call, roomID, accountID);
    settleRoomName(call, roomID);
};

export const mentionHandlers: Handlers = {
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER]: allow(
        seesEntry(),
        answer({
            [TYPE.ACTIONABLE_MENTION_WHISPER]: {invited: inviteToChat, inviteToSubmitExpense: inviteToWorkspace, nothing},
            [TYPE.ACTIONABLE_MENTION_INVITE_TO_SUBMIT_EXPENSE_CONFIRM_WHISPER]: {done: nothing},
        }),
    ),
    [WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER]: allow(
        seesEntry(),
        answer({[TYPE.ACTIONABLE_REPORT_MENTION_WHISPER]: {created: createRoom, nothing}}),
    ),
};
