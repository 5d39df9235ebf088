/*
 * Checks the NetSuite rules in two tables: one pairs export destinations for the two kinds of
 * expenses, the other varies country, beta and tax settings. The first goes through shownWith,
 * which turns the many "should hide" answers into one list of the settings left on show. The
 * second negates two rules directly.
 */
import {expect, test} from 'vitest';
import type {NetSuiteConfig} from '@src/types/lodex/workspaces/PolicyConnection';
import * as Rules from './netSuiteRules';

function shownWith(config: NetSuiteConfig): string[] {
    const hidden = {
        reimbursedReports: Rules.shouldHideReimbursedReportsSection(config),
        reportLevel: Rules.shouldHideReportsExportTo(config),
        billLevel: Rules.shouldHideExportVendorBillsTo(config),
        journalLevel: Rules.shouldHideExportJournalsTo(config),
        foreignAmount: Rules.shouldHideExportForeignCurrencyAmount(config),
        formIDs: Rules.shouldHideCustomFormIDOptions(config),
    };
    // The rules that take a side run twice, and the prefix keeps the results apart: 'pocket'
    // passes true for isReimbursable, 'card' false.
    const ofSide = (side: string, isReimbursable: boolean) => ({
        [`${side} vendor`]: Rules.shouldHideReimbursableDefaultVendor(isReimbursable, config),
        [`${side} reimbursableAccount`]: Rules.shouldHideReimbursableJournalPostingAccount(isReimbursable, config),
        [`${side} otherAccount`]: Rules.shouldHideNonReimbursableJournalPostingAccount(isReimbursable, config),
        [`${side} posting`]: Rules.shouldHideJournalPostingPreference(isReimbursable, config),
    });
    // Names keep their insertion order, shared settings first, then pocket, then card. toEqual
    // compares arrays by position, so the expected lists must follow it.
    return Object.entries({...hidden, ...ofSide('pocket', true), ...ofSide('card', false)}).flatMap(([name, isHidden]) =>
        isHidden ? [] : name,
    );
}

// In the second row the pocket side brings journalLevel and its own account and posting, while the
// card side brings billLevel and the vendor. No row sets customFormIDOptions, so formIDs stays out
// of each list.
test.each([
    ['EXPENSE_REPORT', 'EXPENSE_REPORT', ['reimbursedReports', 'reportLevel', 'foreignAmount']],
    ['JOURNAL_ENTRY', 'VENDOR_BILL', ['billLevel', 'journalLevel', 'pocket reimbursableAccount', 'pocket posting', 'card vendor']],
    ['VENDOR_BILL', 'JOURNAL_ENTRY', ['reimbursedReports', 'billLevel', 'journalLevel', 'card otherAccount', 'card posting']],
    ['VENDOR_BILL', 'EXPENSE_REPORT', ['reimbursedReports', 'billLevel', 'foreignAmount']],
] as const)('out-of-pocket expenses as %s and cards as %s bring their own settings', (pocket, card, shown) => {
    expect(shownWith({reimbursableExpensesExportDestination: pocket, nonreimbursableExpensesExportDestination: card})).toEqual(shown);
});

const TAXED = {syncOptions: {syncTax: true}};

// The SuiteTax row turns on both the beta and syncTax, which shows that suiteTaxEnabled outweighs
// them.
test.each([
    ['in Canada', '_canada', false, TAXED, {tax: true, provincial: true}],
    ['in the United States', '_unitedStates', false, TAXED, {tax: false, provincial: false}],
    ['in the United States with the beta', '_unitedStates', true, TAXED, {tax: true, provincial: false}],
    ['with SuiteTax', '_canada', true, {...TAXED, suiteTaxEnabled: true}, {tax: false, provincial: false}],
    ['without sync options', '_canada', true, {}, {tax: false, provincial: false}],
])('the tax accounts %s', (_, country, hasBeta, config, shown) => {
    expect({
        tax: !Rules.shouldHideTaxPostingAccountSelect(hasBeta, {country}, config),
        provincial: !Rules.shouldHideProvincialTaxPostingAccountSelect({country}, config),
    }).toEqual(shown);
});
