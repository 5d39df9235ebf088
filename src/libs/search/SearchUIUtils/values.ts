import CONST from '@src/constants/CONST';
import {EXPENSE_REPORT, toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {translateLocal} from '@src/libs/formats/Localize';
import {getShownAmount} from '@src/libs/expenses/getTransactionValue';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getEntryText, getMoneyRequestSpendBreakdown, getReportName, isInvoiceReport, isOpenReport} from '@src/libs/reports/ReportUtils';
import {getMerchantToShow, getTransaction, isOnHold} from '@src/libs/expenses/TransactionUtils';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getActionText} from '@src/libs/reports/OptionListUtils';
import {getLinkedTransactionID, getOriginalMessage, getReportActionText, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {ChatRow, ReportRow, TransactionRow} from './types';

type Person = Partial<PersonalDetails>;

const NOBODY: Person = {};

export const getPerson = (people: PersonalDetailsList | undefined, accountID: number | null | undefined): Person =>
    (accountID ? people?.[accountID] : undefined) ?? NOBODY;

export const getPersonName = (person: Person, shouldFallbackToHidden = false) =>
    formatPhoneNumber(
        defaultDisplayName(person.accountID ? {...person, accountID: person.accountID} : undefined, person.login, shouldFallbackToHidden),
    );

/** Nobody has got a draft yet. An invoice keeps the open status while it waits to be paid, but is sent from the start. */
export const isDraft = (report: Report | undefined) => isOpenReport(report) && !isInvoiceReport(report);

/** Who gets an expense to decide on, or gets the money. */
export function getToFieldValueForTransaction(
    transaction: Transaction,
    report: Report | undefined,
    people: PersonalDetailsList | undefined,
    reportAction: ReportAction | undefined,
): Person {
    if (!report || isDraft(report)) {
        return NOBODY;
    }
    const isPayment = isMoneyRequestAction(reportAction) && getOriginalMessage(reportAction)?.type === CONST.IOU.REPORT_ACTION_TYPE.PAY;
    const isTurnedAround = report.type === CONST.REPORT.TYPE.IOU && transaction.amount < 0;
    if (report.ownerAccountID && (isPayment || (isTurnedAround && report.managerID))) {
        return getPerson(people, report.ownerAccountID);
    }
    return getPerson(people, report.managerID);
}

/** What the columns of an expense say. */
export function getTransactionItemCommonFormattedProperties(transaction: Transaction, from: Person, to: Person, report?: Report) {
    return {
        formattedFrom: getPersonName(from, true),
        formattedTo: getPersonName(to),
        formattedTotal: getShownAmount(transaction, report),
        formattedMerchant: getMerchantToShow(transaction),
        date: transaction.modifiedCreated || transaction.created,
    };
}

/** Who owes what, or has paid it. */
export function getIOUReportName(people: PersonalDetailsList, {managerID, total = 0, currency, action}: ReportRow): string {
    const values = {payer: getPersonName(getPerson(people, managerID), true), amount: convertToDisplayString(total, currency)};
    return translateLocal(action === CONST.SEARCH.ACTION_TYPES.PAID ? 'iou.payerPaidAmount' : 'iou.payerOwesAmount', values);
}

/** What the user is to pay of a report that also holds what the company has paid itself: the row's amount is that of both. */
export function getPartToPay({report, allActions, transactions}: ReportRow): string | undefined {
    const {reimbursableSpend, totalDisplaySpend} = getMoneyRequestSpendBreakdown(report);
    const isPart = allActions.includes(CONST.SEARCH.ACTION_TYPES.PAY) && reimbursableSpend !== totalDisplaySpend;
    return isPart && !transactions.some(isOnHold)
        ? translateLocal('iou.settlePayment', {formattedAmount: convertToDisplayString(reimbursableSpend, report.currency)})
        : undefined;
}

/**
 * What a chat's entry says. Where nobody wrote it, its own text is only English and leaves out the details, but it knows the amount
 * of an expense that the user was never given.
 */
export function getMessageText({action, report}: Pick<ChatRow, 'action' | 'report'>): string {
    const isExpenseMissing = isMoneyRequestAction(action) && !getTransaction(getLinkedTransactionID(action));
    return (
        getEntryText(action, {report, getReportName}) ||
        (report && !isExpenseMissing ? getActionText(action, report) : getReportActionText(action))
    );
}

type Summand = Pick<TransactionRow, 'formattedTotal' | 'currency' | 'modifiedCurrency' | 'convertedAmount' | 'convertedCurrency'>;

/** What expenses come to in the currency of the search. Nothing while one of them has not been converted yet. */
export function getTotalOf(expenses: readonly Summand[]): {total: number; currency: string} | undefined {
    const amounts = expenses.map(({convertedAmount, convertedCurrency, formattedTotal, modifiedCurrency, currency: first}) => {
        const currency = modifiedCurrency || first;
        const isConverted = !!convertedCurrency && convertedCurrency !== currency && convertedAmount !== undefined;
        return isConverted
            ? {amount: toStoredAmount(convertedAmount, EXPENSE_REPORT), currency: convertedCurrency}
            : {amount: formattedTotal, currency};
    });
    const currency = amounts[0]?.currency;
    return currency && amounts.every((part) => part.currency === currency)
        ? {total: amounts.reduce((sum, {amount}) => sum + amount, 0), currency}
        : undefined;
}
