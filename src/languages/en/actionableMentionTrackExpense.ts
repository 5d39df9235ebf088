/**
 * English labels for the choices offered on a tracked expense.
 */
export const actionableMentionTrackExpense = {
    categorize: 'Categorize it',
    nothing: 'Nothing for now',
    share: 'Share it with my accountant',
    submit: 'Submit it to someone',
};
