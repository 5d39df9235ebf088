export const actionableMentionTrackExpense = {
    categorize: 'Categorize',
    nothing: 'Nothing',
    share: 'Share',
    submit: 'Submit',
};
