import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {World} from '../store/World';
import {roundIn, smallestStep} from './money';
import {amountOf, currencyOf, expensesOf, policyOf, type Books} from './records';

/** The tax that an amount includes at a rate of its workspace; undefined where that has no such rate. */
export function taxWithin(world: World, policyID: string | undefined, taxCode: string | undefined, amount: number, currency: string) {
    const percent = Number.parseFloat(policyOf(world, policyID)?.taxRates?.taxes[taxCode ?? '']?.value ?? '');
    return Number.isNaN(percent) ? undefined : roundIn(currency, (amount * percent) / (100 + percent));
}

/**
 * The tax rate that an expense shows: without one of its own, what the workspace takes for its currency, unless the tax of that is missing. A
 * drive without one shows none.
 */
export function taxCodeOf(world: World, policyID: string | undefined, expense: Transaction): string | undefined {
    const {outputCurrency, tax, taxRates} = policyOf(world, policyID) ?? {};
    if (expense.taxCode || !tax?.trackingEnabled || expense.comment?.customUnit) {
        return expense.taxCode;
    }
    const currency = currencyOf(expense);
    const usualCode = currency === outputCurrency ? taxRates?.defaultExternalID : taxRates?.foreignTaxDefault;
    return expense.taxAmount || !taxWithin(world, policyID, usualCode, amountOf(expense), currency) ? usualCode : undefined;
}

/** The tax rate of an expense as people know it, by which accountants add taxes up. What outlives the rate or its workspace has kept it. */
export function taxNameOf(world: World, policyID: string | undefined, expense: Transaction): string | undefined {
    const rate = policyOf(world, policyID)?.taxRates?.taxes[taxCodeOf(world, policyID, expense) ?? ''];
    return rate ? `${rate.name} (${rate.value})` : expense.taxRate;
}

/** What has another rate by now, or has gone on in another workspace, has the name of that, also for whoever leaves it. */
export function forgetTaxNames({service: {world}, change}: Books, {reportID, policyID}: Report) {
    const policy = policyOf(world, policyID);
    for (const {transactionID, taxCode, taxRate} of policy ? expensesOf(world, reportID) : []) {
        const isDeleted = !!taxCode && !policy?.taxRates?.taxes[taxCode];
        if (taxRate && !isDeleted) {
            change.merge(`${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`, {taxRate: null});
        }
    }
}

/** The tax rate with which an expense begins: that of its category, or else the default for its currency. */
function usualTaxCode(world: World, policyID: string | undefined, expense: Transaction): string | undefined {
    const {areRulesEnabled, rules, taxRates, outputCurrency} = policyOf(world, policyID) ?? {};
    const rule = areRulesEnabled
        ? rules?.expenseRules?.find(({applyWhen}) => applyWhen.some(({value}) => value === expense.category))
        : undefined;
    const usual = currencyOf(expense) === outputCurrency ? taxRates?.defaultExternalID : taxRates?.foreignTaxDefault;
    const ownCode = rule?.tax.field_id_TAX.externalID;
    return ownCode && !taxRates?.taxes[ownCode]?.isDisabled ? ownCode : usual;
}

/** The tax in the amount of an expense, at a rate of its workspace. */
function taxAt(world: World, policyID: string | undefined, taxCode: string | undefined, expense: Transaction) {
    const amount = amountOf(expense);
    const tax = taxWithin(world, policyID, taxCode, Math.abs(amount), currencyOf(expense));
    return {taxCode, ...(tax !== undefined && {taxAmount: Math.sign(amount) * tax || 0})};
}

/** The tax with which an expense begins that nobody has made by hand. */
export const usualTax = (world: World, policyID: string | undefined, expense: Transaction): Pick<Transaction, 'taxCode' | 'taxAmount'> =>
    policyOf(world, policyID)?.tax?.trackingEnabled ? taxAt(world, policyID, usualTaxCode(world, policyID, expense), expense) : {};

/**
 * The tax that an expense lacks which was made before its workspace tracked taxes: that of the rate which its page names. One of 0% has
 * nothing to add, and would only hold the expense back once it is deleted.
 */
export function missingTax(world: World, policyID: string | undefined, expense: Transaction): Pick<Transaction, 'taxCode' | 'taxAmount'> {
    const tax = expense.taxCode || expense.comment?.customUnit ? {} : usualTax(world, policyID, expense);
    return tax.taxAmount ? tax : {};
}

/** The tax of an expense that a scan has changed. Only a rate that somebody has chosen stays. */
export function taxAfterScan(world: World, policyID: string | undefined, before: Transaction, after: Transaction) {
    if (!before.taxCode) {
        return missingTax(world, policyID, after);
    }
    const isUsual = before.taxCode === usualTaxCode(world, policyID, before);
    return taxAt(world, policyID, isUsual ? usualTaxCode(world, policyID, after) : before.taxCode, after);
}

/**
 * The tax of an expense that comes from another workspace, where its code may stand for another percentage. An amount that was typed stays,
 * and what had no tax begins with the usual one.
 */
export function taxAfterMove(world: World, fromPolicyID: string | undefined, toPolicyID: string | undefined, expense: Transaction) {
    const {taxCode, taxAmount, comment} = expense;
    if (!taxCode && !comment?.customUnit) {
        return {taxAmount, ...usualTax(world, toPolicyID, expense)};
    }
    const [before = NaN, after = taxAmount] = [fromPolicyID, toPolicyID].map(
        (policyID) => taxAt(world, policyID, taxCode, expense).taxAmount,
    );
    // The share that a part of a split has may be rounded otherwise
    const isWorkedOut = Math.abs(before - (taxAmount ?? 0)) <= smallestStep(currencyOf(expense));
    return {taxCode, taxAmount: isWorkedOut ? after : taxAmount};
}
