import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {EXPENSE_REPORT, toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {nameByFormula} from '@src/libs/actions/expenses/create/expenseReport';
import {within} from '@src/libs/actions/expenses/create/newRecords';
import {stopCollecting, REPORT_STATES} from '@src/libs/actions/expenses/getDecisionUpdates';
import {getNextStepUpdates} from '@src/libs/actions/expenses/getNextStepUpdates';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import {buildAddMembersToWorkspaceLodexData} from '@src/libs/actions/workspaces';
import {getAmount, getCurrency, getReportTransactions, getSwitchesAfterMove, getTaxAfterMove} from '@src/libs/expenses/TransactionUtils';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAccountIDsOfLogins, getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {hasRequestOf} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticChangePolicyReportAction,
    buildOptimisticMovedReportAction,
    buildOptimisticReportPreview,
    generateReportID,
    getAllReportActions,
    getApprovalChain,
    getCurrentUserAccountID,
    getCurrentUserEmail,
    getParentReport,
    getParentReportAction,
    getPolicyExpenseChat,
    getReport,
    hasClosedAccount,
    hasOutstandingChildRequest,
    isAllowedToApproveExpenseReport,
    isClosedReport,
    isExpenseReport,
    isIOUReport,
    isReportApproved,
    isReportManuallyReimbursed,
    isSettled,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy, getSubmitToAccountID, isPolicyAdmin, isPolicyMember, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import {getMovedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {tellInReport} from './tellInReport';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

const getSubmitterLogin = ({ownerAccountID = CONST.DEFAULT_NUMBER_ID}: Report) =>
    addSMSDomainIfPhoneNumber(getLoginsOfAccounts([ownerAccountID])[0] ?? '');

/** An expense report has one submitter, so a debt to which both people have added stays where it is until it is settled. */
function isMovableDebt(report: Report): boolean {
    const hasExpenseOfPayer = hasRequestOf(getAllReportActions(report.reportID), report.managerID);
    return isIOUReport(report) && (isReportManuallyReimbursed(report) || !hasExpenseOfPayer);
}

/** Whether the submitter can have the report in a workspace: as a member of it, or once an admin has made them one, unless their account is closed. */
export function canMoveReportTo(report: Report, policy: Policy): boolean {
    const login = getSubmitterLogin(report);
    const isMovable = isExpenseReport(report) || isMovableDebt(report);
    const canInvite = isPolicyAdmin(policy) && !hasClosedAccount(report.ownerAccountID);
    return isMovable && policy.id !== report.policyID && !!login && (isPolicyMember(policy, login) || canInvite);
}

/** Makes the submitter a member, with a chat for the report to stand in. */
function inviteSubmitter(login: string, accountID: number, policy: Policy) {
    const present = Object.entries(policy.employeeList ?? {}).filter(([, member]) => member?.pendingAction !== 'delete' && !member?.errors);
    const {updates, membersChats, announceRoom} = buildAddMembersToWorkspaceLodexData(
        {[login]: accountID},
        policy.id,
        getAccountIDsOfLogins(present.map(([member]) => member)),
        CONST.POLICY.ROLE.USER,
        CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS,
    );
    const chat = membersChats.reportCreationData[login];
    const parameters = {
        policyExpenseChatReportID: chat?.reportID,
        policyExpenseCreatedReportActionID: chat?.reportActionID,
        announceChatReportID: announceRoom.announceChatReportID,
        announceCreatedReportActionID: announceRoom.announceChatReportActionID,
    };
    return {parameters, updates};
}

/** The threads on a report's entries belong to the same workspace as the report. */
function moveThreads(reportID: string, policyID: string): LodexData[] {
    return Object.values(getAllReportActions(reportID)).flatMap(({childReportID = ''}) =>
        getReport(childReportID)?.parentReportID === reportID
            ? [optimisticMerge(`${REPORT}${childReportID}`, {policyID}), ...moveThreads(childReportID, policyID)]
            : [],
    );
}

const toStored = (owed: number) => toStoredAmount(owed, EXPENSE_REPORT);

/** What one owes a person counts up, what a workspace owes counts down: the amounts change their sign. */
function negateExpenses(reportID: string): LodexData[] {
    return getReportTransactions(reportID).map(({transactionID, amount, modifiedAmount, taxAmount, convertedAmount}) =>
        optimisticMerge(`${TRANSACTION}${transactionID}`, {
            amount: toStored(amount),
            ...(modifiedAmount && {modifiedAmount: toStored(modifiedAmount)}),
            ...(taxAmount && {taxAmount: toStored(taxAmount)}),
            ...(convertedAmount && {convertedAmount: toStored(convertedAmount)}),
        }),
    );
}

/** What the expenses are about worth in the currency of the workspace, from which the report's totals follow. */
function convertExpenses(report: Report, {outputCurrency}: Policy): LodexData[] {
    return getReportTransactions(report.reportID).map((expense) => {
        const [amount, currency] = [toStoredAmount(getAmount(expense, false, false, true), report), getCurrency(expense)];
        return optimisticMerge(`${TRANSACTION}${expense.transactionID}`, {
            convertedAmount: currency === outputCurrency ? null : toStored(convertCurrency(amount, currency, outputCurrency)),
        });
    });
}

/** The tags follow their lists, where the workspace has them too. */
function moveTags({reportID, policyID}: Report, policy: Policy): LodexData[] {
    return getReportTransactions(reportID).flatMap(({transactionID, tag = ''}) => {
        const placed = getMovedTag(tag, policyID, policy.id);
        return placed === tag ? [] : optimisticMerge(`${TRANSACTION}${transactionID}`, {tag: placed});
    });
}

const moveSwitches = ({reportID}: Report, policy: Policy): LodexData[] =>
    getReportTransactions(reportID).map((expense) =>
        optimisticMerge(`${TRANSACTION}${expense.transactionID}`, getSwitchesAfterMove(expense, policy)),
    );

function moveTaxes(report: Report, policy: Policy): LodexData[] {
    return getReportTransactions(report.reportID).flatMap((expense) => {
        const {taxCode, taxAmount} = getTaxAfterMove(expense, getPolicy(report.policyID), policy);
        return taxAmount === expense.taxAmount && taxCode === expense.taxCode
            ? []
            : optimisticMerge(`${TRANSACTION}${expense.transactionID}`, {
                  taxCode,
                  taxAmount: taxAmount && toStored(toStoredAmount(taxAmount, report)),
              });
    });
}

/** What turns a debt between two people into an expense report. */
function convertIOUReportToExpenseReport(report: Report): Partial<Report> {
    const {total = 0, unheldTotal = total, nonReimbursableTotal = 0, unheldNonReimbursableTotal = nonReimbursableTotal} = report;
    return {
        type: CONST.REPORT.TYPE.EXPENSE,
        total: toStored(total),
        unheldTotal: toStored(unheldTotal),
        nonReimbursableTotal: toStored(nonReimbursableTotal),
        unheldNonReimbursableTotal: toStored(unheldNonReimbursableTotal),
    };
}

/** Whether the user alone could approve a report for good in a workspace, or nobody has to. */
function mayDecideIn(policy: Policy, report: Report): boolean {
    const approvers = getApprovalChain(policy, {...report, policyID: policy.id});
    const isOnlyApprover = approvers.length > 0 && approvers.every((login) => login === getCurrentUserEmail());
    return isSubmitAndClose(policy) || (isAllowedToApproveExpenseReport(report, policy) && (isPolicyAdmin(policy) || isOnlyApprover));
}

/**
 * Nobody in the new workspace has decided on a report, so it starts there as a draft, unless it was only submitted and keeps its approver or
 * needs none, or the user could approve it there. What is paid stays so, and what the user is about to pay stays submitted.
 */
function reroute(report: Report, policy: Policy, isForPayment: boolean): Partial<Report> {
    if (isSettled(report)) {
        return {};
    }
    const approverID = getSubmitToAccountID(policy, report, getReportTransactions(report.reportID));
    const managerID = approverID ?? report.managerID;
    if (isReportApproved(report) || isClosedReport(report)) {
        return mayDecideIn(policy, report) ? {managerID: getCurrentUserAccountID()} : {...REPORT_STATES.open, managerID};
    }
    if (approverID === report.managerID || isSubmitAndClose(policy)) {
        return {};
    }
    return {...(!isForPayment && REPORT_STATES.open), managerID};
}

function leaveChat(report: Report): LodexData {
    const chat = getParentReport(report);
    if (!chat) {
        return {};
    }
    return joinUpdates(
        optimisticMerge(`${REPORT_ACTIONS}${chat.reportID}`, {[report.parentReportActionID ?? '']: null}),
        optimisticMerge(`${REPORT}${chat.reportID}`, {hasOutstandingChildRequest: hasOutstandingChildRequest(chat, report.reportID)}),
        stopCollecting(report),
    );
}

/** A debt takes its preview along; an expense report gets a new one. */
function buildPreview(report: Report, moved: Report) {
    const old = isIOUReport(report) ? getParentReportAction(report) : undefined;
    return {
        ...(old ?? buildOptimisticReportPreview(getReport(moved.parentReportID), moved)),
        created: getDBTime(),
        childReportName: moved.reportName,
        childStateNum: moved.stateNum,
        childStatusNum: moved.statusNum,
        childMoneyRequestCount: moved.transactionCount ?? getReportTransactions(report.reportID).length,
    };
}

/** The entries that tell of a move, with their IDs as the command names them. */
function tellOfMove(report: Report, policy: Policy, chatID: string) {
    const {reportID, policyID, parentReportID = ''} = report;
    if (!isIOUReport(report)) {
        const entry = buildOptimisticChangePolicyReportAction(policyID, policy.id);
        return {
            parameters: {reportID, changePolicyReportActionID: entry.reportActionID},
            updates: tellInReport(reportID, entry, 'common.genericErrorMessage'),
        };
    }
    const inReport = buildOptimisticMovedReportAction(policyID, policy.id, chatID, reportID, policy.name, true);
    const inChat = buildOptimisticMovedReportAction(policyID, policy.id, chatID, reportID, policy.name);
    return {
        parameters: {
            iouReportID: reportID,
            changePolicyReportActionID: inReport.reportActionID,
            dmMovedReportActionID: inChat.reportActionID,
        },
        updates: joinUpdates(tellInReport(reportID, inReport), tellInReport(parentReportID, inChat)),
    };
}

const COMMANDS = {
    iou: {move: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY, invite: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER},
    expense: {move: WRITE_COMMANDS.CHANGE_REPORT_POLICY, invite: WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER},
};

/**
 * Hands a report to another workspace. What somebody owed a person becomes an expense report there, which waits for its payment if the user
 * does so to pay it from the workspace's account.
 */
export function changeReportWorkspace(report: Report, policy: Policy, isForPayment = false) {
    if (!canMoveReportTo(report, policy)) {
        return;
    }
    const {reportID, ownerAccountID = CONST.DEFAULT_NUMBER_ID} = report;
    const isIOU = isIOUReport(report);
    // What is paid has been paid in its currency
    const isConverted = !isSettled(report) && report.currency !== policy.outputCurrency;
    const login = getSubmitterLogin(report);
    const invitation = isPolicyMember(policy, login) ? undefined : inviteSubmitter(login, ownerAccountID, policy);
    const knownChatID = invitation?.parameters.policyExpenseChatReportID ?? getPolicyExpenseChat(ownerAccountID, policy.id)?.reportID;
    // The user may not know the submitter's chat there; the service does, and puts the report and its preview into it
    const chatID = knownChatID ?? generateReportID();
    const placement = {
        policyID: policy.id,
        policyName: policy.name,
        chatReportID: chatID,
        parentReportID: chatID,
        ...(isConverted && {currency: policy.outputCurrency}),
        ...(isIOU && convertIOUReportToExpenseReport(report)),
        ...reroute(report, policy, isForPayment),
    };
    const placed = {...report, ...placement};
    const isDecided = isReportApproved(placed) || isClosedReport(placed) || isSettled(placed);
    // Unless somebody has given it another name
    const isNamedByFormula = isIOU || (!isDecided && report.reportName === nameByFormula(report, getPolicy(report.policyID)));
    const changes = {...placement, ...(isNamedByFormula && {reportName: nameByFormula(placed, policy)})};
    const moved = {...placed, ...changes};
    const preview = buildPreview(report, moved);
    const told = tellOfMove(report, policy, chatID);
    const move = joinUpdates(
        {isUndoneWhole: true},
        optimisticMerge(`${REPORT}${reportID}`, {...changes, parentReportActionID: preview.reportActionID}, {pendingFields: ['total']}),
        getNextStepUpdates({report: moved, policy}),
        leaveChat(report),
        knownChatID ? tellInReport(chatID, preview) : {},
        told.updates,
        ...(isIOU ? negateExpenses(reportID) : []),
        ...(isConverted ? convertExpenses(report, policy) : []),
        ...(isDecided ? [] : [...moveTags(report, policy), ...moveTaxes(report, policy)]),
        ...(isDecided || isForPayment ? [] : moveSwitches(report, policy)),
        ...moveThreads(reportID, policy.id),
    );
    void write(
        COMMANDS[isIOU ? 'iou' : 'expense'][invitation ? 'invite' : 'move'],
        {
            ...told.parameters,
            policyID: policy.id,
            reportPreviewReportActionID: preview.reportActionID,
            optimisticReportID: chatID,
            isForPayment,
            ...invitation?.parameters,
        },
        within(invitation?.updates ?? {}, move),
    );
    if (!isIOU) {
        navigateToTrainingModal();
    }
}

const {CHANGE_POLICY_TRAINING_MODAL} = CONST;

const isTrainingDismissed = () => !!Lodex.getCached(LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING)?.[CHANGE_POLICY_TRAINING_MODAL];

/** Says once what tends to change with a report's workspace. */
function navigateToTrainingModal() {
    if (!isTrainingDismissed()) {
        Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.CHANGE_POLICY_EDUCATIONAL));
    }
}

export function dismissChangePolicyModal() {
    if (!isTrainingDismissed()) {
        dismissTrainingTooltip(CHANGE_POLICY_TRAINING_MODAL);
    }
}
