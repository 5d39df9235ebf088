import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {defaultDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {isOpenReport} from '@src/libs/reports/ReportUtils';
import {getAmount, getMerchantToShow, isUnreported} from '@src/libs/expenses/TransactionUtils';
import type {PersonalDetails, PersonalDetailsList} from '@src/types/lodex/PersonalDetails';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {Transaction} from '@src/types/lodex/Transaction';
import {getOriginalMessage, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';

type Person = Partial<PersonalDetails>;

const NOBODY: Person = {};

export const getPerson = (people: PersonalDetailsList | undefined, accountID: number | null | undefined): Person =>
    (accountID ? people?.[accountID] : undefined) ?? NOBODY;

export const getPersonName = (person: Person, shouldFallbackToHidden = false) =>
    formatPhoneNumber(
        defaultDisplayName(person.accountID ? {...person, accountID: person.accountID} : undefined, person.login, shouldFallbackToHidden),
    );

/** Who gets an expense to decide on, or gets the money. */
export function getToFieldValueForTransaction(
    transaction: Transaction,
    report: Report | undefined,
    people: PersonalDetailsList | undefined,
    reportAction: ReportAction | undefined,
): Person {
    if (!report || isOpenReport(report)) {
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
    const isFromExpenseReport = report?.type === CONST.REPORT.TYPE.EXPENSE;
    return {
        formattedFrom: getPersonName(from, true),
        formattedTo: getPersonName(to),
        formattedTotal: getAmount(transaction, isFromExpenseReport, isUnreported(transaction)),
        formattedMerchant: getMerchantToShow(transaction),
        date: transaction.modifiedCreated || transaction.created,
    };
}
