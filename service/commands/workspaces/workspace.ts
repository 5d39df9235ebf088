import {mapValues} from 'es-toolkit';
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {SentCommand} from '@src/types/commands';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {adminOf, allow, noLimitedDelegate, refuse} from '../../access';
import {expensesOf, faceOf, isUndecided, levelsOf, policyOf, presentCategory, presentTag, settleWorkspace, unfiledOf} from '../../books';
import {addAction, comment} from '../../chats/chats';
import type {Answer, Call, Handler, Handlers, Pages, ParameterName} from '../../Command';
import {isFields, mergeUpdate, type Fields} from '../../store/records';
import {keepCodes} from '../expenses/exporting/bookings';

const {POLICY, REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;
const CHANGE_LOG = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;
/** A change of more entries at once is told in one line. */
const MOST_LINES = 10;

export type StoredPolicy = Omit<Policy, 'role'>;

/** A line of the change log: its kind, its words for clients that don't know the kind, and the change as data. */
export type LogLine = [kind: keyof typeof CHANGE_LOG, text: string, payload?: Fields];

/** A command together with the workspace that it is about. */
export interface Workspace<Name extends string = never> extends Call<Name> {
    policyID: string;
    /** The record as it stands when this is read. */
    readonly policy: StoredPolicy;
    update: (fields: Fields) => void;
    /** Tells the admins' room what the sender has changed. */
    log: (...line: LogLine) => void;
}

/** A workspace, and who does something in it. */
type Place = Pick<Workspace, 'service' | 'change' | 'accountID' | 'policyID'>;

export type WorkspaceWork<Name extends string = never> = (workspace: Workspace<Name>) => Answer | void;

export function allReports({service}: Pick<Call, 'service'>): Report[] {
    return service.world.vault.entries('shared', REPORT).flatMap(([, report]) => (isFields(report) ? [report as unknown as Report] : []));
}

export const reportsOf = (workspace: Pick<Workspace, 'service' | 'policyID'>) =>
    allReports(workspace).filter(({policyID}) => policyID === workspace.policyID);

export const roomOf = (workspace: Pick<Workspace, 'service' | 'policyID'>, chatType: string) =>
    reportsOf(workspace).find((report) => report.chatType === chatType && !report.parentReportID);

/** The rooms in which others send a workspace their invoices. */
export const roomsBilling = (workspace: Workspace) =>
    allReports(workspace).filter(
        ({invoiceReceiver}) =>
            invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS && invoiceReceiver.policyID === workspace.policyID,
    );

export const undecidedReportsOf = (workspace: Workspace) =>
    reportsOf(workspace).filter((report) => report.type === CONST.REPORT.TYPE.EXPENSE && isUndecided(report));

/** A new name or picture shows also to those who know the workspace only by its reports. */
export function showOnReports(workspace: Workspace) {
    const face = faceOf(workspace.service.world, workspace.policyID);
    for (const {reportID} of reportsOf(workspace).filter((report) => report.policyName)) {
        workspace.change.merge(`${REPORT}${reportID}`, face);
    }
}

type ChangeOfExpense = (expense: Transaction) => Fields | false;

/** Changes the expenses of these reports, and those that wait to go onto one, where `changeOf` gives a change. */
export function changeExpenses({service: {world}, policyID, change}: Workspace, reports: readonly Report[], changeOf: ChangeOfExpense) {
    for (const expense of reports.flatMap(({reportID}) => expensesOf(world, reportID))) {
        const fields = changeOf(expense);
        if (fields) {
            change.merge(`${TRANSACTION}${expense.transactionID}`, fields);
        }
    }
    for (const [expense, ownerID] of unfiledOf(world, policyID)) {
        const fields = changeOf(expense);
        if (fields) {
            change.mergeOwn(ownerID, `${TRANSACTION}${expense.transactionID}`, fields);
        }
    }
}

/** The same for all that nobody has approved yet. */
export const changeOpenExpenses = (workspace: Workspace, changeOf: ChangeOfExpense) =>
    changeExpenses(workspace, undecidedReportsOf(workspace), changeOf);

/** Keeps what the books call whatever is filed under categories or tags that are about to go. */
export function keepCodesUnder(workspace: Workspace, names: readonly string[]) {
    const {service, policyID} = workspace;
    const going = new Set(names);
    const isConcerned = ({category, tag}: Transaction) =>
        [presentCategory(service.world, policyID, category), ...levelsOf(presentTag(service.world, policyID, tag))].some((name) =>
            going.has(name),
        );
    for (const report of reportsOf(workspace)) {
        const expenses = expensesOf(service.world, report.reportID).filter(isConcerned);
        expenses.forEach((expense) => keepCodes(workspace, expense, report));
    }
}

/**
 * Leaves an entry of the sender's in the admins' room, which the sender need not be in. Phone logins stand there as numbers, and tags
 * without the mark that their colons are kept with.
 */
export function tellAdmins(workspace: Place, actionName: string, text: string, originalMessage: Fields) {
    const {
        service: {world},
        change,
        accountID,
    } = workspace;
    const room = roomOf(workspace, CONST.REPORT.CHAT_TYPE.POLICY_ADMINS);
    if (room) {
        const shownText = text.replaceAll(CONST.SMS.DOMAIN, '').replaceAll(String.raw`\:`, ':');
        addAction(world, change, room.reportID, comment(world, accountID, escapeText(shownText), {actionName, originalMessage}));
        if (!room.participants?.[accountID]) {
            change.setOwn(accountID, `${REPORT}${room.reportID}`, null);
        }
    }
}

export function workspaceOf<Name extends string = never>(call: Call<Name>, policyID: string): Workspace<Name> {
    const {service, change} = call;
    const workspace: Workspace<Name> = {
        ...call,
        policyID,
        get policy() {
            return policyOf(service.world, policyID) ?? refuse('No such workspace');
        },
        update: (fields) => change.merge(`${POLICY}${policyID}`, fields),
        log: (kind, text, payload = {}) => tellAdmins(workspace, CHANGE_LOG[kind], text, payload),
    };
    return workspace;
}

export const namedWorkspace = <Name extends string>(call: Call<Name | 'policyID'>) => workspaceOf(call, call.text('policyID'));

/** Tells the sender alone how the workspace stands, where its own lists would leave something else. */
export const correctPolicy = ({policyID}: Workspace, fields: Fields): LodexUpdate[] => [mergeUpdate(`${POLICY}${policyID}`, fields)];

export function logAll({log}: Workspace, lines: readonly LogLine[], summary: LogLine) {
    for (const line of lines.length > MOST_LINES ? [summary] : lines) {
        log(...line);
    }
}

/** Work that only admins may ask for. The reports of the workspace are then checked against what it has become. */
const administer = (work: WorkspaceWork<string>): Handler =>
    allow<string>(adminOf(), (call) => {
        const answer = work(namedWorkspace(call));
        settleWorkspace(call, call.text('policyID'));
        return answer;
    });

/** A table of pages that are all for admins. */
export const pagesForAdmins = (table: Record<string, WorkspaceWork<string>>): Pages => mapValues(table, administer);

/** A table of commands that are all for admins. */
export const forAdmins = (table: {[Name in SentCommand]?: WorkspaceWork<ParameterName<Name>>}) => pagesForAdmins(table) as Handlers;

/**
 * What decides over the say and the money of others asks for more than a delegate with limited access.
 *
 *     [WRITE_COMMANDS.SET_WORKSPACE_PAYER]: withFullAccess(setPayer),
 */
export const withFullAccess =
    <Name extends string>(work: WorkspaceWork<Name>): WorkspaceWork<Name> =>
    (workspace) => {
        checkFullAccess(workspace);
        return work(workspace);
    };

export function checkFullAccess(call: Call) {
    if (!noLimitedDelegate.holds(call)) {
        refuse(noLimitedDelegate.refusal);
    }
}

/** Where commands name members; elsewhere an address is only a text. */
const NAMING_MEMBERS = new Set(['approver', 'defaultApprover', 'email', 'emailList', 'forwardsTo', 'reimburserEmail', 'submitsTo']);

/**
 * Work that names members. A client that was away may know somebody by a default login that they have changed since: it stands for the
 * present one, and goes from that client's list.
 */
export const withMembers =
    <Name extends string>(work: WorkspaceWork<Name>): WorkspaceWork<Name> =>
    (workspace) => {
        const {service, policyID, text, json, list} = workspace;
        const {accounts, world} = service;
        const {employeeList = {}} = workspace.policy;
        const former: Record<string, null> = {};
        const accountOf = (login: string) => world.index.accountOfLogin.get(login) ?? 0;
        const isKnownBy = (accountID: number, login: string) => {
            const {formerLogins = [], secondaryLogins = [], formerAccountIDs} = accounts.private(accountID) ?? {};
            // A further login that has come with another account was another member's
            return formerLogins.includes(login) || (!formerAccountIDs && secondaryLogins.includes(login));
        };
        const follow = <Value>(value: Value, name: string): Value => {
            if (Array.isArray(value)) {
                return value.map((item: unknown) => follow(item, name)) as Value;
            }
            if (isFields(value)) {
                return mapValues(value as Fields, follow) as Value;
            }
            if (!value || typeof value !== 'string' || !NAMING_MEMBERS.has(name) || Object.hasOwn(employeeList, value)) {
                return value;
            }
            // Somebody else may have taken the address that a member has given up
            const isTaken = accounts.loginOf(accountOf(value)) === value;
            const login = isTaken ? undefined : Object.keys(employeeList).find((member) => isKnownBy(accountOf(member), value));
            if (!login) {
                return value;
            }
            former[value] = null;
            return login as Value;
        };
        const call: Call<Name> = {
            ...workspace,
            text: (name) => follow(text(name), name),
            json: (name) => follow(json(name), name),
            list: (name) => follow(list(name), name),
        };
        const answer = work(workspaceOf(call, policyID)) ?? {};
        const corrections = Object.keys(former).length > 0 ? correctPolicy(workspace, {employeeList: former}) : [];
        return {...answer, corrections: [...(answer.corrections ?? []), ...corrections]};
    };

/** Rules and chains of approvers belong to the upper tier. Nothing is billed here, so a workspace that uses them moves up. */
export function upgrade({policy, update}: Workspace) {
    if (policy.type === CONST.POLICY.TYPE.TEAM) {
        update({type: CONST.POLICY.TYPE.CORPORATE});
    }
}

export const turned = (isOn: boolean) => (isOn ? 'enabled' : 'disabled');
