/**
 * Holds the English wording for editing an approval workflow and confirming its deletion.
 */
export const workflowsEditApprovalsPage = {
    deletePrompt: 'Are you sure you want to delete this approval workflow? All members will subsequently follow the default workflow.',
    deleteTitle: 'Delete approval workflow',
    title: 'Edit approval workflow',
};
