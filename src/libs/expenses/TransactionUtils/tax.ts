import CONST from '@src/constants/CONST';
import {convertToBackendAmount, getCurrencyDecimals, getSmallestStep} from '@src/libs/formats/CurrencyUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {findRenamed, getCategoryDefaultTaxRate, getDistanceRateCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy, TaxRate} from '@src/types/lodex/workspaces/Policy';
import {getAmount, getCurrency, getRateID} from './fields';
import {isDistanceRequest, isPerDiemRequest} from './kinds';
import type {MaybeTransaction} from './kinds';

type MaybePolicy = Policy | null | undefined;

export type LabelledTaxRate = TaxRate & {code: string; modifiedName: string};

export function isTaxTracked(policy: MaybePolicy, transaction: MaybeTransaction): boolean {
    if (!policy?.tax?.trackingEnabled || isPerDiemRequest(transaction)) {
        return false;
    }
    return !isDistanceRequest(transaction) || !!getDistanceRateCustomUnit(policy)?.attributes?.taxEnabled;
}

export function getDefaultTaxCode(policy: MaybePolicy, transaction: MaybeTransaction, currency?: string): string | undefined {
    const taxRates = policy?.taxRates;
    if (isDistanceRequest(transaction)) {
        const unit = getDistanceRateCustomUnit(policy);
        const codeOfRate = unit?.rates[getRateID(transaction) ?? '']?.attributes?.taxRateExternalID;
        // As in a category, a tax rate that is disabled gives way to the usual one
        const isInUse = !!codeOfRate && !taxRates?.taxes[codeOfRate]?.isDisabled;
        return !isInUse && unit?.attributes?.taxEnabled ? taxRates?.defaultExternalID : codeOfRate;
    }
    return policy?.outputCurrency === (currency ?? getCurrency(transaction)) ? taxRates?.defaultExternalID : taxRates?.foreignTaxDefault;
}

/** A workspace's tax rates by code, each with its label: "Standard (20%) • Default". */
export function transformedTaxRates(policy: MaybePolicy, transaction?: MaybeTransaction): Record<string, LabelledTaxRate> {
    const defaultCode = transaction ? getDefaultTaxCode(policy, transaction) : policy?.taxRates?.defaultExternalID;
    return Object.fromEntries(
        Object.entries(policy?.taxRates?.taxes ?? {}).map(([code, tax]) => {
            const mark = code === defaultCode ? ` ${CONST.DOT_SEPARATOR} ${translateLocal('common.default')}` : '';
            return [code, {...tax, code, modifiedName: `${tax.name} (${tax.value})${mark}`}];
        }),
    );
}

/** The percentage of a tax code, such as "20%"; without a code, that of the expense's default. */
export function getTaxValue(policy: MaybePolicy, transaction: MaybeTransaction, taxCode: string | undefined): string | undefined {
    return findRenamed(policy?.taxRates?.taxes, taxCode || (getDefaultTaxCode(policy, transaction) ?? ''))?.value;
}

/**
 * The code of the tax rate that an expense shows: without one of its own the default, unless the tax of that is missing, as it is from what
 * was paid or billed before its workspace tracked taxes.
 */
export function getShownTaxCode(policy: MaybePolicy, transaction: MaybeTransaction): string | undefined {
    const usualCode = getDefaultTaxCode(policy, transaction);
    if (transaction?.taxCode || transaction?.taxAmount) {
        return transaction.taxCode || usualCode;
    }
    const amount = getAmount(transaction, false, false, true);
    return calculateTaxAmount(getTaxValue(policy, transaction, usualCode), amount, getCurrency(transaction)) ? undefined : usualCode;
}

/** The label of the tax rate that an expense shows. What outlives the rate or its workspace has kept it. */
export function getTaxName(policy: MaybePolicy, transaction: MaybeTransaction): string | undefined {
    const rate = findRenamed(transformedTaxRates(policy, transaction), getShownTaxCode(policy, transaction) ?? '');
    return rate ? rate.modifiedName : transaction?.taxRate;
}

/** The tax that an amount in minor units includes. The result is in major units, rounded to what the currency shows. */
export function calculateTaxAmount(percentage: string | undefined, amount: number, currency: string): number {
    const percent = Number.parseFloat(percentage ?? '');
    if (!percent) {
        return 0;
    }
    const steps = 10 ** Math.min(getCurrencyDecimals(currency), 2);
    const tax = Math.round(((Math.abs(amount) * percent) / (100 + percent)) * (steps / 100)) / steps;
    return amount < 0 ? 0 - tax : tax;
}

/** The tax of an expense if it had another stored amount at the same rate, rounded to what the currency of that amount shows. */
export function getTaxOfAmount(expense: Transaction, amount: number, currency: string = getCurrency(expense)): number | undefined {
    const step = getSmallestStep(currency);
    const before = getAmount(expense, false, false, true) || Infinity;
    return expense.taxAmount && Math.round((expense.taxAmount * amount) / before / step) * step;
}

/** The tax rate with which an expense begins: that of its category, or else the default for its currency. */
export const getUsualTaxCode = (policy: MaybePolicy, expense: Transaction): string | undefined =>
    getCategoryTaxCodeAndAmount(expense.category ?? '', expense, policy).categoryTaxCode ?? getDefaultTaxCode(policy, expense);

/**
 * The stored tax of an expense that goes to another workspace, where its code may stand for another percentage. An amount that was typed
 * stays, and what had no tax begins with the usual one.
 */
export function getTaxAfterMove(expense: Transaction, from: MaybePolicy, to: MaybePolicy): Pick<Transaction, 'taxCode' | 'taxAmount'> {
    const {taxCode, taxAmount} = expense;
    const getTaxIn = (policy: MaybePolicy, code: string | undefined) => {
        const percentage = code && policy?.taxRates?.taxes[code]?.value;
        const amount = getAmount(expense, false, false, true);
        return percentage ? convertToBackendAmount(calculateTaxAmount(percentage, amount, getCurrency(expense))) : undefined;
    };
    if (!taxCode && from?.id !== to?.id && isTaxTracked(to, expense) && !isDistanceRequest(expense)) {
        const usualCode = getUsualTaxCode(to, expense);
        return {taxCode: usualCode, taxAmount: getTaxIn(to, usualCode)};
    }
    const [before = NaN, after = taxAmount] = [from, to].map((policy) => getTaxIn(policy, taxCode));
    // The share that a part of a split has may be rounded otherwise
    const isWorkedOut = Math.abs(before - (taxAmount ?? 0)) <= getSmallestStep(getCurrency(expense));
    return {taxCode, taxAmount: isWorkedOut ? after : taxAmount};
}

/** The tax that a workspace's rules give an expense of a category; the amount is in minor units, and negative for a refund. */
export function getCategoryTaxCodeAndAmount(
    category: string,
    transaction: MaybeTransaction,
    policy: MaybePolicy,
    isFromExpenseReport = false,
): {categoryTaxCode?: string; categoryTaxAmount?: number} {
    const taxRules = policy?.areRulesEnabled === false ? [] : (policy?.rules?.expenseRules?.filter(({tax}) => !!tax) ?? []);
    if (taxRules.length === 0 || isDistanceRequest(transaction)) {
        return {};
    }
    const usualCode = getDefaultTaxCode(policy, transaction);
    const ownCode = getCategoryDefaultTaxRate(taxRules, category, usualCode);
    // Nobody may use a rate that is disabled
    const categoryTaxCode = policy?.taxRates?.taxes[ownCode ?? '']?.isDisabled ? usualCode : ownCode;
    const percentage = getTaxValue(policy, transaction, categoryTaxCode);
    return {
        categoryTaxCode,
        categoryTaxAmount: percentage
            ? convertToBackendAmount(
                  calculateTaxAmount(percentage, getAmount(transaction, isFromExpenseReport, false, true), getCurrency(transaction)),
              )
            : undefined,
    };
}
