import {cloneDeepWith, mapValues, omit, once} from 'es-toolkit';
import {escapeText, unescapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {UNSEEN_BY_CUSTOMERS} from '@src/constants/EXPENSE_FIELDS';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {VISITOR_ID} from './Directory';
import {fieldsAt, isFields, textOf, type Fields} from './records';
import type {World} from './World';

/**
 * Who reads what. Opening, pushing, searching, notifying and loading files all ask here.
 *
 * - A report: whoever is in it, whoever it is open to, and whoever reads what it hangs from.
 * - An entry: whoever reads its report, and whoever is in its thread. A whisper: of them only those whom it is for.
 * - What is said in a report is told to whoever follows it, and a name also to those who look after it or follow what it hangs from. So are
 *   the words of its submitter to whoever looks after it.
 * - An expense: whoever reads its report, and whoever is in its thread. How an invoice is filed: only those whom it does not bill.
 * - A file: whoever reads an entry, expense or description with its address, or has it among their own records.
 */

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {CHAT_TYPE, TYPE} = CONST.REPORT;
const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
const {PUBLIC, PUBLIC_ANNOUNCE, RESTRICTED} = CONST.REPORT.VISIBILITY;

/** Whether a room is open to somebody whom nobody has invited. */
export const isOpenTo = (world: World, accountID: number, {visibility, policyID}: Fields): boolean =>
    visibility === PUBLIC ||
    visibility === PUBLIC_ANNOUNCE ||
    (visibility === RESTRICTED && world.canSee(accountID, `policy_${textOf(policyID)}`));

/** Whether somebody reads a report also when they are not in it. */
export function readsFromOutside(world: World, accountID: number, reportID: string): boolean {
    const report = world.report(reportID) ?? {};
    return isOpenTo(world, accountID, report) || (!!report.parentReportID && mayRead(world, accountID, textOf(report.parentReportID)));
}

export const mayRead = (world: World, accountID: number, reportID: string): boolean =>
    world.canSee(accountID, `report_${reportID}`) || readsFromOutside(world, accountID, reportID);

export const peopleIn = ({participants}: Fields): number[] => Object.keys(fieldsAt(participants)).map(Number);

const peopleAround = (world: World, reportID: string): number[] => [
    ...peopleIn(world.report(reportID) ?? {}),
    ...world.reportsBelow(reportID).flatMap((below) => peopleAround(world, textOf(below.reportID))),
];

/** Who reads a report, of all who are in it or in something that hangs from it. Guests in a thread alone do not. */
export const readersAround = (world: World, reportID: string): number[] =>
    [...new Set(peopleAround(world, reportID))].filter((accountID) => mayRead(world, accountID, reportID));

/** Who hears of what is said in a report. Others in it have left, or only look in. */
export const followersOf = (report: Fields): number[] =>
    peopleIn(report).filter((accountID) => fieldsAt(report.participants, `${accountID}`).notificationPreference !== HIDDEN);

const OVERSEEN: unknown[] = [CHAT_TYPE.POLICY_EXPENSE_CHAT, CHAT_TYPE.TRIP_ROOM, CHAT_TYPE.INVOICE];

/** Approvers and admins are in the chats, trips and reports of others without following them, and everybody in a chat is in its tasks. */
const hasOnlookers = (world: World, {type, chatType, parentReportID}: Fields): boolean =>
    type !== TYPE.CHAT ||
    OVERSEEN.includes(chatType) ||
    (!!parentReportID && hasOnlookers(world, world.report(textOf(parentReportID)) ?? {}));

/**
 * Whether somebody is in a report or in what it hangs from, or is a colleague to whom that is open. Others may look into a public room, and
 * follow nothing there.
 */
const isAround = (world: World, accountID: number, report: Fields): boolean =>
    world.canSee(accountID, `report_${textOf(report.reportID)}`) ||
    (world.canSee(accountID, `policy_${textOf(report.policyID)}`) && isOpenTo(world, accountID, report)) ||
    (!!report.parentReportID && isAround(world, accountID, world.report(textOf(report.parentReportID)) ?? {}));

/** Whether somebody follows a report or what it hangs from. */
const follows = (world: World, accountID: number, report: Fields): boolean =>
    followersOf(report).includes(accountID) ||
    (!!report.parentReportID && follows(world, accountID, world.report(textOf(report.parentReportID)) ?? {}));

/** Whether somebody hears when a message in a report names them, also in a thread that they never opened. */
export const hearsNames = (world: World, accountID: number, report: Fields): boolean =>
    (hasOnlookers(world, report) ? isAround : follows)(world, accountID, report);

/** The only people whom an entry is for; empty for one that is for all who read there. */
export function whisperedTo(entry: unknown): unknown[] {
    const {message, originalMessage} = fieldsAt(entry);
    const listed = fieldsAt([message].flat()[0]).whisperedTo ?? fieldsAt(originalMessage).whisperedTo;
    return Array.isArray(listed) ? listed : [];
}

export const isFor = (accountID: number, entry: unknown) => {
    const people = whisperedTo(entry);
    return people.length === 0 || people.includes(accountID);
};

/** What hangs from an entry. The chat with an assignee tells of a task, too, which hangs from another. */
export function threadOn(world: World, {reportActionID, childReportID}: Fields): Fields | undefined {
    const thread = world.report(textOf(childReportID));
    return thread?.parentReportActionID === reportActionID ? thread : undefined;
}

export function readsEntry(world: World, accountID: number, reportID: string, actionID: string): boolean {
    const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${reportID}`), actionID);
    const threadID = textOf(threadOn(world, entry)?.reportID);
    return isFor(accountID, entry) && (mayRead(world, accountID, reportID) || world.canSee(accountID, `report_${threadID}`));
}

/** The message that names a thread, and draws a report of expenses, for whoever reads that. */
export function entryAbove(world: World, accountID: number, {parentReportID, parentReportActionID}: Fields): Fields | undefined {
    const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${textOf(parentReportID)}`), textOf(parentReportActionID));
    return entry.reportActionID && isFor(accountID, entry) ? entry : undefined;
}

/** The ID of the expense that a thread is about, if any. */
export const expenseAbove = (world: World, accountID: number, thread: Fields): string =>
    textOf(fieldsAt(entryAbove(world, accountID, thread)?.originalMessage).IOUTransactionID);

/** A mention that somebody has typed, and its plain text, both of which name a login. */
const MENTION = /(<mention-user>)?@([^\s<>@]+@[\w.-]*\w)(?:<\/mention-user>)?/g;

/** What outsiders read of an entry or report: they meet people by their names, and learn the address of nobody whom they don't know. */
function withoutLogins(
    world: World,
    readerID: number,
    record: unknown,
    getFurtherLogins: World['furtherLogins'],
    authorID?: unknown,
): unknown {
    const nameOf = (accountID: unknown) => textOf(world.detailsFor(readerID, Number(accountID)).displayName);
    const unnamed = cloneDeepWith(record, (text) =>
        typeof text === 'string'
            ? text.replace(MENTION, (_mention, tag: string | undefined, typed: string) => {
                  const login = unescapeText(typed).toLowerCase();
                  // The name comes with the words, since visitors are told nothing else of people who are not in the room. An unknown address
                  // may be the former login of somebody, which is forgotten at the next start.
                  const name = nameOf(getFurtherLogins().get(login) ?? world.index.accountOfLogin.get(login)) || 'Hidden';
                  return `@${tag ? escapeText(name) : name}`;
              })
            : undefined,
    );
    return fieldsAt(record).person ? {...fieldsAt(unnamed), person: [{type: 'TEXT', style: 'strong', text: nameOf(authorID)}]} : unnamed;
}

/** Whether an expense is what somebody else bills this person, or their firm, for. */
function isBilledTo(world: World, accountID: number, transactionID: string): boolean {
    const {type, ownerAccountID, policyID, parentReportID} = world.report(world.index.reportOfTransaction.get(transactionID) ?? '') ?? {};
    const isSender = ownerAccountID === accountID || world.canSee(accountID, `policy_${textOf(policyID)}`);
    const receiver = fieldsAt(world.report(textOf(parentReportID))?.invoiceReceiver);
    const isReceiver = receiver.accountID === accountID || world.canSee(accountID, `policy_${textOf(receiver.policyID)}`);
    return type === TYPE.INVOICE && isReceiver && !isSender;
}

/** What somebody gets of a record, or of a change of it, that belongs to a report which they read. */
export function partFor(world: World, accountID: number, key: string, value: unknown): unknown {
    if (!isFields(value)) {
        return value;
    }
    // They are gathered from all accounts: once for a room full of mentions
    const getFurtherLogins = once(() => world.furtherLogins());
    if (key.startsWith(REPORT_ACTIONS)) {
        const entries = world.shared(key);
        const hidden = Object.keys(value).filter((actionID) => !isFor(accountID, entries[actionID]));
        const part = hidden.length > 0 ? omit(value, hidden) : value;
        return accountID === VISITOR_ID
            ? mapValues(part, (entry, actionID) =>
                  withoutLogins(world, accountID, entry, getFurtherLogins, fieldsAt(entries[actionID]).actorAccountID),
              )
            : part;
    }
    // Its last message may name people, also for somebody who has only found a room by its name
    if (key.startsWith(REPORT) && (accountID === VISITOR_ID || !world.canSee(accountID, `report_${key.slice(REPORT.length)}`))) {
        return withoutLogins(world, accountID, value, getFurtherLogins);
    }
    if (key.startsWith(TRANSACTION) && isBilledTo(world, accountID, key.slice(TRANSACTION.length))) {
        return omit(value, [...UNSEEN_BY_CUSTOMERS]);
    }
    const parentID = key.startsWith(REPORT) ? textOf(value.parentReportID) : '';
    return world.report(parentID) && !mayRead(world, accountID, parentID) ? {...value, hasParentAccess: false} : value;
}

export function readsExpense(world: World, accountID: number, transactionID: string): boolean {
    const reportID = world.index.reportOfTransaction.get(transactionID) ?? '';
    const isShownBy = ({parentReportActionID}: Fields) => {
        const entry = fieldsAt(world.shared(`${REPORT_ACTIONS}${reportID}`), textOf(parentReportActionID));
        return fieldsAt(entry.originalMessage).IOUTransactionID === transactionID;
    };
    return (
        mayRead(world, accountID, reportID) ||
        world.reportsBelow(reportID).some((thread) => world.canSee(accountID, `report_${textOf(thread.reportID)}`) && isShownBy(thread))
    );
}

/** Nobody gets a file by putting its address somewhere, see `removeClosedFiles`. */
export function mayLoadFile(world: World, accountID: number, fileID: string): boolean {
    const stillHolds = (record: unknown) => !!JSON.stringify(record)?.includes(`/files/${fileID}`);
    const isReadIn = ({key, actionID}: {key: string; actionID?: string}) => {
        const id = key.slice(key.indexOf('_') + 1);
        if (actionID !== undefined) {
            return stillHolds(world.shared(key)[actionID]) && readsEntry(world, accountID, id, actionID);
        }
        return stillHolds(world.shared(key)) && (key.startsWith(TRANSACTION) ? readsExpense : mayRead)(world, accountID, id);
    };
    return (
        [...(world.index.placesOfFile.get(fileID) ?? [])].some(isReadIn) ||
        world.vault.entries(`${accountID}`).some(([, record]) => stillHolds(record))
    );
}
