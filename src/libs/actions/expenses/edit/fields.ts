/*
 * Offers one action for each editable field of an expense, all of which end in sendEdit. The
 * simple ones are made by editPlain and editOf, which turn a single value into a set of changes;
 * date, amount and tax rate build theirs by hand because they take more arguments. sendEdit has
 * the request built, ends duplicate flags where needed, writes, and finally remembers the choice
 * for the pickers.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {EXPENSE_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations, TransactionChanges, Transactions} from '@src/libs/expenses/TransactionUtils';
import {getParsedComment, getReport} from '@src/libs/reports/ReportUtils';
import {write} from '@src/libs/server/API';
import type {WriteTaking} from '@src/types/commands';
import type {EditedExpense} from '@src/types/commands/expenses';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {PlainField, PlainFields} from '@src/types/lodex/expenses/Transaction';
import {rememberChoices} from '../create/rememberChoices';
import {removeTransactionFromDuplicateTransactionViolation} from '../updates';
import type {WorkspaceRules} from '../updates';
import {getUpdateMoneyRequestParams} from './getUpdateMoneyRequestParams';
import type {ExpenseEdit} from './getUpdateMoneyRequestParams';

/**
 * Both extra fields matter only when the amount or date changes, where they are used to end
 * duplicate flags.
 */
interface Edit extends ExpenseEdit {
    transactions?: Transactions;
    transactionViolations?: AllTransactionViolations;
}

/** The pickers offer first what was chosen last. */
function rememberChoice({transactionID, changes: {category, tag, currency, attendees}}: Edit) {
    const expense = getTransaction(transactionID);
    if (expense && (category || tag || currency || attendees)) {
        // Fields that this edit did not touch are undefined here, so the expense's older category
        // or tag is not passed on as a fresh choice. Only the currency falls back to the expense's
        // own.
        const chosen = {...expense, category, tag, currency: currency ?? expense.currency, comment: {attendees}};
        rememberChoices(chosen, getReport(expense.reportID) ?? {reportID: ''});
    }
}

type EditCommand = WriteTaking<EditedExpense>;

/**
 * The one way out for every edit in this module.
 */
function sendEdit(command: EditCommand, edit: Edit) {
    const {transactionID, changes, transactions, transactionViolations} = edit;
    const {params, lodexData} = getUpdateMoneyRequestParams(edit);
    // A new amount or date means that the expense may no longer look like its duplicates. The test
    // is for the key, so changes must not name a field that was not edited. This has to come
    // before write, which takes the same lodexData.
    if ('amount' in changes || 'created' in changes) {
        removeTransactionFromDuplicateTransactionViolation(lodexData, transactionID, transactions, transactionViolations);
    }
    // The comment goes out as description too, which is undefined for edits that leave the comment
    // alone.
    void write(command, {...params, description: changes.comment}, lodexData);
    rememberChoice(edit);
}

/** An action that takes the expense, its thread, the new value, and what the screen has at hand of the workspace. */
function editOf<Value>(command: EditCommand, toChanges: (value: Value) => TransactionChanges) {
    // oxlint-disable-next-line eslint/max-params -- called like this by others
    return (
        transactionID: string,
        transactionThreadReportID: string | undefined,
        value: Value,
        policy?: Policy,
        policyTagList?: PolicyTagLists,
        policyCategories?: PolicyCategories,
    ) => sendEdit(command, {transactionID, transactionThreadReportID, changes: toChanges(value), policy, policyTagList, policyCategories});
}

/**
 * For a field whose value goes into the changes as it is. For example, updateMoneyRequestTag
 * called with "Travel" yields the changes {tag: "Travel"} and sends them with the command listed
 * for tag in EXPENSE_FIELDS.
 */
function editPlain<Field extends PlainField>(field: Field) {
    return editOf(EXPENSE_FIELDS[field].command, (value: PlainFields[Field]) => ({[field]: value}));
}

export const updateMoneyRequestMerchant = editPlain('merchant');
export const updateMoneyRequestCategory = editPlain('category');
export const updateMoneyRequestTag = editPlain('tag');
export const updateMoneyRequestBillable = editPlain('billable');
export const updateMoneyRequestReimbursable = editPlain('reimbursable');
export const updateExpenseAttendees = editPlain('attendees');
/**
 * The typed markdown is parsed first, so the changes hold the parsed comment and not the raw text.
 */
export const updateMoneyRequestDescription = editOf(EXPENSE_FIELDS.comment.command, (markdown: string) => ({
    comment: getParsedComment(markdown),
}));
export const updateMoneyRequestTaxAmount = editOf(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT, (taxAmount: number) => ({taxAmount}));

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function updateMoneyRequestDate(
    transactionID: string,
    transactionThreadReportID: string | undefined,
    transactions: Transactions | undefined,
    transactionViolations: AllTransactionViolations | undefined,
    created: string,
    policy?: Policy,
    policyTagList?: PolicyTagLists,
    policyCategories?: PolicyCategories,
) {
    // The lists of expenses and violations go along because a changed date ends duplicate flags in
    // sendEdit.
    const edit = {transactionID, transactionThreadReportID, transactions, transactionViolations, policy, policyTagList, policyCategories};
    sendEdit(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE, {...edit, changes: {created}});
}

/**
 * The tax fields are optional: left out, they are not counted as changed.
 */
type AmountEdit = Omit<Edit, 'changes'> & {amount: number; currency: string; taxAmount?: number; taxCode?: string};

export function updateMoneyRequestAmountAndCurrency({amount, currency, taxAmount, taxCode, ...edit}: AmountEdit) {
    // Tests for undefined let a tax amount of 0 and an empty tax code through: amount 1250,
    // currency "EUR" and taxAmount 0 give exactly these three keys. The amount is present in every
    // such edit, so duplicate flags are looked at each time.
    const changes = {amount, currency, ...(taxCode !== undefined && {taxCode}), ...(taxAmount !== undefined && {taxAmount})};
    sendEdit(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY, {...edit, changes});
}

interface TaxRateEdit extends WorkspaceRules {
    transactionID: string;
    /** The ID of the expense's thread. */
    optimisticReportActionID: string | undefined;
    taxCode: string;
    taxAmount: number;
}

/**
 * The changes name no amount, so sendEdit leaves the duplicate flags as they are.
 */
export function updateMoneyRequestTaxRate({optimisticReportActionID, taxCode, taxAmount, ...edit}: TaxRateEdit) {
    sendEdit(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE, {
        ...edit,
        transactionThreadReportID: optimisticReportActionID,
        changes: {taxCode, taxAmount},
    });
}
