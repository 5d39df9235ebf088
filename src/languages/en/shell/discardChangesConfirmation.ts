/**
 * Holds the fixed English question and confirm label shown before changes are discarded.
 */
export const discardChangesConfirmation = {
    body: 'Are you sure you want to discard the changes you made?',
    confirmText: 'Discard changes',
    title: 'Discard changes?',
};
