/*
 * Checks getQBOExportProblem against one fixed set of accounts, from an empty config to each of
 * the two problems it can report.
 */
import {expect, test} from 'vitest';
import type {QuickbooksOnlineConfig} from '@src/types/lodex/workspaces/PolicyConnection';
import {getQBOExportProblem} from './quickbooks';

/**
 * Each account sits in just one list of the data, so whether it fits depends on the export type
 * alone.
 */
const [bank, payable, accrued] = ['bank', 'payable', 'accrued'].map((id) => ({id, name: id}));
const data = {bankAccounts: [bank!], accountPayable: [payable!], journalEntryAccounts: [accrued!]};

// 'bill' looks in accountPayable, where bank is missing. In the last row accrued does fit, so
// syncTax alone causes the problem.
test.each<[string, QuickbooksOnlineConfig, string | undefined]>([
    ['nothing chosen yet', {}, undefined],
    ['an account that fits', {reimbursableExpensesExportDestination: 'check', reimbursableExpensesAccount: bank}, undefined],
    [
        'an account that has gone',
        {reimbursableExpensesExportDestination: 'bill', reimbursableExpensesAccount: bank},
        'workspace.qbo.exportDestinationAccountsMisconfigurationError.bill',
    ],
    [
        'journal entries with taxes',
        {reimbursableExpensesExportDestination: 'journal_entry', reimbursableExpensesAccount: accrued, syncTax: true},
        'workspace.qbo.outOfPocketTaxEnabledError',
    ],
])('tells what keeps exports to QuickBooks Online back: %s', (_name, config, problem) => {
    expect(getQBOExportProblem({config, data})).toBe(problem);
});
