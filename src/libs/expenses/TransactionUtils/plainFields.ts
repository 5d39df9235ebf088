import {isUndefined, omitBy, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {translateLocal} from '@src/libs/formats/Localize';
import {personalDetailsForLogin, readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {getFixedReimbursable} from '@src/libs/workspaces/PolicyUtils';
import type {Attendee, PlainField, PlainFields, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getBillable, getCategory, getDescription, getReimbursable, getStoredMerchant, getTag} from './fields';
import {isCardTransaction} from './kinds';
import type {MaybeTransaction} from './kinds';

/** The plain fields of an expense as they are saved. */
export function getPlainFields(transaction: MaybeTransaction): PlainFields {
    return {
        merchant: getStoredMerchant(transaction),
        category: getCategory(transaction),
        tag: getTag(transaction),
        comment: getDescription(transaction),
        reimbursable: getReimbursable(transaction),
        billable: getBillable(transaction),
        attendees: transaction?.comment?.attendees ?? [],
    };
}

const pickPlainFields = (values: Partial<PlainFields>): Partial<PlainFields> => omitBy(pick(values, PLAIN_FIELDS), isUndefined);

/** The plain fields among some values, with what a new expense has in the others. */
export const fillPlainFields = (values: Partial<PlainFields>): PlainFields => ({...getPlainFields(undefined), ...pickPlainFields(values)});

/** An expense with some of its plain fields changed. Of `changes` only these count. */
export function withPlainFields(transaction: Transaction, changes: Partial<PlainFields>): Transaction {
    const {merchant, comment, attendees, ...others} = pickPlainFields(changes);
    return {
        ...transaction,
        ...others,
        // An empty edit reads as no edit, and the first merchant would come back.
        ...(merchant !== undefined && {modifiedMerchant: merchant || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT}),
        comment: {...transaction.comment, ...(comment !== undefined && {comment}), ...(attendees && {attendees})},
    };
}

/** Values of an expense as a command sends them. */
export function toPlainParameters<Values extends Partial<PlainFields>>({attendees, ...others}: Values) {
    return {...others, ...(attendees && {attendees: JSON.stringify(attendees)})};
}

/** Whom this client knows is called by their present name, all others as they were when they were added. */
export const listAttendees = (attendees: readonly Attendee[] = []) =>
    attendees
        .map(({displayName, login, email}) =>
            readDisplayName(personalDetailsForLogin(email || login || '')?.displayName || displayName || login || email),
        )
        .join(', ');

/** Fields that are either on or off. */
export type SwitchField = {[Field in PlainField]: PlainFields[Field] extends boolean ? Field : never}[PlainField];

const SWITCH_WORDS = {
    reimbursable: {on: 'common.reimbursable', off: 'iou.nonReimbursable'},
    billable: {on: 'common.billable', off: 'common.nonBillable'},
} as const satisfies Record<SwitchField, object>;

/** What an entry calls a switch that was turned on or off. */
export const getSwitchWord = (field: SwitchField, isOn: boolean) => translateLocal(SWITCH_WORDS[field][isOn ? 'on' : 'off']).toLowerCase();

const isSwitch = (field: PlainField): field is SwitchField => field in SWITCH_WORDS;
export const SWITCH_FIELDS = PLAIN_FIELDS.filter(isSwitch);

/** What comes into a workspace that pays all cash expenses back, or none, is no exception, nor billable where nothing is. */
export function getSwitchesAfterMove(expense: Transaction, to: Policy): Pick<Transaction, SwitchField> {
    const fixedReimbursable = isCardTransaction(expense) ? undefined : getFixedReimbursable(to);
    return {
        reimbursable: fixedReimbursable ?? expense.reimbursable,
        billable: expense.billable && to.disabledFields?.defaultBillable === false,
    };
}

/** A value as the entry of an edit holds it. */
export const toEntryValue = (field: PlainField, value: PlainFields[PlainField] | undefined) =>
    isSwitch(field) ? getSwitchWord(field, value === true) : value;
