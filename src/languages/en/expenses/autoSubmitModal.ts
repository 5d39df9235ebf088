/**
 * Tells the submitter what automatic submission did: cleared expenses went to the approver and
 * stay editable until approval, while pending card expenses moved to a separate report.
 */
export const autoSubmitModal = {
    description: 'All warnings and violations has been cleared so:',
    pendingExpensesDescription: 'Any pending card expenses have been moved to a separate report until they post.',
    pendingExpensesTitle: 'Pending expenses have been moved',
    submittedExpensesDescription: 'These expenses have been sent to your approver but can still be edited until they are approved.',
    submittedExpensesTitle: 'These expenses have been submitted',
    title: 'All clear and submitted!',
};
