/*
 * Works out what the amounts of a workspace become in another currency, without storing or sending
 * anything. Limits, rates and category maximums go through one helper that keeps special values as
 * they are, and the results have the shape of a change to be merged.
 */
import {mapValues, pickBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {convertCurrency} from '@src/libs/formats/convertCurrency';
import {getSmallestStep} from '@src/libs/formats/CurrencyUtils';
import {getDistanceRateCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyChange} from './changePolicy';

/** What a workspace pays and allows keeps its worth when its currency changes. */

/** No limit stays none, and what was something doesn't become nothing. */
function reprice<Amount extends number | null | undefined>(amount: Amount, from: string, to: string): Amount | number {
    // Null, undefined, 0 and the constant for no limit aren't sums of money, so they come back
    // untouched.
    const isMoney = !!amount && amount !== CONST.DISABLED_MAX_EXPENSE_VALUE;
    // A tiny amount whose conversion gives 0 becomes the smallest step of the new currency,
    // because 0 would mean something else than a low limit.
    return isMoney && from !== to ? Math.max(convertCurrency(amount, from, to), getSmallestStep(to)) : amount;
}

export function repriceSettings(policy: Policy, currency: string): PolicyChange {
    const {outputCurrency, maxExpenseAmountNoReceipt, maxExpenseAmount, autoApproval, autoReimbursement} = policy;
    const worthOf = (amount: number | undefined) => reprice(amount, outputCurrency, currency);
    // The balance is converted without the lower bound of `reprice`, so it may come out as 0.
    const balance = policy.invoice?.bankAccount?.stripeConnectAccountBalance;
    const distance = getDistanceRateCustomUnit(policy);
    // A rate can have a currency of its own, and is converted from that one. If it is already in
    // the new currency, its number stays.
    const priceOf = ({rate, currency: own = outputCurrency}: {rate?: number; currency?: string}) => reprice(rate, own, currency);
    // Parts that the workspace lacks are left out, so that the merge doesn't create them, and so
    // are employees without an approval limit.
    return {
        maxExpenseAmountNoReceipt: worthOf(maxExpenseAmountNoReceipt),
        maxExpenseAmount: worthOf(maxExpenseAmount),
        ...(autoApproval && {autoApproval: {limit: worthOf(autoApproval.limit)}}),
        ...(autoReimbursement && {autoReimbursement: {limit: worthOf(autoReimbursement.limit)}}),
        employeeList: mapValues(
            pickBy(policy.employeeList ?? {}, (employee) => !!employee?.approvalLimit),
            (employee) => ({approvalLimit: reprice(employee?.approvalLimit, outputCurrency, currency)}),
        ),
        ...(balance && {invoice: {bankAccount: {stripeConnectAccountBalance: convertCurrency(balance, outputCurrency, currency)}}}),
        ...(distance && {
            customUnits: {[distance.customUnitID]: {rates: mapValues(distance.rates, (rate) => ({currency, rate: priceOf(rate)}))}},
        }),
    };
}

export const repriceCategories = (categories: PolicyCategories, from: string, to: string) =>
    mapValues(categories, ({maxAmountNoReceipt, maxExpenseAmount}) => ({
        maxAmountNoReceipt: reprice(maxAmountNoReceipt, from, to),
        maxExpenseAmount: reprice(maxExpenseAmount, from, to),
    }));
