/**
 * Holds the English wording for picking whose expenses a workflow covers.
 */
export const workflowsExpensesFromPage = {
    header: 'When the following members submit expenses:',
    title: 'Expenses from',
};
