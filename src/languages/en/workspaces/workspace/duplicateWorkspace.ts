/**
 * Provides the English wording for copying a workspace. The lower-case feature names are fragments
 * to place inside a sentence, and confirmDuplicate opens with a blank line so that it can follow
 * other text.
 */
export const duplicateWorkspace = {
    categories: 'categories and your auto-categorization rules',
    confirmDuplicate: '\n\nDo you want to continue?',
    // The defaults let this be called with no argument, giving an empty name and 0 members.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}: {newWorkspaceName?: string; totalMembers?: number} = {}) =>
        `You’re about to create and share ${newWorkspaceName} with ${totalMembers} members from the original workspace.`,
    delayedSubmission: 'delayed submission',
    error: 'An error occurred while duplicating your new workspace. Please try again.',
    proposedName: ({name}: {name: string}) => `${name} (copy)`,
    reimbursementAccount: 'reimbursement account',
    selectFeatures: 'Select features to copy',
    title: 'Name your new workspace',
    welcomeNote: 'Please start using my new workspace',
    whichFeatures: 'Which features do you want to copy over to your new workspace?',
};
