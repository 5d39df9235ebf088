import CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import {allow, memberOf, noLimitedDelegate, refuse, seesReport} from '../../access';
import {
    closesOnSubmit,
    expensesOf,
    defaultApprover,
    faceOf,
    firstApprover,
    followFormula,
    formulaOf,
    formulaOfWorkspace,
    isUndecided,
    keepPeriod,
    leaveFields,
    loginOf,
    moveTags,
    noteFormerReport,
    overseersOf,
    payersOf,
    policyOf,
    presentApprovers,
    reportOf,
    settleChat,
    settleReport,
    taxAfterMove,
    workflowOf,
} from '../../books';
import {addAction, createChat, refreshLastMessage, sortedActions} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import type {Call, CallOf, Handlers, ParameterName} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {runWorkspaceCommand} from '../workspaces/runWorkspaceCommand';
import {isCompanyLiable} from './changing/removing';
import {followWorkspace} from './creating/filing';
import {isOnlyMarkedAsPaid} from './deciding/paying';
import {exportByItself, followBooks} from './exporting/accounting';
import {
    BACK_TO_DRAFT,
    isAdmin,
    isIn,
    isManager,
    isOwner,
    isPresentOwner,
    maySenderApprove,
    moneyReportOf,
    newestEntryOf,
    stopCollecting,
    tell,
} from './deciding/shared';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, TYPE} = CONST.REPORT;

/** A debt moves while it is open and all of it is one person's, or when it was paid without us. */
function mayMoveDebt(call: Call, report: Report): boolean {
    const hasExpenseOfPayer = sortedActions(call.service.world, report.reportID).some(
        ({actorAccountID, originalMessage}) =>
            actorAccountID === report.managerID && fieldsAt(originalMessage).type === CONST.IOU.REPORT_ACTION_TYPE.CREATE,
    );
    return isOnlyMarkedAsPaid(call, report) || (isIn(report, 'open', 'submitted') && !hasExpenseOfPayer);
}

/** A payment that waits for a bank account belongs to the workspace whose account it leaves. */
function mayMove(call: Call, report: Report): boolean {
    if (report.type !== TYPE.EXPENSE) {
        return report.type === TYPE.IOU && (isOwner(call, report) || isManager(call, report)) && mayMoveDebt(call, report);
    }
    if (!isAdmin(call, report) && expensesOf(call.service.world, report.reportID).some(isCompanyLiable)) {
        return false;
    }
    if (isIn(report, 'open')) {
        return isOwner(call, report) || isAdmin(call, report);
    }
    if (report.isWaitingOnBankAccount) {
        return false;
    }
    const {SUBMITTED, FORWARDED} = ACTIONS.TYPE;
    const isOnFirstDesk =
        isIn(report, 'submitted') && newestEntryOf(call.service.world, report.reportID, SUBMITTED, FORWARDED)?.actionName !== FORWARDED;
    return isManager(call, report) || isAdmin(call, report) || (isPresentOwner(call, report) && isOnFirstDesk);
}

function inviteSubmitter(
    call: Call<
        'announceChatReportID' | 'announceCreatedReportActionID' | 'policyExpenseChatReportID' | 'policyExpenseCreatedReportActionID'
    >,
    policyID: string,
    email: string,
) {
    const {text} = call;
    runWorkspaceCommand(call, WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE, {
        policyID,
        employees: [{email, role: CONST.POLICY.ROLE.USER}],
        reportCreationData: {
            [email]: {reportID: text('policyExpenseChatReportID'), reportActionID: text('policyExpenseCreatedReportActionID')},
        },
        announceChatReportID: text('announceChatReportID'),
        announceCreatedReportActionID: text('announceCreatedReportActionID'),
    });
}

/** The chat in which a member files expenses; it begins now if there is none. */
function findExpenseChat({service: {world}, change, text}: Call<'optimisticReportID'>, policyID: string, owner: number): string {
    const known = world.homesOf(owner, 'report_').find((reportID) => {
        const chat = reportOf(world, reportID);
        return (
            chat?.policyID === policyID &&
            chat.chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT &&
            chat.ownerAccountID === owner &&
            !chat.parentReportID
        );
    });
    if (known) {
        return known;
    }
    const reportID = createChat(change, {
        reportID: text('optimisticReportID') || undefined,
        people: [owner],
        fields: {chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT, policyID, ...faceOf(world, policyID), ownerAccountID: owner},
    });
    change.mergeOwn(owner, `${REPORT}${reportID}`, {isOwnPolicyExpenseChat: true});
    return reportID;
}

/** What one owes a person counts up, what a workspace owes counts down. */
function convertDebt({service, change}: Call, {reportID}: Report, policyID: string) {
    const {world} = service;
    change.merge(`${REPORT}${reportID}`, {type: TYPE.EXPENSE});
    followFormula({service, change}, reportID, formulaOfWorkspace(world, policyID));
    for (const {transactionID, amount, modifiedAmount, taxAmount} of expensesOf(world, reportID)) {
        change.merge(`${TRANSACTION}${transactionID}`, {
            amount: 0 - amount,
            ...(modifiedAmount && {modifiedAmount: -modifiedAmount}),
            ...(taxAmount && {taxAmount: -taxAmount}),
        });
    }
}

/** A report and its threads belong to the new workspace, and whoever is no member of that stops seeing them. */
function rehome(call: Call, reportID: string, policyID: string) {
    const {world} = call.service;
    const strangers = Object.keys(reportOf(world, reportID)?.participants ?? {}).filter(
        (id) => !world.canSee(Number(id), `policy_${policyID}`),
    );
    const {policyName, policyAvatar = ''} = faceOf(world, policyID);
    const participants = Object.fromEntries(strangers.map((id) => [id, null]));
    call.change.merge(`${REPORT}${reportID}`, {policyID, policyName, policyAvatar, participants});
    for (const {childReportID} of sortedActions(world, reportID)) {
        if (reportOf(world, textOf(childReportID))?.parentReportID === reportID) {
            rehome(call, textOf(childReportID), policyID);
        }
    }
}

/**
 * Whoever looked after a report only in its old workspace, or owed it as a debt, is no guest of the new one, even if they follow it since
 * something was written there.
 */
function dismissOverseers({service: {world}, change}: Call, report: Report, policyID: string) {
    const {reportID, type, policyID: oldPolicyID, ownerAccountID, managerID = 0} = report;
    const overseersIn = (id: string | undefined) => [...overseersOf(world, id), ...workflowOf(world, id, ownerAccountID)];
    const present = new Set([ownerAccountID, ...overseersIn(policyID)]);
    const {participants = {}} = reportOf(world, reportID) ?? {};
    const concerned = type === TYPE.IOU ? [managerID] : overseersIn(oldPolicyID);
    const former = concerned.filter((accountID) => participants[accountID] && !present.has(accountID));
    change.merge(`${REPORT}${reportID}`, {
        participants: Object.fromEntries(former.map((accountID) => [accountID, {notificationPreference: 'hidden'}])),
    });
}

/** Whether the sender alone could approve a report for good in its workspace, or nobody has to. A delegate with limited access approves nothing. */
function mayDecide(call: Call, report: Report): boolean {
    const {world} = call.service;
    const chain = presentApprovers(world, report);
    const isOnlyApprover = chain.length > 0 && chain.every((approverID) => approverID === call.accountID);
    const isApprover = maySenderApprove(call, report) && (isAdmin(call, report) || isOnlyApprover);
    return closesOnSubmit(world, report.policyID) || (isApprover && noLimitedDelegate.holds(call));
}

/**
 * What is not paid yet counts in the new workspace's currency. Nobody there has decided on it, so it starts as a draft, unless it was only
 * submitted and keeps its approver or needs none, whoever moves it could approve it there, or is about to pay it.
 */
function reroute(call: Call<'isForPayment'>, before: Report) {
    const {service, change, accountID} = call;
    const {world} = service;
    const report = reportOf(world, before.reportID) ?? before;
    const {stateNum, statusNum, managerID, currency} = before;
    // Also what stays the same: a client that was away has worked it out from what it knew of the report and the workspace
    change.merge(`${REPORT}${report.reportID}`, {stateNum, statusNum, managerID, currency});
    if (isIn(before, 'paid')) {
        return;
    }
    const approverID = firstApprover(world, report);
    const isDecided = isIn(before, 'approved', 'closed');
    const isPaidNext = call.text('isForPayment') === 'true' && before.type === TYPE.IOU && payersOf(world, report).includes(accountID);
    const staysSubmitted = isPaidNext || approverID === managerID || closesOnSubmit(world, report.policyID);
    const isKept = isDecided ? mayDecide(call, report) : staysSubmitted;
    change.merge(`${REPORT}${report.reportID}`, {
        currency: policyOf(world, report.policyID)?.outputCurrency,
        managerID: isKept && isDecided ? accountID : (approverID ?? defaultApprover(world, report.policyID) ?? managerID),
        ...(!isKept && BACK_TO_DRAFT),
    });
}

function movePreview(call: Call<'reportPreviewReportActionID'>, report: Report, chatID: string) {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const {reportID, parentReportID: oldChatID = '', parentReportActionID: oldPreviewID = ''} = report;
    const preview = fieldsAt(world.shared(`${REPORT_ACTIONS}${oldChatID}`), oldPreviewID);
    const previewID = text('reportPreviewReportActionID') || oldPreviewID;
    stopCollecting(call, report);
    noteFormerReport(call, reportID, oldChatID);
    change.merge(`${REPORT_ACTIONS}${oldChatID}`, {[oldPreviewID]: null});
    refreshLastMessage(world, change, oldChatID);
    change.merge(`${REPORT}${reportID}`, {chatReportID: chatID, parentReportID: chatID, parentReportActionID: previewID});
    const place = {reportActionID: previewID, reportID: chatID, created: timeNow()};
    addAction(world, change, chatID, {...preview, ...place, childLastActorAccountID: accountID});
}

function tellOfMove(
    call: Call<'changePolicyReportActionID' | 'dmMovedReportActionID' | 'policyID'>,
    {reportID, type, policyID: fromPolicyID, parentReportID = ''}: Report,
    chatID: string,
) {
    const {service, text} = call;
    const toPolicyID = text('policyID');
    const name = policyOf(service.world, toPolicyID)?.name;
    const reportActionID = text('changePolicyReportActionID');
    if (type !== TYPE.IOU) {
        const originalMessage = {fromPolicy: fromPolicyID, toPolicy: toPolicyID};
        const formerName = policyOf(service.world, fromPolicyID)?.name;
        const sentence = `changed the workspace to ${name}${formerName ? ` (previously ${formerName})` : ''}`;
        tell(call, reportID, sentence, {actionName: ACTIONS.TYPE.CHANGE_POLICY, reportActionID, originalMessage});
        return;
    }
    const sentence = `moved this report to the ${name} workspace`;
    const moved = {
        actionName: ACTIONS.TYPE.MOVED,
        originalMessage: {fromPolicyID, toPolicyID, newParentReportID: chatID, movedReportID: reportID},
    };
    tell(call, reportID, sentence, {...moved, reportActionID});
    tell(call, parentReportID, sentence, {...moved, reportActionID: text('dmMovedReportActionID')});
}

function moveReport(call: CallOf<'ChangeReportPolicy'>) {
    const {service, change, text} = call;
    const {world} = service;
    const report = moneyReportOf(call, text('iouReportID') || text('reportID'));
    const {reportID, ownerAccountID: owner = 0} = report;
    const policy = policyOf(world, text('policyID'));
    if (!policy || policy.type === CONST.POLICY.TYPE.PERSONAL || policy.id === report.policyID || !mayMove(call, report)) {
        refuse('This report cannot go there');
    }
    if (!world.canSee(owner, `policy_${policy.id}`)) {
        if (world.isClosed(owner)) {
            // An invitation would go to whoever gets the address next
            refuse('Its submitter has closed their account');
        }
        inviteSubmitter(call, policy.id, loginOf(world, owner));
    }
    for (const formerLogin of service.accounts.private(owner)?.secondaryLogins ?? []) {
        // A client that was away has brought them in by the login that they had
        change.merge(`${POLICY}${policy.id}`, {employeeList: {[formerLogin]: null}});
    }
    const chatID = findExpenseChat(call, policy.id, owner);
    movePreview(call, report, chatID);
    rehome(call, reportID, policy.id);
    dismissOverseers(call, report, policy.id);
    if (report.type === TYPE.IOU) {
        convertDebt(call, report, policy.id);
    }
    reroute(call, report);
    if (!isIn(report, 'paid')) {
        leaveFields(call, report);
    }
    const moved = reportOf(world, reportID) ?? report;
    moveTags(call, moved, report.policyID, expensesOf(world, reportID));
    for (const expense of isUndecided(moved) ? expensesOf(world, reportID) : []) {
        // Also what stays the same: a client that was away knows the rules that the workspace had
        const {reimbursable, billable} = text('isForPayment') === 'true' ? expense : followWorkspace(world, moved, expense);
        const {taxCode, taxAmount} = taxAfterMove(world, report.policyID, policy.id, expense);
        change.merge(`${TRANSACTION}${expense.transactionID}`, {
            reimbursable: reimbursable !== false,
            billable: !!billable,
            ...(taxCode !== undefined && {taxCode}),
            ...(taxAmount !== undefined && {taxAmount}),
        });
    }
    if (isUndecided(moved) && formulaOf(world, reportID)) {
        followFormula(call, reportID, formulaOfWorkspace(world, policy.id));
        keepPeriod(call, moved);
    }
    tellOfMove(call, report, chatID);
    settleReport(call, reportID);
    for (const {transactionID, convertedAmount} of expensesOf(world, reportID)) {
        // Also when it stays the same: a client has worked it out in the currency that it knows the workspace to have
        change.merge(`${TRANSACTION}${transactionID}`, {convertedAmount: convertedAmount ?? null});
    }
    settleChat(call, report.parentReportID);
    followBooks(call, reportID);
    // One that stays approved or paid takes no further step there
    exportByItself(call, reportID);
}

const moveNamed = (field: 'reportID' | 'iouReportID') =>
    allow<ParameterName<'ChangeReportPolicy'>>(seesReport(field), memberOf(), moveReport);

export const movingHandlers: Handlers = {
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY]: moveNamed('reportID'),
    [WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER]: moveNamed('reportID'),
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY]: moveNamed('iouReportID'),
    [WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER]: moveNamed('iouReportID'),
};
