import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {amountOf, attendeesOf, currencyOf, dayOf, isCardCharge, merchantOf, nameOf, plainTag, policyOf, signOf} from '../../../books';
import {plainText} from '../../../chats/chats';
import type {World} from '../../../store/World';

const {STATUS_NUM} = CONST.REPORT;
const STATUS_WORDS: Record<number, string> = {
    [STATUS_NUM.OPEN]: 'Draft',
    [STATUS_NUM.SUBMITTED]: 'Outstanding',
    [STATUS_NUM.CLOSED]: 'Done',
    [STATUS_NUM.APPROVED]: 'Approved',
    [STATUS_NUM.REIMBURSED]: 'Paid',
};

/** An invoice keeps the open status while it waits to be paid. */
export const statusOf = ({stateNum = 0, statusNum = 0}: Report) => STATUS_WORDS[statusNum || stateNum] ?? '';

/**
 * The names of who was present, where a workspace asks for them. One that is gone, or has switched its rules off, has asked whoever names
 * others. They are no customer's business.
 */
export function attendeeNamesOf(world: World, report: Report | undefined, expense: Transaction): string[] {
    const policy = policyOf(world, report?.policyID);
    const attendees = report?.type === CONST.REPORT.TYPE.EXPENSE ? attendeesOf(world, report, expense) : [];
    const isAsked =
        (!policy || policy.isAttendeeTrackingEnabled) &&
        ((policy && policy.areRulesEnabled !== false) || attendees.some(({accountID}) => accountID !== report?.ownerAccountID));
    return (isAsked ? attendees : []).map(({accountID, email = '', displayName}) =>
        Str.removeSMSDomain(nameOf(world, world.index.accountOfLogin.get(email) ?? accountID) || displayName || email),
    );
}

export const byDay = (expenses: Transaction[]) => expenses.toSorted((one, other) => dayOf(one).localeCompare(dayOf(other)));

/** An expense as people read it: plain texts, and hundredths with the sign that they see. */
export function lineOf(expense: Transaction, report: Report | undefined) {
    const shown = (amount: number) => signOf(report) * amount || 0;
    const merchant = merchantOf(expense);
    return {
        day: dayOf(expense),
        merchant: merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT ? '' : merchant,
        description: plainText(expense.comment?.comment ?? ''),
        category: expense.category ?? '',
        tag: plainTag(expense.tag),
        amount: shown(amountOf(expense)),
        currency: currencyOf(expense),
        tax: shown(expense.taxAmount ?? 0),
        /** In the report's currency. */
        worth: shown(expense.convertedAmount ?? amountOf(expense)),
        isReimbursable: expense.reimbursable !== false,
        isBillable: !!expense.billable,
        /** Where a drive went, which no page tells once it is approved. */
        stops: Object.values(expense.comment?.waypoints ?? {})
            .flatMap(({address}) => address ?? [])
            .join(' – '),
        card: (isCardCharge(expense) && expense.cardName) || '',
    };
}
