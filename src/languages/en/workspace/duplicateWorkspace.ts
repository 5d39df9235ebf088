export const duplicateWorkspace = {
    categories: 'Categories',
    confirmDuplicate: 'Confirm duplicate',
    confirmTitle: ({newWorkspaceName, totalMembers}: {newWorkspaceName: string; totalMembers: number}) =>
        `Confirm title ${newWorkspaceName} ${totalMembers}`,
    delayedSubmission: 'delayed submission',
    error: 'An error occurred while duplicating your new workspace. Please try again.',
    reimbursementAccount: 'reimbursement account',
    selectFeatures: 'Select features',
    title: 'Title',
    welcomeNote: 'Welcome note',
    whichFeatures: 'Which features',
};
