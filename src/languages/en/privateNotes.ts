/**
 * Holds the English labels, help text and save failure message for private notes, as fixed strings
 * that take no values.
 */
export const privateNotes = {
    composerLabel: 'Composer label',
    error: {
        genericFailureMessage: "Private notes couldn't be saved",
    },
    myNote: 'My note',
    personalNoteMessage: "Keep notes about this chat here. You're the only person who can add, edit, or view these notes.",
    sharedNoteMessage: 'Shared note message',
    title: 'Title',
};
