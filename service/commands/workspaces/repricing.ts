import {mapValues, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import {convert, smallestStep} from '../../books';
import {currencyOf, wholeNumber} from './values';
import type {StoredPolicy, Workspace} from './workspace';

/** What a workspace pays and allows keeps its worth when its currency changes. */

/** No limit stays none, and what was something doesn't become nothing. */
function reprice<Amount extends number | null | undefined>(amount: Amount, from: string, to: string): Amount | number {
    const isMoney = !!amount && amount !== CONST.DISABLED_MAX_EXPENSE_VALUE;
    return isMoney && from !== to ? Math.max(convert(amount, from, to), smallestStep(to)) : amount;
}

/** An amount as the sender meant it: they may not know yet that the workspace has another currency, or has kept its own. */
export const inItsCurrency = ({policy}: Workspace, amount: number, sentIn: string) =>
    reprice(amount, currencyOf(sentIn || policy.outputCurrency), policy.outputCurrency);

/** A limit that was sent with the currency in which it is meant. */
export const readLimit = (text: string, workspace: Workspace<'currency'>): number =>
    inItsCurrency(workspace, wholeNumber(text), workspace.text('currency'));

/** The fields of a workspace that are money, in another currency. Daily amounts keep the currency of their destination. */
export function repriceSettings(policy: StoredPolicy, currency: string): Partial<StoredPolicy> {
    const worthOf = (amount: number | undefined) => reprice(amount, policy.outputCurrency, currency);
    return {
        ...mapValues(pick(policy, ['maxExpenseAmountNoReceipt', 'maxExpenseAmount', 'autoReimbursementLimit']), worthOf),
        ...mapValues(pick(policy, ['autoApproval', 'autoReimbursement']), (rule) => ({...rule, limit: worthOf(rule?.limit)})),
        employeeList: mapValues(policy.employeeList ?? {}, (employee) => ({
            ...employee,
            ...mapValues(pick(employee, ['approvalLimit']), (limit) => reprice(limit, policy.outputCurrency, currency)),
        })),
        customUnits: mapValues(policy.customUnits ?? {}, (unit) =>
            unit.name === CONST.CUSTOM_UNITS.NAME_DISTANCE
                ? {
                      ...unit,
                      rates: mapValues(unit.rates, (rate) => ({
                          ...rate,
                          currency,
                          rate: reprice(rate.rate, rate.currency ?? policy.outputCurrency, currency),
                      })),
                  }
                : unit,
        ),
    };
}

export const repriceCategories = (categories: PolicyCategories, from: string, to: string): PolicyCategories =>
    mapValues(categories, (category) => ({
        ...category,
        ...mapValues(pick(category, ['maxAmountNoReceipt', 'maxExpenseAmount']), (limit) => reprice(limit, from, to)),
    }));
