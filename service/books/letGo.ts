import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';
import {overseersOf, payersOfWorkspace, turnOf, workflowOf} from './approval';
import {passCalls} from './calls';
import {policyOf, reportOf, reportsOfChat, tripsOfChat, type Books} from './records';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, NOTIFICATION_PREFERENCE, STATUS_NUM, TYPE} = CONST.REPORT;
const DECISIONS: unknown[] = [ACTIONS.TYPE.APPROVED, ACTIONS.TYPE.FORWARDED, ACTIONS.TYPE.IOU];

const entriesOf = (world: World, reportID: string) =>
    Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`)).map((entry) => fieldsAt(entry));

/** Whether somebody has approved or paid a report, or was away when it was approved in their place. */
const hasDecided = (world: World, reportID: string, accountID: number) =>
    entriesOf(world, reportID).some(
        ({actionName, actorAccountID, originalMessage}) =>
            DECISIONS.includes(actionName) && [actorAccountID, fieldsAt(originalMessage).insteadOf].flat().includes(accountID),
    );

/** What its submitter took back is a draft like any other, whoever had approved it. */
export const keepsDecided = (world: World, {reportID, type, statusNum}: Report, accountID: number) =>
    !(type === TYPE.EXPENSE && statusNum === STATUS_NUM.OPEN) && hasDecided(world, reportID, accountID);

/** Who sees what a member spends in a workspace, whether it waits for them or not. */
const entitledIn = (world: World, policyID: string | undefined, ownerAccountID = 0) =>
    new Set([
        ownerAccountID,
        ...overseersOf(world, policyID),
        ...payersOfWorkspace(world, policyID),
        ...workflowOf(world, policyID, ownerAccountID),
    ]);

/**
 * Those in a report whom a part of it concerns too, which goes on as a report of its own, and whoever parts it. Others only had to do with
 * the whole, also when they have approved it, or said something there.
 */
export function peopleOfPart(
    {service: {world}, accountID}: Books & {accountID: number},
    {participants = {}}: Report,
    part: Omit<Report, 'reportID'>,
): Report['participants'] {
    const entitled = entitledIn(world, part.policyID, part.ownerAccountID).add(accountID);
    return Object.fromEntries(Object.entries(participants).filter(([id]) => entitled.has(Number(id))));
}

/** Takes somebody out of a chat, its trips and what hangs from it, but not out of what they have decided on, or have as their own. */
function takeOut(books: Books, report: Report, accountID: number) {
    const {service, change} = books;
    const {reportID, participants, ownerAccountID, managerID} = report;
    if (accountID === ownerAccountID || accountID === managerID || keepsDecided(service.world, report, accountID)) {
        return;
    }
    if (participants?.[accountID]) {
        change.merge(`${REPORT}${reportID}`, {participants: {[accountID]: null}});
    }
    const children = entriesOf(service.world, reportID).flatMap(({childReportID}) => reportOf(service.world, textOf(childReportID)) ?? []);
    for (const child of [...children.filter(({parentReportID}) => parentReportID === reportID), ...tripsOfChat(service.world, reportID)]) {
        takeOut(books, child, accountID);
    }
}

/** Whether somebody was asked into a chat by name, whatever else they do there. */
const wasInvited = (world: World, chatID: string, accountID: number) =>
    entriesOf(world, chatID).some(
        ({actionName, originalMessage}) =>
            actionName === ACTIONS.TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM &&
            [fieldsAt(originalMessage).targetAccountIDs].flat().includes(accountID),
    );

/**
 * Whoever approved or paid in a member's chat leaves it once nothing there waits for them and no workflow names them: they would read
 * whatever that member spends from then on. Guests were invited, and stay.
 */
export function letGo(books: Books, chatID: string | undefined) {
    const {world} = books.service;
    const chat = reportOf(world, chatID);
    if (chat?.chatType !== CHAT_TYPE.POLICY_EXPENSE_CHAT || !policyOf(world, chat.policyID)) {
        return;
    }
    const entitled = entitledIn(world, chat.policyID, chat.ownerAccountID);
    const reports = reportsOfChat(world, chat.reportID);
    // Whoever has left the chat may still have a report of it
    const present = new Set([chat, ...reports].flatMap((report) => Object.keys(report.participants ?? {}).map(Number)));
    const others = [...present].filter((accountID) => !entitled.has(accountID));
    if (others.length === 0) {
        return;
    }
    const awaited = new Set(
        reports.flatMap((report) => {
            const {task, accountIDs = []} = turnOf(world, report) ?? {};
            return task === 'approve' ? [...accountIDs, ...(report.insteadOf ?? [])] : accountIDs;
        }),
    );
    for (const accountID of others.filter((other) => !awaited.has(other))) {
        // An approver who writes in a report follows that, and so the chat tells, unless they have come with a report from another workspace
        const places = chat.participants?.[accountID] ? [chat] : reports;
        const isFollowing = places.some(({participants}) => {
            const entry = participants?.[accountID];
            return !!entry && entry.notificationPreference !== NOTIFICATION_PREFERENCE.HIDDEN;
        });
        const isGuest =
            isFollowing &&
            (wasInvited(world, chat.reportID, accountID) || !reports.some(({reportID}) => hasDecided(world, reportID, accountID)));
        if (!isGuest) {
            takeOut(books, chat, accountID);
            if (chat.participants?.[accountID]) {
                passCalls(books, chat.reportID, accountID);
            }
        }
    }
}
