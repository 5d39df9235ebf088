/**
 * English question and answers for handling a tracked expense. The answers match the object of the
 * same name one folder up, which has no question.
 */
export const actionableMentionTrackExpense = {
    categorize: 'Categorize it',
    nothing: 'Nothing for now',
    question: 'What would you like to do with this expense?',
    share: 'Share it with my accountant',
    submit: 'Submit it to someone',
};
