import {randomBytes} from 'node:crypto';
import {escapeText, showBrackets} from '@commonkit/escapeText';
import {htmlDecode} from '@commonkit/htmlDecode';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ALREADY_EXISTS, isID, refuse} from '../access';
import type {Change} from '../store/Change';
import {timeNow} from '../store/clock';
import {fieldsAt, isFields, textOf, type Fields} from '../store/records';
import {whisperedTo} from '../store/reading';
import type {World} from '../store/World';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {TYPE} = CONST.REPORT.ACTIONS;
const MOST_SHOWN_COMMENTERS = 4;

/** A decimal ID that no other record has. A number holds it exactly. */
export function newID(): string {
    return String(randomBytes(8).readBigUInt64BE() >> 11n);
}

/** A message that is a file and nothing else. */
const FILE_ALONE = /^<(a|video)\b[^>]*\sdata-tallivo-source=[^>]*>[^<]*<\/\1>$/;

/** The plain text of comment HTML, good enough for the preview below a chat's name. */
export function plainText(html: string): string {
    const text = html
        .replace(/<(img|video)\b[^<>]*>([^<]*<\/video>)?/g, '[Attachment]')
        .replace(/<br\s*\/?>|<\/(p|h1|blockquote|pre)>/g, '\n')
        .replace(/<[^<>]+>/g, '');
    return htmlDecode(showBrackets(text)).trim();
}

export function messageOf(action: unknown): Fields {
    const message = fieldsAt(action).message;
    return fieldsAt(Array.isArray(message) ? message[0] : message);
}

/** Whether the message or task of an entry was deleted. One that was only flagged keeps its words. */
const isDeleted = (action: Fields) => !messageOf(action).html;

/** Whether an entry still says something. */
export function isVisible(action: unknown): boolean {
    const {actionName, shouldShow} = fieldsAt(action);
    const message = messageOf(action);
    const {decision} = fieldsAt(message, 'moderationDecision');
    const isHidden =
        !!decision && decision !== CONST.MODERATION.MODERATOR_DECISION_PENDING && decision !== CONST.MODERATION.MODERATOR_DECISION_APPROVED;
    return (
        !isHidden &&
        shouldShow !== false &&
        actionName !== TYPE.CREATED &&
        !message.deleted &&
        (actionName !== TYPE.ADD_COMMENT || !!message.html)
    );
}

/** The entries of a report, newest first. */
export function sortedActions(world: World, reportID: string): Fields[] {
    return Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`))
        .filter(isFields)
        .sort((one, other) => {
            const [a, b] = [textOf(one.created), textOf(other.created)];
            if (a !== b) {
                return a < b ? 1 : -1;
            }
            return textOf(one.reportActionID) < textOf(other.reportActionID) ? 1 : -1;
        });
}

/** What the inbox shows of a report's newest entry. */
export function lastMessageFields(action: Fields | undefined): Fields {
    const message = messageOf(action);
    const text = textOf(message.text) || plainText(textOf(message.html));
    return {
        lastMessageText: text,
        lastMessageHtml: textOf(message.html) || escapeText(text),
        lastActorAccountID: action?.actorAccountID ?? 0,
        lastVisibleActionCreated: textOf(action?.created),
        lastActionType: textOf(action?.actionName),
    };
}

/** An offer to move a tracked expense is no news in the chat of whoever tracks it. */
const isForAll = (action: Fields) =>
    isVisible(action) && whisperedTo(action).length === 0 && action.actionName !== TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER;

/** The same of a whole report. Where nothing is left to read, it stands in the inbox by the time at which it was opened. */
export function newestMessageFields(world: World, reportID: string): Fields {
    const actions = sortedActions(world, reportID);
    const newest = actions.find(isForAll);
    return {...lastMessageFields(newest), lastVisibleActionCreated: textOf((newest ?? actions.at(-1))?.created)};
}

export function refreshLastMessage(world: World, change: Change, reportID: string) {
    change.merge(`${REPORT}${reportID}`, newestMessageFields(world, reportID));
}

export function createdAction(accountID: number, created: string, reportActionID = newID()): Fields {
    return {
        reportActionID,
        actionName: TYPE.CREATED,
        actorAccountID: accountID,
        created,
        automatic: false,
        shouldShow: true,
        person: [],
        message: [{type: 'TEXT', style: 'normal', text: ' created this report'}],
    };
}

export interface NewChat {
    reportID?: string;
    /** Everybody in it, whoever opens it first. */
    people: number[];
    createdActionID?: string;
    /** How people hear of what is said. */
    notificationPreference?: string;
    /** Further fields of the report. */
    fields?: Fields;
}

/** Opens a chat and gives its ID. Everybody hears of it when something is said. */
export function createChat(
    change: Change,
    {reportID: wantedID, people, createdActionID, notificationPreference = 'always', fields}: NewChat,
): string {
    change.claimIDs(wantedID, createdActionID);
    const reportID = wantedID || newID();
    const created = timeNow();
    const isGroup = fields?.chatType === CONST.REPORT.CHAT_TYPE.GROUP;
    const participants = Object.fromEntries(
        people.map((accountID, position) => [
            accountID,
            {notificationPreference, ...(isGroup ? {role: position ? CONST.REPORT.ROLE.MEMBER : CONST.REPORT.ROLE.ADMIN} : {})},
        ]),
    );
    change.set(`${REPORT_ACTIONS}${reportID}`, null);
    change.set(`${REPORT}${reportID}`, {
        reportID,
        type: CONST.REPORT.TYPE.CHAT,
        reportName: 'Chat Report',
        policyID: CONST.POLICY.ID_FAKE,
        ownerAccountID: 0,
        stateNum: 0,
        statusNum: 0,
        isPinned: false,
        participants,
        lastVisibleActionCreated: created,
        lastReadTime: created,
        lastMessageText: '',
        ...fields,
    });
    const action = createdAction(people[0] ?? 0, created, createdActionID || undefined);
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(action.reportActionID)]: action});
    return reportID;
}

/** Far more than a client sends, markup included. An endless text would hold up the window of everybody who reads it. */
const LONGEST_TEXT = 4 * CONST.MAX_COMMENT_LENGTH;

export function checkLength(html: string) {
    if (html.length > LONGEST_TEXT) {
        refuse('The text is too long');
    }
}

export function comment(world: World, accountID: number, html: string, fields: Fields = {}): Fields {
    checkLength(html);
    const person = fieldsAt(world.shared(LODEXKEYS.PERSONAL_DETAILS_LIST)[accountID]);
    return {
        reportActionID: newID(),
        actionName: TYPE.ADD_COMMENT,
        actorAccountID: accountID,
        person: [{type: 'TEXT', style: 'strong', text: textOf(person.displayName)}],
        avatar: textOf(person.avatar),
        automatic: false,
        shouldShow: true,
        // Whoever plants hundreds of old entries takes no moment away from the new ones
        created: fields.created ?? timeNow(),
        message: [{type: 'COMMENT', html, text: FILE_ALONE.test(html) ? CONST.ATTACHMENT_MESSAGE_TEXT : plainText(html), isEdited: false}],
        originalMessage: {html, whisperedTo: []},
        ...fields,
    };
}

/**
 * Until when somebody has read a report in which they take a step now. What others wrote there stays unread, since a report is also approved
 * from a list. A client takes every step for reading, so it is told this.
 */
export function readTimeAfter(world: World, accountID: number, reportID: string, stepTime: unknown): unknown {
    const {lastReadTime, lastVisibleActionCreated} = fieldsAt(world.view(accountID, `${REPORT}${reportID}`));
    return textOf(lastReadTime) < textOf(lastVisibleActionCreated) ? lastReadTime : stepTime;
}

/** Who took the step that an entry tells of. The preview of a report has its owner's name, but moves with whoever adds to the report. */
export const doerOf = ({actionName, actorAccountID, childLastActorAccountID}: Fields) =>
    Number((actionName === TYPE.REPORT_PREVIEW && childLastActorAccountID) || actorAccountID);

/** Adds an entry to a report, and counts it at the entry that the report hangs from. Whoever writes has read what others wrote. */
export function addAction(
    world: World,
    change: Change,
    reportID: string,
    action: Fields,
    isAllRead = action.actionName === TYPE.ADD_COMMENT,
) {
    const accountID = doerOf(action);
    const reportActionID = textOf(action.reportActionID);
    if (!isID(reportActionID)) {
        refuse('An entry needs an ID');
    }
    // An entry may move, once it has left its old place
    if (world.shared(`${REPORT_ACTIONS}${world.index.reportOfAction.get(reportActionID)}`)[reportActionID]) {
        refuse(ALREADY_EXISTS);
    }
    const lastReadTime = isAllRead ? action.created : readTimeAfter(world, accountID, reportID, action.created);
    change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: action});
    change.merge(`${REPORT}${reportID}`, lastMessageFields(action));
    // Whoever has just left keeps no part of the chat
    if (world.canSee(accountID, `report_${reportID}`)) {
        change.mergeOwn(accountID, `${REPORT}${reportID}`, {lastReadTime});
    }
    const parents = entriesAbove(world, reportID);
    let added = 1;
    // A comment counts at every message above it, a step of the system only where it happened
    for (const {key, entry} of action.actionName === TYPE.ADD_COMMENT ? parents : parents.slice(0, 1)) {
        const count = Number(entry.childVisibleActionCount ?? 0);
        const oldest = textOf(entry.childOldestFourAccountIDs).split(',').filter(Boolean);
        const isNew = oldest.length < MOST_SHOWN_COMMENTERS && !oldest.includes(String(accountID));
        change.merge(key, {
            [textOf(entry.reportActionID)]: {
                childVisibleActionCount: count + added,
                childCommenterCount: Number(entry.childCommenterCount ?? 0) + (isNew ? 1 : 0),
                childOldestFourAccountIDs: (isNew ? [...oldest, accountID] : oldest).join(','),
                childLastVisibleActionCreated: action.created,
            },
        });
        // A deleted message stands in its chat again once it has a reply
        added += count === 0 && isDeleted(entry) ? 1 : 0;
    }
}

/** The entries that a report grew out of, the nearest first, each with the key of its chat's entries. */
export function entriesAbove(world: World, reportID: string): Array<{key: string; entry: Fields}> {
    const entries: Array<{key: string; entry: Fields}> = [];
    const seen = new Set<string>();
    for (let current = reportID; !seen.has(current); current = textOf(world.report(current)?.parentReportID)) {
        seen.add(current);
        const {parentReportID, parentReportActionID} = world.report(current) ?? {};
        const key = `${REPORT_ACTIONS}${textOf(parentReportID)}`;
        const entry = world.shared(key)[textOf(parentReportActionID)];
        if (!isFields(entry) || !entry.reportActionID) {
            break;
        }
        entries.push({key, entry});
    }
    return entries;
}

/** Takes a deleted comment out of the counts above it. */
export function uncountReply(world: World, change: Change, reportID: string) {
    const {lastVisibleActionCreated} = world.report(reportID) ?? {};
    let gone = 1;
    for (const {key, entry} of entriesAbove(world, reportID)) {
        const count = Number(entry.childVisibleActionCount ?? 0);
        const left = Math.max(0, count - gone);
        change.merge(key, {
            [textOf(entry.reportActionID)]: {
                childVisibleActionCount: left,
                childLastVisibleActionCreated: lastVisibleActionCreated,
                ...(left === 0 && count > 0 && {childCommenterCount: 0, childOldestFourAccountIDs: ''}),
            },
        });
        // A deleted message only stood for its replies, and goes with the last one
        gone += left === 0 && isDeleted(entry) ? 1 : 0;
    }
}

/** The chat that has exactly these people and no other purpose. */
export function chatBetween(world: World, people: number[]): string | undefined {
    const wanted = people.map(String).sort().join();
    return world.homesOf(people[0] ?? 0, 'report_').find((reportID) => {
        const {type, chatType, parentReportID, participants} = world.report(reportID) ?? {};
        return (
            type === CONST.REPORT.TYPE.CHAT && !chatType && !parentReportID && Object.keys(fieldsAt(participants)).sort().join() === wanted
        );
    });
}
