import {difference, memoize} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {refuse} from '../../access';
import {
    adminsOf,
    approvalChain,
    faceOf,
    keepsDecided,
    nextApprover,
    overseersOf,
    passCalls,
    payersOf,
    policyOf,
    reportOf,
    reportsOfChat,
    settleReport,
    settleWorkspace,
    writeNextStep,
    takerOf,
} from '../../books';
import {comment, createChat} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import {mayRead} from '../../store/reading';
import {closeCardsOfOthers} from '../cards/own/closeCard';
import {keepMemberFields, memberFieldsOf} from '../expenses/exporting/bookings';
import type {Call} from '../../Command';
import {bankAccountsOf} from '../payments/accounts';
import {formerWorkspacesOf} from '../payments/lostAccounts';
import {setReceivingAccount} from '../payments/invoiceBalance';
import {endUnfinishedSetup, setupOf} from '../payments/setup';
import {letOwnerHear} from '../reports/memberEntries';
import {markForAssignee} from '../reports/tasks';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {entryOf, forAll} from './values';
import {
    allReports,
    checkFullAccess,
    logAll,
    reportsOf,
    roomOf,
    roomsBilling,
    undecidedReportsOf,
    type LogLine,
    type Workspace,
} from './workspace';

/** People come into a workspace, change their role and go, with everything that follows for its chats and duties. */

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {ARCHIVE_REASON, CHAT_TYPE, STATE_NUM, STATUS_NUM, NOTIFICATION_PREFERENCE} = CONST.REPORT;
const {ROLE, TYPE} = CONST.POLICY;
const {INVITED, DELETED} = CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS;
const LISTENING = {notificationPreference: NOTIFICATION_PREFERENCE.ALWAYS};
const HIDDEN = {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN};
const SMALLEST_AUDIENCE = 3;

/** The IDs that a client has given a chat which it already shows. */
export interface ChatIDs {
    reportID?: string;
    reportActionID?: string;
}

export interface Newcomer {
    accountID: number;
    role: PolicyRole;
    chat?: ChatIDs;
}

/** Also accounts that are closed by now. */
const accountsOf = ({service}: Call, logins: Iterable<string>) =>
    [...logins].flatMap((login) => service.world.index.accountOfLogin.get(login) ?? []);

export const expenseChatsOf = (workspace: Workspace) =>
    reportsOf(workspace).filter(({chatType, parentReportID}) => chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && !parentReportID);

/** What is a single member's own, and only overseen by others: the chat for their expenses, and the rooms of their trips. */
const isOfOneMember = ({chatType}: Report) => chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT || chatType === CHAT_TYPE.TRIP_ROOM;
const membersChatsOf = (workspace: Workspace) => reportsOf(workspace).filter((report) => isOfOneMember(report) && !report.parentReportID);

function seat({change}: Call, report: Report | undefined, accountIDs: readonly number[], participant: Fields | null) {
    const changed = accountIDs.filter((accountID) => !!report?.participants?.[accountID] === !participant);
    if (report && changed.length > 0) {
        change.merge(`${REPORT}${report.reportID}`, {participants: forAll(changed, participant)});
    }
}

export function openRoom({service, change, policyID}: Workspace, chatType: string, people: number[], ids: ChatIDs, fields: Fields): string {
    return createChat(change, {
        reportID: ids.reportID || undefined,
        createdActionID: ids.reportActionID,
        people,
        fields: {chatType, policyID, ...faceOf(service.world, policyID), ...fields},
    });
}

/** Ends chats. Why and through whom stands below them and in the inbox, so the entry that tells it is no news of its own. */
export function archive(
    {service: {world}, change, policy}: Workspace,
    reports: readonly Report[],
    reason: ValueOf<typeof ARCHIVE_REASON>,
    actorOf: (report: Report) => number,
) {
    for (const report of reports) {
        const {reportID} = report;
        const closing = comment(world, actorOf(report), 'closed this report', {
            actionName: CONST.REPORT.ACTIONS.TYPE.CLOSED,
            originalMessage: {policyName: policy.name, reason},
            shouldShow: false,
        });
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[textOf(closing.reportActionID)]: closing});
        change.merge(`${REPORT}${reportID}`, {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED, oldPolicyName: policy.name});
        change.merge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {private_isArchived: timeNow()});
    }
}

function reopen({change}: Call, {reportID}: Report) {
    change.merge(`${REPORT}${reportID}`, {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN, oldPolicyName: null});
    change.merge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {private_isArchived: null});
}

/** Says anew what the reports of a chat wait for, once it is over or goes on. */
function reviewNextSteps(call: Call, chatID: string) {
    for (const report of reportsOfChat(call.service.world, chatID).filter(({statusNum}) => statusNum !== STATUS_NUM.REIMBURSED)) {
        writeNextStep(call, report);
    }
}

/** Gives somebody whose default workspace is none of their group workspaces the next best one. */
export function chooseDefaultWorkspace({service: {world}, change}: Call, accountID: number) {
    const policies = world.homesOf(accountID, 'policy_').flatMap((policyID) => policyOf(world, policyID) ?? []);
    const groups = policies.filter(({type}) => type !== TYPE.PERSONAL);
    if (!groups.some(({id}) => id === world.view(accountID, LODEXKEYS.NVP_ACTIVE_POLICY_ID))) {
        change.setOwn(accountID, LODEXKEYS.NVP_ACTIVE_POLICY_ID, (groups[0] ?? policies[0])?.id ?? null);
    }
}

/** Whether a workspace sends the invoices of a room, or gets them. */
const hasInvoicesIn = (policyID: string, {chatType, policyID: senderID, invoiceReceiver}: Report) =>
    chatType === CHAT_TYPE.INVOICE &&
    (senderID === policyID ||
        (invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS && invoiceReceiver.policyID === policyID));

const invoiceRoomsOf = (workspace: Workspace) =>
    allReports(workspace).filter((report) => !report.parentReportID && hasInvoicesIn(workspace.policyID, report));

/** What a workspace has sent and got. */
const invoicesIn = ({service}: Workspace, rooms: readonly Report[]) =>
    rooms.flatMap(({reportID}) => reportsOfChat(service.world, reportID));

/**
 * Admins and auditors have a room, and look into members' chats and trips and the invoices that the workspace sends, without having them in
 * their inbox. Admins also see those that it gets.
 */
function seatByRole(workspace: Workspace, people: readonly Newcomer[]) {
    const overseers = people.filter(({role}) => role !== ROLE.USER).map(({accountID}) => accountID);
    seat(workspace, roomOf(workspace, CHAT_TYPE.POLICY_ADMINS), overseers, LISTENING);
    for (const chat of overseers.length > 0 ? membersChatsOf(workspace) : []) {
        // Their own ones are brought back to them
        seat(workspace, chat, difference(overseers, [chat.ownerAccountID ?? 0]), HIDDEN);
    }
    for (const {reportID} of overseers.length > 0 ? invoicesIn(workspace, invoiceRoomsOf(workspace)) : []) {
        settleReport(workspace, reportID);
    }
}

/** Somebody who comes back gets the old chat again, whatever chat the command names. */
function openExpenseChat(workspace: Workspace, {accountID, chat = {}}: Newcomer, overseers: number[], old: Report | undefined): string {
    const {change} = workspace;
    if (old) {
        reopen(workspace, old);
        change.merge(`${REPORT}${old.reportID}`, {participants: {[accountID]: LISTENING}});
        reviewNextSteps(workspace, old.reportID);
        return old.reportID;
    }
    const participants = {...forAll(overseers, HIDDEN), [accountID]: LISTENING};
    const reportID = openRoom(workspace, CHAT_TYPE.POLICY_EXPENSE_CHAT, [accountID], chat, {ownerAccountID: accountID, participants});
    change.mergeOwn(accountID, `${REPORT}${reportID}`, {isOwnPolicyExpenseChat: true});
    return reportID;
}

/** Whoever comes back, or has a role again, finds their trips, and the open tasks that they have given or got where they may read these. */
function bringBack(workspace: Workspace, accountIDs: ReadonlySet<number>) {
    const {world} = workspace.service;
    for (const report of reportsOf(workspace)) {
        const {reportID, type, chatType, statusNum, parentReportID = '', ownerAccountID = 0, managerID = 0} = report;
        if (chatType === CHAT_TYPE.TRIP_ROOM && !parentReportID && accountIDs.has(ownerAccountID)) {
            seat(workspace, report, [ownerAccountID], LISTENING);
            if (statusNum === STATUS_NUM.CLOSED) {
                reopen(workspace, report);
            }
        }
        if (type === CONST.REPORT.TYPE.TASK && statusNum === STATUS_NUM.OPEN && !report.isDeletedParentAction) {
            const isConcerned = (person: number) => !!person && accountIDs.has(person) && mayRead(world, person, reportID);
            const concerned = [ownerAccountID, managerID].filter(isConcerned);
            // The support agent's first tasks never stood in the inbox by themselves
            seat(workspace, report, concerned, ownerAccountID === CONST.ACCOUNT_ID.VALETOR ? HIDDEN : LISTENING);
            if (concerned.includes(managerID)) {
                markForAssignee(workspace, parentReportID, managerID, true);
            }
        }
    }
}

/** Leads the client on from a chat that it has made up, because somebody else had opened that chat before. */
function leadOn({service, change, accountID}: Call, {reportID: madeUpID}: ChatIDs = {}, chat?: Report) {
    if (madeUpID && chat && !service.world.report(madeUpID)) {
        const {reportID: preexistingReportID, participants} = chat;
        change.setOwn(accountID, `${REPORT}${madeUpID}`, {reportID: madeUpID, preexistingReportID, participants});
    }
}

/** Whoever has asked to join waits for no answer once they are in, however they came. */
function answerRequestsOf(workspace: Workspace, people: readonly Newcomer[]) {
    const {service, change} = workspace;
    const key = `${REPORT_ACTIONS}${roomOf(workspace, CHAT_TYPE.POLICY_ADMINS)?.reportID}`;
    const accountIDs = new Set(people.map(({accountID}) => accountID));
    for (const [reportActionID, entry] of Object.entries(service.world.shared(key))) {
        const {actionName, actorAccountID, originalMessage} = fieldsAt(entry);
        const isOpen = actionName === CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST && !fieldsAt(originalMessage).choice;
        if (isOpen && accountIDs.has(Number(actorAccountID))) {
            const choice = CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION.ACCEPT;
            change.merge(key, {[reportActionID]: {originalMessage: {choice}}});
        }
    }
}

/** Brings people in, and gives the IDs of their expense chats by account. Those who are members already stay as they are. */
export function addMembers(workspace: Workspace, people: readonly Newcomer[], announceRoom: ChatIDs = {}): Map<number, string> {
    const {service, change, policy, policyID, update} = workspace;
    if (policy.type === TYPE.PERSONAL) {
        refuse('A personal workspace has no members');
    }
    const newcomers = new Map(people.map((person) => [service.accounts.loginOf(person.accountID), person] as const));
    for (const login of Object.keys(policy.employeeList ?? {})) {
        newcomers.delete(login);
    }
    const submitsTo = policy.approver || policy.owner;
    update({
        employeeList: Object.fromEntries(
            [...newcomers].map(([email, {accountID, role}]) => [
                email,
                {email, role, submitsTo, ...memberFieldsOf(service.world, policyID, accountID)},
            ]),
        ),
        ...(policy.receiptPartners?.uber?.autoInvite && {
            receiptPartners: {uber: {employees: forAll(newcomers.keys(), {status: INVITED})}},
        }),
    });

    const overseers = overseersOf(service.world, policyID);
    const oldChats = new Map(expenseChatsOf(workspace).map((chat) => [chat.ownerAccountID, chat]));
    const chatIDs = new Map<number, string>();
    for (const person of newcomers.values()) {
        change.setOwn(person.accountID, `${POLICY}${policyID}`, {role: person.role});
        chooseDefaultWorkspace(workspace, person.accountID);
        chatIDs.set(person.accountID, openExpenseChat(workspace, person, overseers, oldChats.get(person.accountID)));
    }
    seatByRole(workspace, [...newcomers.values()]);
    answerRequestsOf(workspace, people);

    const everybody = [...service.world.index.accountsSeeing(`policy_${policyID}`)];
    const room = roomOf(workspace, CHAT_TYPE.POLICY_ANNOUNCE);
    if (room) {
        seat(workspace, room, [...chatIDs.keys()], LISTENING);
    } else if (announceRoom.reportID || everybody.length >= SMALLEST_AUDIENCE) {
        openRoom(workspace, CHAT_TYPE.POLICY_ANNOUNCE, everybody, announceRoom, {
            reportName: '#announce',
            writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS,
        });
    }
    bringBack(workspace, new Set(chatIDs.keys()));
    const chats = new Map(expenseChatsOf(workspace).map((chat) => [chat.ownerAccountID, chat]));
    people.forEach(({accountID, chat}) => leadOn(workspace, chat, chats.get(accountID)));
    leadOn(workspace, announceRoom, room);
    const others = [...newcomers].filter(([email]) => email !== policy.owner);
    const lines = others.map(([email, {role}]): LogLine => ['ADD_EMPLOYEE', `added ${email}`, {email, role}]);
    logAll(workspace, lines, ['UPDATE_FIELD', `added ${lines.length} members`]);
    return chatIDs;
}

/** Opens the chats of a workspace to a member whose login has another account now, and what waits for their approval. */
export function seatAgain(workspace: Workspace, accountID: number) {
    const {service, change, policy, policyID} = workspace;
    const person = {accountID, role: policy.employeeList?.[service.accounts.loginOf(accountID)]?.role ?? ROLE.USER};
    const ownChat = expenseChatsOf(workspace).find(({ownerAccountID}) => ownerAccountID === accountID);
    openExpenseChat(workspace, person, overseersOf(service.world, policyID), ownChat);
    seatByRole(workspace, [person]);
    seat(workspace, roomOf(workspace, CHAT_TYPE.POLICY_ANNOUNCE), [accountID], LISTENING);
    chooseDefaultWorkspace(workspace, accountID);
    // What waited for the former account, which has no login any more
    const waiting = undecidedReportsOf(workspace).filter(({managerID}) => !!managerID && !service.accounts.loginOf(managerID));
    for (const report of waiting.filter((candidate) => approvalChain(service.world, candidate).includes(accountID))) {
        change.merge(`${REPORT}${report.reportID}`, {managerID: accountID});
        settleReport(workspace, report.reportID);
    }
    // Admins and the payer see the reports of others
    settleWorkspace(workspace, policyID);
}

/** Whose chat it is whatever they are in the workspace: their own expenses and trips, and invoices on whose other side they are. */
function holdersOf({service: {world}, policyID}: Workspace, chat: Report): number[] {
    if (chat.chatType === CHAT_TYPE.INVOICE) {
        if (chat.policyID === policyID && fieldsAt(chat.invoiceReceiver).policyID === policyID) {
            // A workspace that bills itself has nobody on another side
            return [];
        }
        const payers = payersOf(world, {reportID: '', type: CONST.REPORT.TYPE.INVOICE, parentReportID: chat.reportID});
        return chat.policyID === policyID ? payers : overseersOf(world, chat.policyID);
    }
    return isOfOneMember(chat) ? [chat.ownerAccountID ?? 0] : [];
}

/**
 * Takes people out of the chats that `isClosed` picks and of all that hangs from them, but not out of their own, nor out of what `keepersOf`
 * leaves to them.
 */
export function shutOut(
    workspace: Workspace,
    accountIDs: readonly number[],
    isClosed: (chat: Report) => boolean,
    keepersOf: (report: Report) => number[] = () => [],
) {
    const {world} = workspace.service;
    const lineOf = (report: Report): Report[] => {
        const parent = reportOf(world, report.parentReportID);
        return parent ? [...lineOf(parent), report] : [report];
    };
    for (const report of allReports(workspace)) {
        const line = lineOf(report);
        const [root = report] = line;
        if ((root.policyID === workspace.policyID || hasInvoicesIn(workspace.policyID, root)) && isClosed(root)) {
            seat(workspace, report, difference(accountIDs, [...holdersOf(workspace, root), ...line.flatMap(keepersOf)]), null);
        }
    }
}

/** Somebody who is no admin any more neither receives what invoices bring nor becomes the payer through an account that they had begun. */
function releaseBankAccounts(workspace: Workspace) {
    const {service, policy, policyID} = workspace;
    const admins = adminsOf(service.world, policyID);
    const receiving = policy.invoice?.bankAccount?.transferBankAccountID;
    if (receiving && !admins.some((accountID) => receiving in bankAccountsOf(service.world, accountID))) {
        setReceivingAccount(workspace, policyID, null);
    }
    if (!admins.includes(setupOf(service.world, policyID).holderID ?? 0)) {
        endUnfinishedSetup(workspace, workspace.policyID);
    }
}

/**
 * The owner stands for the workspace on the unpaid invoices of people who are no admins any more, also towards others, and hears the other
 * side where no admin does.
 */
function handInvoicesToOwner(workspace: Workspace, accountIDs: readonly number[]) {
    const {service, change, policy, policyID} = workspace;
    const rooms = accountIDs.length > 0 ? invoiceRoomsOf(workspace) : [];
    for (const invoice of invoicesIn(workspace, rooms)) {
        const role = invoice.policyID === policyID ? 'ownerAccountID' : 'managerID';
        if (invoice.statusNum !== STATUS_NUM.REIMBURSED && accountIDs.includes(invoice[role] ?? 0)) {
            change.merge(`${REPORT}${invoice.reportID}`, {[role]: policy.ownerAccountID});
        }
        // Whoever is concerned in another way sees it again
        settleReport(workspace, invoice.reportID);
    }
    // What they are billed next concerns the workspace no more
    for (const {reportID} of roomsBilling(workspace).filter((room) => accountIDs.includes(room.invoiceReceiver?.accountID ?? 0))) {
        change.merge(`${REPORT}${reportID}`, {invoiceReceiver: {accountID: null}});
    }
    const isOpen = ({reportID}: Report) => !service.world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`).private_isArchived;
    rooms.filter(isOpen).forEach(({reportID}) => letOwnerHear(workspace, reportID));
}

function passOn(workspace: Workspace, report: Report) {
    const {service, change, policy} = workspace;
    change.merge(`${REPORT}${report.reportID}`, {managerID: nextApprover(service.world, report) ?? policy.ownerAccountID});
    settleReport(workspace, report.reportID);
    passCalls(workspace, report.reportID, report.managerID ?? 0);
}

/** What an admin took over goes back to whoever of the chain has not approved it yet. */
function giveBack(workspace: Workspace, accountIDs: readonly number[]) {
    const {world} = workspace.service;
    for (const report of undecidedReportsOf(workspace).filter(({managerID = 0}) => accountIDs.includes(managerID))) {
        if (takerOf(world, report.reportID) === report.managerID) {
            passOn(workspace, report);
        }
    }
}

/** The owner exports and pays in the place of people who are no admins any more, or have closed their account. */
export function handAdminDutiesToOwner(workspace: Workspace) {
    releaseBankAccounts(workspace);
    const {service, policy, update} = workspace;
    const isLost = (login: unknown) =>
        !!login && (entryOf(policy.employeeList, textOf(login))?.role !== ROLE.ADMIN || service.accounts.find(textOf(login)) === undefined);
    const exporter = policy.owner;
    if (isLost(policy.exporter)) {
        update({exporter});
    }
    // Also whoever stays: a client that was away may have put the owner in the place of somebody who exported before
    const present = (login: unknown) => ({exporter: isLost(login) ? exporter : login});
    for (const [name, connection] of Object.entries(policy.connections ?? {})) {
        const inExport = fieldsAt(connection, 'config', 'export').exporter;
        if (inExport) {
            update({connections: {[name]: {config: {export: present(inExport)}}}});
        }
        const inOptions = fieldsAt(connection, 'options', 'config').exporter;
        if (inOptions) {
            update({connections: {[name]: {options: {config: present(inOptions)}}}});
        }
    }
    if (isLost(policy.achAccount?.reimburser) || isLost(policy.reimburser)) {
        // Without an account any admin pays
        update({reimburser: policy.owner, ...(policy.achAccount && {achAccount: {reimburser: policy.owner}})});
    }
}

/**
 * The owner approves in the place of people who are no members any more, and of one who stops, but forwards nothing to themself, and gets
 * the receipts of all rides where one of them got those.
 */
export function handApprovalsToOwner({policy, update}: Workspace, formerApprover?: string) {
    const {owner, employeeList = {}, rules, receiptPartners} = policy;
    const isGone = (login: string | undefined) => !!login && (login === formerApprover || !entryOf(employeeList, login));
    const routes = Object.entries(employeeList).flatMap(([login, employee]) => {
        const fields = (['submitsTo', 'forwardsTo', 'overLimitForwardsTo'] as const).filter((field) => isGone(employee[field]));
        return fields.length > 0
            ? [[login, Object.fromEntries(fields.map((field) => [field, login === owner && field !== 'submitsTo' ? null : owner]))]]
            : [];
    });
    update({
        employeeList: Object.fromEntries(routes),
        ...(isGone(policy.approver) && {approver: owner}),
        ...(isGone(policy.technicalContact) && {technicalContact: owner}),
        ...(isGone(receiptPartners?.uber?.centralBillingAccountEmail) && {
            receiptPartners: {uber: {centralBillingAccountEmail: owner}},
        }),
        ...(rules?.approvalRules && {
            rules: {approvalRules: rules.approvalRules.map((rule) => (isGone(rule.approver) ? {...rule, approver: owner} : rule))},
        }),
    });
}

/** Gives members new roles, by login. Like any other approver, they keep what they have approved or paid. */
export function changeRoles(workspace: Workspace, roles: ReadonlyMap<string, PolicyRole>) {
    const {service, change, policy, policyID, update} = workspace;
    const changed = [...roles]
        .map(([email, role]) => ({
            email,
            role,
            old: policy.employeeList?.[email]?.role ?? ROLE.USER,
            accountID: service.accounts.find(email) ?? 0,
        }))
        .filter(({role, old}) => role !== old);
    if (changed.some(({email}) => email === policy.owner)) {
        refuse('The owner stays an admin');
    }
    update({employeeList: Object.fromEntries(changed.map(({email, role}) => [email, {role}]))});
    for (const {accountID, role} of changed) {
        change.mergeOwn(accountID, `${POLICY}${policyID}`, {role});
    }
    seatByRole(workspace, changed);
    const idsOf = (people: typeof changed) => people.map(({accountID}) => accountID);
    const isOverseen = (chat: Report) =>
        chat.chatType === CHAT_TYPE.POLICY_ADMINS || chat.chatType === CHAT_TYPE.INVOICE || isOfOneMember(chat);
    const newMembers = idsOf(changed.filter(({role}) => role === ROLE.USER));
    const decidersOf = memoize(
        (report: Report) =>
            report.type === CONST.REPORT.TYPE.EXPENSE ? newMembers.filter((person) => keepsDecided(service.world, report, person)) : [],
        {getCacheKey: ({reportID}) => reportID},
    );
    shutOut(workspace, newMembers, isOverseen, decidersOf);
    const formerAdmins = idsOf(changed.filter(({old}) => old === ROLE.ADMIN));
    shutOut(workspace, formerAdmins, ({chatType}) => chatType === CHAT_TYPE.INVOICE);
    bringBack(workspace, new Set(idsOf(changed)));
    handAdminDutiesToOwner(workspace);
    handInvoicesToOwner(workspace, formerAdmins);
    giveBack(workspace, formerAdmins);
    const lines = changed.map(({email, role, old}): LogLine => [
        'UPDATE_EMPLOYEE',
        `changed the role of ${email}`,
        {email, field: 'role', oldValue: old, newValue: role},
    ]);
    logAll(workspace, lines, ['UPDATE_FIELD', `changed the role of ${lines.length} members`]);
}

/** What waited for people who approve nothing any more goes to whoever does, and so do questions that they have not read. */
function passOnDutiesOf(workspace: Workspace, accountIDs: readonly number[]) {
    for (const report of undecidedReportsOf(workspace).filter(({managerID = 0}) => accountIDs.includes(managerID))) {
        passOn(workspace, report);
    }
    const {world} = workspace.service;
    const chatIDs = new Set(expenseChatsOf(workspace).map(({reportID}) => reportID));
    for (const accountID of accountIDs) {
        // Only where somebody was called: to look for each in every chat would take seconds
        const called = world.vault.entries(`${accountID}`, REPORT).filter(([, own]) => !!fieldsAt(own).lastMentionedTime);
        const places = called.map(([key]) => key.slice(REPORT.length)).flatMap((id) => [id, textOf(world.report(id)?.parentReportID)]);
        new Set(places.filter((id) => chatIDs.has(id))).forEach((chatID) => passCalls(workspace, chatID, accountID));
    }
}

/** Whether somebody has a say over others, as an admin or approver. */
function hasSay({approver, owner, employeeList = {}, rules}: Workspace['policy'], login: string): boolean {
    const routes = Object.values(employeeList).flatMap(({submitsTo, forwardsTo, overLimitForwardsTo}) => [
        submitsTo,
        forwardsTo,
        overLimitForwardsTo,
    ]);
    const approvers = [approver || owner, ...routes, ...(rules?.approvalRules ?? []).map((rule) => rule.approver)];
    return entryOf(employeeList, login)?.role === ROLE.ADMIN || approvers.includes(login);
}

/** Takes members out. Their own expenses and trips can still be read; reports that waited for them go to whoever approves now. */
export function dropMembers(workspace: Workspace, logins: readonly string[]) {
    const {service, change, policy, policyID, update} = workspace;
    if (logins.includes(policy.owner)) {
        refuse("The owner can't leave");
    }
    if (logins.some((login) => hasSay(policy, login))) {
        checkFullAccess(workspace);
    }
    const accountIDs = accountsOf(workspace, logins);
    const chats = membersChatsOf(workspace).filter(({ownerAccountID = 0}) => accountIDs.includes(ownerAccountID));
    archive(workspace, chats, ARCHIVE_REASON.REMOVED_FROM_POLICY, ({ownerAccountID = 0}) => ownerAccountID);
    for (const {reportID} of chats) {
        reviewNextSteps(workspace, reportID);
    }
    shutOut(workspace, accountIDs, () => true);
    keepMemberFields(workspace, policyID, accountIDs);
    update({
        employeeList: forAll(logins, null),
        ...(policy.receiptPartners?.uber?.autoRemove && {receiptPartners: {uber: {employees: forAll(logins, {status: DELETED})}}}),
    });
    closeCardsOfOthers(workspace, policy.workspaceAccountID, service.world.index.accountsSeeing(`policy_${policyID}`));
    handApprovalsToOwner(workspace);
    handAdminDutiesToOwner(workspace);
    for (const accountID of accountIDs) {
        change.setOwn(accountID, `${POLICY}${policyID}`, null);
        chooseDefaultWorkspace(workspace, accountID);
        if (Object.hasOwn(bankAccountsOf(service.world, accountID), policy.achAccount?.bankAccountID ?? '')) {
            change.tell(accountID, LODEXKEYS.BANK_ACCOUNT_LIST, formerWorkspacesOf(service.world, accountID));
        }
    }
    handInvoicesToOwner(workspace, accountIDs);
    passOnDutiesOf(workspace, accountIDs);
}

/**
 * Leaves a member nothing of what they were beyond that, nor what they have decided on: questions about it would go to nobody. The owner, or
 * whoever approves now, has it.
 */
export function relieveMember(workspace: Workspace, login: string) {
    const accountIDs = accountsOf(workspace, [login]);
    changeRoles(workspace, new Map([[login, ROLE.USER]]));
    shutOut(workspace, accountIDs, isOfOneMember);
    handApprovalsToOwner(workspace, login);
    passOnDutiesOf(workspace, accountIDs);
}
