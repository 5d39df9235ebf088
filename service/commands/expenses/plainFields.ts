/*
 * Converts the plain fields of an expense between three shapes: the parameters of a command, a
 * flat set of values, and the layout in which an expense stores them. Reading fills in defaults,
 * and placing puts comment and attendees together under `comment`.
 */
import {omit, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import type {PlainField, PlainFields, Transaction} from '@src/types/lodex/expenses/Transaction';
import {merchantOf} from '../../books';
import {refuse} from '../../access';
import type {Call} from '../../Command';
import {listOf, textOf, type Fields} from '../../store/records';
import {readTag, type ParameterOfTag} from './readTag';

type PlainCall = Call<PlainField | ParameterOfTag>;

/** In letters: more than a thousand people. */
const LONGEST_LIST = 500_000;

function readAttendees({json}: Call<'attendees'>) {
    // Entries with neither an email nor a name are dropped before the length is measured.
    const attendees = listOf(json('attendees')).filter(({email, displayName}) => textOf(email) || textOf(displayName));
    return JSON.stringify(attendees).length > LONGEST_LIST ? refuse('Too many people') : attendees;
}

/** The plain fields that a command names. */
export function readPlainFields(call: PlainCall): PlainFields {
    const {text} = call;
    // A missing `reimbursable` counts as true and a missing `billable` as false.
    return {
        merchant: text('merchant') || CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        category: text('category'),
        tag: readTag(call),
        comment: text('comment'),
        reimbursable: text('reimbursable') !== 'false',
        billable: text('billable') === 'true',
        attendees: readAttendees(call),
    };
}

/** Only those that the command mentions; the others stay as they are. */
export function readChosenFields(call: PlainCall): Partial<PlainFields> {
    // readPlainFields gives every field a value, so without this pick an edit of the category
    // alone would also reset the merchant and the rest.
    return pick(
        readPlainFields(call),
        PLAIN_FIELDS.filter((field) => call.fields.has(field)),
    );
}

export function plainFieldsOf(expense: Transaction): PlainFields {
    const {category = '', tag = '', reimbursable = true, billable = false, comment: {comment = '', attendees = []} = {}} = expense;
    return {merchant: merchantOf(expense), category, tag, comment, reimbursable, billable, attendees};
}

/** Plain fields where a new expense holds them. */
export function placeFields(values: Partial<PlainFields>): Fields {
    const comment = pick(values, ['comment', 'attendees']);
    // With neither part given there is no `comment` key at all, rather than an empty one.
    return {...omit(values, ['comment', 'attendees']), ...(Object.keys(comment).length > 0 && {comment})};
}

/** Plain fields where an expense holds what was edited. */
export function placeEdits({merchant, ...others}: Partial<PlainFields>): Fields {
    // An edited merchant goes to a field of its own, and only if one was given.
    return {...placeFields(others), ...(merchant !== undefined && {modifiedMerchant: merchant})};
}
