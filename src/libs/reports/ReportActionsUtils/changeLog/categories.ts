/*
 * Words the entries of a workspace's change log that concern categories: added, deleted, renamed
 * or changed in one field. The exported function picks the branch by the action's name and hands
 * changes of a field on to `describeUpdate`, which picks by the field. Old and new values arrive
 * untyped, so each branch checks or converts them before it translates. A change that can't be put
 * into words yields a falsy value instead of a sentence, and `worded` wraps the whole.
 */
import CONST from '@src/constants/CONST';
import {convertAmountToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {formatRequireReceiptsOverText} from '@src/libs/workspaces/CategoryUtils';
import {getDecodedCategoryName} from '@src/libs/workspaces/PolicyUtils';
import type {OriginalMessagePolicyChangeLog} from '@src/types/lodex/reports/OriginalMessage';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {isText, worded} from './shared';

const {ADD_CATEGORY, DELETE_CATEGORY, SET_CATEGORY_NAME, UPDATE_CATEGORY} = CONST.REPORT.ACTIONS.TYPE.POLICY_CHANGE_LOG;

function describeLimitType(type: string): string | undefined {
    // The value is matched against the known types before it becomes part of a translation key. An
    // unknown type gives undefined, so no key is built that has no translation.
    const known = Object.values(CONST.POLICY.EXPENSE_LIMIT_TYPES).find((value) => value === type);
    return known && translateLocal(`workspace.rules.categoryRules.expenseLimitTypes.${known}`);
}

/**
 * Anything but a number, such as a limit that was never set, goes on as undefined. Zero is a
 * number and is kept as a limit of its own.
 */
const describeReceiptRule = (limit: unknown, policy: Policy | undefined) =>
    formatRequireReceiptsOverText(translateLocal, policy, typeof limit === 'number' ? limit : undefined);

function describeUpdate(
    {updatedField, oldValue, newValue, currency}: OriginalMessagePolicyChangeLog,
    categoryName: string,
    policy: Policy | undefined,
) {
    // Either both values are texts or this is false, and the cases that start with `texts &&` then
    // give no sentence.
    const texts = isText(oldValue) && isText(newValue) && {oldValue, newValue, categoryName};
    // A text such as '2500' is converted to 2500 first. Zero, null, an empty text and what isn't a
    // number all give undefined, so here zero means no amount.
    const toAmount = (value: unknown) => (Number(value) ? convertAmountToDisplayString(Number(value), currency) : undefined);
    switch (updatedField) {
        case 'commentHint':
            // A missing hint stays undefined, while an emptied one stays an empty text.
            return translateLocal('workspaceActions.updatedDescriptionHint', {
                oldValue: oldValue?.toString(),
                newValue: newValue?.toString(),
                categoryName,
            });
        case 'enabled':
            // Only the former state is passed on, and any value is accepted for it.
            return translateLocal('workspaceActions.updateCategory', {oldValue: !!oldValue, categoryName});
        case 'areCommentsRequired':
            // Stricter than the case above: a former value that isn't a boolean gives no sentence.
            return typeof oldValue === 'boolean' && translateLocal('workspaceActions.updateAreCommentsRequired', {oldValue, categoryName});
        case 'Payroll Code':
            return texts && translateLocal('workspaceActions.updateCategoryPayrollCode', texts);
        case 'GL Code':
            return texts && translateLocal('workspaceActions.updateCategoryGLCode', texts);
        case 'maxExpenseAmount':
            // Only the old value is checked. A limit that was removed still gets its sentence,
            // with `newAmount` undefined.
            return (
                (isText(oldValue) || typeof oldValue === 'number') &&
                translateLocal('workspaceActions.updateCategoryMaxExpenseAmount', {
                    oldAmount: toAmount(oldValue),
                    newAmount: toAmount(newValue),
                    categoryName,
                })
            );
        case 'expenseLimitType':
            // The two sides fall back differently: an unknown old type is left out, whereas an
            // unknown new one appears as it was sent, since the sentence has to say what applies
            // now.
            return (
                texts &&
                translateLocal('workspaceActions.updateCategoryExpenseLimitType', {
                    categoryName,
                    oldValue: describeLimitType(texts.oldValue),
                    newValue: describeLimitType(texts.newValue) ?? texts.newValue,
                })
            );
        case 'maxAmountNoReceipt':
            // Booleans are refused, but null and undefined pass, so setting a first limit or
            // dropping one is described too.
            return (
                typeof oldValue !== 'boolean' &&
                typeof newValue !== 'boolean' &&
                translateLocal('workspaceActions.updateCategoryMaxAmountNoReceipt', {
                    categoryName,
                    oldValue: describeReceiptRule(oldValue, policy),
                    newValue: describeReceiptRule(newValue, policy),
                })
            );
        default:
            return undefined;
    }
}

export const getWorkspaceCategoryUpdateMessage = worded((change, actionName, policy?: Policy) => {
    // An empty name is falsy and stops the branches for adding, deleting and updating, so none of
    // them writes a sentence around a gap.
    const categoryName = getDecodedCategoryName(change.categoryName ?? '');
    const {oldName, newName} = change;
    switch (actionName) {
        case ADD_CATEGORY:
            return categoryName && translateLocal('workspaceActions.addCategory', {categoryName});
        case DELETE_CATEGORY:
            return categoryName && translateLocal('workspaceActions.deleteCategory', {categoryName});
        case UPDATE_CATEGORY:
            return categoryName && describeUpdate(change, categoryName, policy);
        case SET_CATEGORY_NAME:
            // A renaming carries its own two names and doesn't need `categoryName`. Both must be
            // there before they are decoded.
            return (
                oldName &&
                newName &&
                translateLocal('workspaceActions.setCategoryName', {
                    oldName: getDecodedCategoryName(oldName),
                    newName: getDecodedCategoryName(newName),
                })
            );
        default:
            return undefined;
    }
});
