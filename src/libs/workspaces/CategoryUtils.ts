import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {convertToDisplayString, convertToShortDisplayString} from '@src/libs/formats/CurrencyUtils';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {ApprovalRule, CustomUnit, ExpenseRule, Policy, TaxRate, TaxRatesWithDefault} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import {findRule} from './PolicyUtils';

/** What screens show of a category's rules. */

type Translate = typeof translateLocal;

/** "VAT • 25% • Workspace currency default" */
export function formatDefaultTaxRateText(
    translate: Translate,
    code: string,
    {name, value}: TaxRate,
    taxRates?: TaxRatesWithDefault,
): string {
    const parts = [name, value];
    const isOwnDefault = code === taxRates?.defaultExternalID;
    const isForeignDefault = code === taxRates?.foreignTaxDefault;
    if (isOwnDefault && isForeignDefault) {
        parts.push(translate('common.default'));
    } else if (isOwnDefault || isForeignDefault) {
        parts.push(translate(isOwnDefault ? 'workspace.taxes.workspaceDefault' : 'workspace.taxes.foreignDefault'));
    }
    return parts.join(` ${CONST.DOT_SEPARATOR} `);
}

/** When a category needs receipts: always, never, or above the workspace's own amount. */
export function formatRequireReceiptsOverText(translate: Translate, policy: Policy | undefined, amount?: number | null): string {
    if (amount === 0) {
        return translate('workspace.rules.categoryRules.requireReceiptsOverList.always');
    }
    if (amount === CONST.DISABLED_MAX_EXPENSE_VALUE) {
        return translate('workspace.rules.categoryRules.requireReceiptsOverList.never');
    }
    const own = policy?.maxExpenseAmountNoReceipt ?? 0;
    const limit = own === CONST.DISABLED_MAX_EXPENSE_VALUE ? 0 : own;
    // Decimals are left out only where none are lost.
    const word = limit % 100 === 0 ? convertToShortDisplayString : convertToDisplayString;
    return translate('workspace.rules.categoryRules.requireReceiptsOverList.default', {
        defaultAmount: word(limit, policy?.outputCurrency),
    });
}

/** @public */
export const getCategoryApproverRule = (rules: readonly ApprovalRule[] | undefined, name: string) => findRule(rules, 'category', name);
export const getCategoryExpenseRule = (rules: readonly ExpenseRule[] | undefined, name: string) => findRule(rules, 'category', name);

/** The groups of merchants after a category got a new name; those that change are pending until `isSuccess`. */
export function updateCategoryInMccGroup(groups: NonNullable<Policy['mccGroup']>, oldName: string, newName: string, isSuccess = false) {
    if (oldName === newName) {
        return groups;
    }
    const pendingAction = isSuccess ? null : CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE;
    return Object.fromEntries(
        Object.entries(groups).map(([id, group]) => [
            id,
            group.category === oldName ? {...group, category: newName, pendingAction} : group,
        ]),
    );
}

/** @public */
export function getEnabledCategoriesCount(categories: PolicyCategories | undefined): number {
    return Object.values(categories ?? {}).filter(({enabled}) => enabled).length;
}

/** Whether an expense of this category needs a description. It does only where rules apply. */
export function isCategoryDescriptionRequired(
    categories: PolicyCategories | undefined,
    name: string | undefined,
    areRulesEnabled: boolean | undefined,
): boolean {
    return !!name && !!areRulesEnabled && categories?.[name]?.areCommentsRequired === true;
}

/** The category that a workspace gives to drives or to days away, as long as its members could choose it too. */
export function getUsualCategory(policy: Policy | undefined, unit: CustomUnit | undefined): string {
    const name = unit?.defaultCategory ?? '';
    const categories = Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policy?.id}`);
    return !categories || categories[name]?.enabled ? name : '';
}
