import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isInstantSubmitEnabled, isPolicyAdmin, isPolicyMember} from '@src/libs/workspaces/PolicyUtils';
import {isOpenReport, isProcessingReport, isReportOwner, isSettled} from '@src/libs/reports/ReportUtils/kinds';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils/store';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {Transaction} from '@src/types/lodex/Transaction';
import type {TransactionViolation, TransactionViolations, ViolationName, ViolationType} from '@src/types/lodex/TransactionViolation';

/** By key, as the store has them. */
export type AllTransactionViolations = Record<string, TransactionViolations | undefined>;

export function getAllTransactionViolations(): AllTransactionViolations {
    return Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS) ?? {};
}

/** Whether the user has said that a violation is none. */
export function isViolationDismissed(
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

const getViolations = (transaction: Transaction, allViolations: AllTransactionViolations) =>
    allViolations[`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transaction.transactionID}`] ?? [];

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

/** Whether an expense of the list has a violation of a type that nobody dismissed. */
export function hasViolationOfType(
    transactions: readonly Transaction[],
    allViolations: AllTransactionViolations,
    ...types: readonly ViolationType[]
): boolean {
    return transactions.some((transaction) =>
        getViolations(transaction, allViolations).some(
            (violation) => types.includes(violation.type) && !isViolationDismissed(transaction, violation),
        ),
    );
}
