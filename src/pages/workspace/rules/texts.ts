/**
 * Shared beginnings of translation paths, completed with keys such as `.days`.
 */
export const EXPENSE_RULES = 'workspace.rules.individualExpenseRules';
export const REPORT_RULES = 'workspace.rules.expenseReportRules';
