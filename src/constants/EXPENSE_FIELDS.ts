import type {PlainField} from '@src/types/lodex/expenses/Transaction';
import type {OriginalMessageModifiedExpense} from '@src/types/lodex/reports/OriginalMessage';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {WRITE_COMMANDS} from './commands';
import type {WriteCommand} from './commands';
import CONST from './CONST';

const {EDIT_REQUEST_FIELD: RIGHT} = CONST;
const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

interface ExpenseField {
    /** The key of its name. */
    label: string;
    /** What changes it in a saved expense. */
    command: WriteCommand;
    /** Where the entry of such a change holds the old and the new value. */
    before: keyof OriginalMessageModifiedExpense;
    now: keyof OriginalMessageModifiedExpense;
    /** Who may change this may change the field. */
    right: ValueOf<typeof RIGHT>;
    /** The search filter that finds expenses by it. */
    filter: ValueOf<typeof FILTER>;
}

/** What client and service know of each plain field. Its name here is the one in commands, and in an expense's pending and refused fields. */
export const EXPENSE_FIELDS = {
    merchant: {
        label: 'common.merchant',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_MERCHANT,
        before: 'oldMerchant',
        now: 'merchant',
        right: RIGHT.MERCHANT,
        filter: FILTER.MERCHANT,
    },
    category: {
        label: 'common.category',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_CATEGORY,
        before: 'oldCategory',
        now: 'category',
        right: RIGHT.CATEGORY,
        filter: FILTER.CATEGORY,
    },
    tag: {
        label: 'common.tag',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAG,
        before: 'oldTag',
        now: 'tag',
        right: RIGHT.TAG,
        filter: FILTER.TAG,
    },
    comment: {
        label: 'common.description',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DESCRIPTION,
        before: 'oldComment',
        now: 'newComment',
        right: RIGHT.DESCRIPTION,
        filter: FILTER.DESCRIPTION,
    },
    reimbursable: {
        label: 'common.reimbursable',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_REIMBURSABLE,
        before: 'oldReimbursable',
        now: 'reimbursable',
        right: RIGHT.REIMBURSABLE,
        filter: FILTER.REIMBURSABLE,
    },
    billable: {
        label: 'common.billable',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_BILLABLE,
        before: 'oldBillable',
        now: 'billable',
        right: RIGHT.DESCRIPTION,
        filter: FILTER.BILLABLE,
    },
    attendees: {
        label: 'iou.attendees',
        command: WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES,
        before: 'oldAttendees',
        now: 'newAttendees',
        right: RIGHT.DESCRIPTION,
        filter: FILTER.ATTENDEE,
    },
} as const satisfies Record<PlainField, ExpenseField>;

export const PLAIN_FIELDS = Object.keys(EXPENSE_FIELDS) as PlainField[];

/** How a firm files its invoices: their customers, who may be tags themselves, neither see nor hear of it. */
export const UNSEEN_BY_CUSTOMERS: ReadonlySet<string> = new Set<PlainField>(['tag', 'billable']);

export type FieldFilter = (typeof EXPENSE_FIELDS)[PlainField]['filter'];
