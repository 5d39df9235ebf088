import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPolicy, isInstantSubmitEnabled, isPolicyAdmin, isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import {isInvoiceReport, isOpenReport, isProcessingReport, isReportOwner, isSettled} from '@src/libs/reports/ReportUtils/kinds';
import {getCurrentUserEmail, getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {
    TransactionViolation,
    TransactionViolations,
    ViolationName,
    ViolationType,
} from '@src/types/lodex/expenses/TransactionViolation';

/** By key, as the store has them. */
export type AllTransactionViolations = Record<string, TransactionViolations | undefined>;

export function getAllTransactionViolations(): AllTransactionViolations {
    return Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS) ?? {};
}

/** Whether the user has said that a violation is none. */
function isViolationDismissed(
    transaction: Transaction | undefined,
    violation: TransactionViolation,
    email: string = getCurrentUserEmail(),
): boolean {
    return !!transaction?.comment?.dismissedViolations?.[violation.name]?.[email];
}

/** Whether a violation concerns the user, as far as the report's state and the user's part in it tell. */
export function shouldShowViolation(
    report: Report | undefined,
    policy: Policy | undefined,
    violationName: ViolationName,
    currentUserEmail: string,
    shouldShowCardMatchOnSettled = true,
): boolean {
    const isSubmitter = isReportOwner(report);
    switch (violationName) {
        case CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE:
            return isSubmitter || isPolicyAdmin(policy);
        case CONST.VIOLATIONS.OVER_AUTO_APPROVAL_LIMIT:
            return isPolicyAdmin(policy) && !isSubmitter && (isOpenReport(report) || isProcessingReport(report));
        case CONST.VIOLATIONS.RTER:
            return (isSubmitter || isInstantSubmitEnabled(policy)) && (shouldShowCardMatchOnSettled || !isSettled(report));
        case CONST.VIOLATIONS.RECEIPT_NOT_SCANWISENED:
            return isPolicyMember(policy, currentUserEmail) && !isSubmitter && !isOpenReport(report);
        default:
            return true;
    }
}

function getViolations(
    transaction: Transaction | undefined,
    violations: TransactionViolations | AllTransactionViolations | undefined,
): TransactionViolations {
    if (Array.isArray(violations)) {
        return violations;
    }
    return (transaction && violations?.[`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transaction.transactionID}`]) ?? [];
}

/** Whether an expense of the list breaks a rule in a way that the user may see. */
export function hasVisibleViolationsForUser(
    report: Report | undefined,
    allViolations: AllTransactionViolations | undefined,
    currentUserEmail: string,
    policy: Policy | undefined,
    transactions: readonly Transaction[] | undefined,
): boolean {
    if (!report || !allViolations || !transactions) {
        return false;
    }
    return transactions.some((transaction) =>
        getViolations(transaction, allViolations).some(({name}) => shouldShowViolation(report, policy, name, currentUserEmail)),
    );
}

/** Several broken rules about what may not be bought read as one line, the last. */
export function mergeProhibitedViolations(violations: TransactionViolations): TransactionViolations {
    const {PROHIBITED_EXPENSE} = CONST.VIOLATIONS;
    const prohibited = violations.filter(({name}) => name === PROHIBITED_EXPENSE);
    if (prohibited.length === 0) {
        return violations;
    }
    return [
        ...violations.filter(({name}) => name !== PROHIBITED_EXPENSE),
        {
            name: PROHIBITED_EXPENSE,
            data: {prohibitedExpenseRule: prohibited.flatMap(({data}) => data?.prohibitedExpenseRule ?? [])},
            type: CONST.VIOLATION_TYPES.VIOLATION,
        },
    ];
}

/** Workspaces have rules for expenses, but none for the shared record of a split bill or for an invoice. */
function doesTransactionSupportViolations(transaction: Transaction | undefined): transaction is Transaction {
    return !!transaction && transaction.reportID !== CONST.REPORT.SPLIT_REPORT_ID && !isInvoiceReport(transaction.reportID);
}

/** The violations of an expense that the user has not dismissed and may see. */
export function getTransactionViolations(
    transaction: Transaction | undefined,
    violations: TransactionViolations | AllTransactionViolations | undefined,
    report: Report | undefined = getReportOrDraftReport(transaction?.reportID),
    policy: Policy | undefined = getPolicy(report?.policyID),
    shouldShowCardMatchOnSettled = true,
): TransactionViolations {
    const email = getCurrentUserEmail();
    return getViolations(transaction, violations).filter(
        (violation) =>
            !isViolationDismissed(transaction, violation, email) &&
            shouldShowViolation(report, policy, violation.name, email, shouldShowCardMatchOnSettled),
    );
}

const hasType =
    (type: ViolationType) =>
    (
        transaction: Transaction | undefined,
        violations: TransactionViolations | AllTransactionViolations | undefined,
        showInReview?: boolean,
    ) =>
        doesTransactionSupportViolations(transaction) &&
        getViolations(transaction, violations).some(
            (violation) =>
                violation.type === type &&
                (showInReview === undefined || showInReview === !!violation.showInReview) &&
                !isViolationDismissed(transaction, violation),
        );

/** Each takes an expense, its violations or those of all expenses, and optionally whether they must be shown in review. */
export const hasViolation = hasType(CONST.VIOLATION_TYPES.VIOLATION);
export const hasWarningTypeViolation = hasType(CONST.VIOLATION_TYPES.WARNING);
export const hasNoticeTypeViolation = hasType(CONST.VIOLATION_TYPES.NOTICE);

/** Whether an expense looks like another one, and the user has not said that it is none. */
export function isDuplicate(
    transaction: Transaction | undefined,
    violations: TransactionViolations | AllTransactionViolations = getAllTransactionViolations(),
): boolean {
    return getViolations(transaction, violations).some(
        (violation) => violation.name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION && !isViolationDismissed(transaction, violation),
    );
}

/** The receipt can't meet its card transaction because the bank is not connected. */
export function isBrokenConnectionViolation({name, data}: TransactionViolation): boolean {
    const {BROKEN_CARD_CONNECTION, BROKEN_CARD_CONNECTION_530} = CONST.RTER_VIOLATION_TYPES;
    return name === CONST.VIOLATIONS.RTER && (data?.rterType === BROKEN_CARD_CONNECTION || data?.rterType === BROKEN_CARD_CONNECTION_530);
}

/** Whether the receipt still waits for its card transaction. */
export function hasPendingRTERViolation(violations: TransactionViolations | undefined): boolean {
    return !!violations?.some(
        (violation) =>
            violation.name === CONST.VIOLATIONS.RTER && !!violation.data?.pendingPattern && !isBrokenConnectionViolation(violation),
    );
}

export function hasRejectedViolation(violations: TransactionViolations | undefined): boolean {
    return !!violations?.some(({name}) => name === CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE);
}

/** What was changed after a receipt had been read, such as by a tip, is for the approver to judge, and nothing to put right. */
const isCorrection = ({name, type}: TransactionViolation) =>
    type === CONST.VIOLATION_TYPES.WARNING && (name === CONST.VIOLATIONS.MODIFIED_AMOUNT || name === CONST.VIOLATIONS.MODIFIED_DATE);

/** Whether an expense of the list has a violation of a type that nobody dismissed. */
export function hasViolationOfType(
    transactions: readonly Transaction[],
    allViolations: AllTransactionViolations,
    ...types: readonly ViolationType[]
): boolean {
    return transactions.some((transaction) =>
        getViolations(transaction, allViolations).some(
            (violation) => types.includes(violation.type) && !isCorrection(violation) && !isViolationDismissed(transaction, violation),
        ),
    );
}
