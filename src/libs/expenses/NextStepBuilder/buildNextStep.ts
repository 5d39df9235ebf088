import {addMonths, format, getDaysInMonth, setDate, startOfMonth} from 'date-fns';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getReportTransactions,
    isAmountMissing,
    isOnHold,
    isPendingCardTransaction,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getMoneyRequestSpendBreakdown, isAllowedToApproveExpenseReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import {getPolicy, getSubmitToAccountID, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportNextStep} from '@src/types/lodex/reports/ReportNextStep';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {MESSAGE_KEY, ETA_KEY, ICONS} = CONST.NEXT_STEP;
const {AUTO_REPORTING_FREQUENCIES: FREQUENCY, AUTO_REPORTING_OFFSET, REIMBURSEMENT_CHOICES, ROLE} = CONST.POLICY;
const {STATUS_NUM} = CONST.REPORT;

export interface NextStepParams {
    /** The report as it will be: with its new totals, and with `managerID` replaced when the approver changes. */
    report: Report;
    /** The report's own status unless it is said. */
    predictedNextStatus?: Report['statusNum'];
    policy?: Policy;
    /** The report's expenses as they will be; the stored ones unless it is said. */
    transactions?: readonly Transaction[];
    /** Whether an expense will break a rule; read from the stored violations unless it is said. */
    hasViolations?: boolean;
}

const DONE: ReportNextStep = {type: 'neutral', icon: ICONS.CHECKMARK, messageKey: MESSAGE_KEY.NO_FURTHER_ACTION};

function waitingFor(actorAccountID: number | undefined, messageKey: ReportNextStep['messageKey']): ReportNextStep {
    return {type: 'neutral', icon: ICONS.HOURGLASS, messageKey, ...(actorAccountID && {actorAccountID})};
}

function breaksRule({transactionID}: Transaction): boolean {
    const violations = Lodex.getCached(`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transactionID}`);
    return !!violations?.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION);
}

/** Whether a drive came to nothing, since no way was found between its stops: it is not submitted by itself. */
const isWayLost = (expense: Transaction) => !!expense.errorFields?.route && isAmountMissing(expense);

const isUnfinished = (expense: Transaction) => isReceiptBeingScanned(expense) || isPendingCardTransaction(expense);

/** The expenses with which a draft is submitted: a held one stays behind, so nothing about it stops the others once one of them is ready. */
export function getLeavingExpenses(expenses: readonly Transaction[]) {
    const unheld = expenses.filter((expense) => !isOnHold(expense));
    return unheld.every(isUnfinished) ? expenses : unheld;
}

/** A month that is too short for the day ends on its last one. */
function getNextDayOfMonth(day: number): string {
    const now = new Date();
    const month = addMonths(startOfMonth(now), now.getDate() > day ? 1 : 0);
    return format(setDate(month, Math.min(day, getDaysInMonth(month))), CONST.DATE.FNS_FORMAT_STRING);
}

const ETA_OF_FREQUENCY: Partial<Record<string, ReportNextStep['eta']>> = {
    [FREQUENCY.WEEKLY]: {etaKey: ETA_KEY.END_OF_WEEK},
    [FREQUENCY.SEMI_MONTHLY]: {etaKey: ETA_KEY.SEMI_MONTHLY},
    [FREQUENCY.TRIP]: {etaKey: ETA_KEY.END_OF_TRIP},
};

function getSubmitTime({autoReportingFrequency, autoReportingOffset: day = AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH}: Policy) {
    if (autoReportingFrequency === FREQUENCY.MONTHLY) {
        return typeof day === 'number' ? {dateTime: getNextDayOfMonth(day)} : {etaKey: day};
    }
    // Where reports are submitted at once, one that was handed back has the rest of the day
    return ETA_OF_FREQUENCY[autoReportingFrequency ?? ''] ?? {etaKey: ETA_KEY.TODAY};
}

function buildDraftStep({report, policy, transactions = getReportTransactions(report.reportID), hasViolations}: NextStepParams) {
    const expenses = transactions.filter(({pendingAction}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
    if (expenses.every(isUnfinished)) {
        return waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_TO_ADD_TRANSACTIONS);
    }
    const leaving = getLeavingExpenses(expenses);
    const isSubmittedByItself = policy?.autoReporting && policy.harvesting?.enabled && policy.autoReportingFrequency !== FREQUENCY.MANUAL;
    if ((hasViolations ?? leaving.some(breaksRule)) || (isSubmittedByItself && leaving.some(isWayLost))) {
        return waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_TO_FIX_ISSUES);
    }
    if (isSubmittedByItself) {
        return {...waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_FOR_AUTOMATIC_SUBMIT), eta: getSubmitTime(policy)};
    }
    return waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_TO_SUBMIT);
}

/** The only one who can pay; nobody in particular where several admins can. */
function getPayerAccountID(policy: Policy | undefined): number | undefined {
    const reimburser = policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES && policy.achAccount?.reimburser;
    const admins = Object.entries(policy?.employeeList ?? {}).flatMap(([login, member]) => (member?.role === ROLE.ADMIN ? [login] : []));
    const payer = reimburser || (admins.length === 1 && admins[0]);
    return payer ? personalDetailsForLogin(payer)?.accountID : undefined;
}

/** The step that an expense report will wait at, for its record under "reportNextStep_". */
function buildNextStepNew(params: NextStepParams): ReportNextStep {
    const {report, predictedNextStatus = report.statusNum ?? STATUS_NUM.OPEN, policy = getPolicy(report.policyID)} = params;
    if (report.isWaitingOnBankAccount) {
        return waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_FOR_SUBMITTER_ACCOUNT);
    }
    if (predictedNextStatus === STATUS_NUM.OPEN) {
        return buildDraftStep({...params, policy});
    }
    // Its owner has taken everything off it since, or it was submitted as it began, before its first expense
    if (predictedNextStatus === STATUS_NUM.SUBMITTED && report.transactionCount === 0) {
        return waitingFor(report.ownerAccountID, MESSAGE_KEY.WAITING_TO_ADD_TRANSACTIONS);
    }
    if (predictedNextStatus === STATUS_NUM.SUBMITTED && !isSubmitAndClose(policy)) {
        const managerID = isAllowedToApproveExpenseReport(report, policy, report.managerID) && report.managerID;
        return waitingFor(managerID || getSubmitToAccountID(policy, report), MESSAGE_KEY.WAITING_TO_APPROVE);
    }
    const isOwed =
        predictedNextStatus !== STATUS_NUM.REIMBURSED &&
        policy?.reimbursementChoice !== REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO &&
        // Nobody pays whoever has left the workspace
        !isReportArchived(report.parentReportID) &&
        getMoneyRequestSpendBreakdown(report).reimbursableSpend > 0;
    return isOwed ? waitingFor(getPayerAccountID(policy), MESSAGE_KEY.WAITING_TO_PAY) : DONE;
}

/** The same step for the report's own `nextStep`. It is merged over the one before, so it names what it drops. */
export function buildOptimisticNextStep(params: NextStepParams) {
    const {actorAccountID = null, eta, ...step} = buildNextStepNew(params);
    return {...step, message: null, actorAccountID, eta: eta ? {etaKey: null, dateTime: null, ...eta} : null};
}
