/*
 * Supplies the private notes texts, with separate explanations for a personal note and for one
 * that colleagues can view.
 */
import CONST from '@src/constants/CONST';

export const privateNotes = {
    composerLabel: 'Notes',
    error: {
        genericFailureMessage: "Private notes couldn't be saved",
    },
    myNote: 'My note',
    personalNoteMessage: "Keep notes about this chat here. You're the only person who can add, edit, or view these notes.",
    // Reads the domain from the constants, so the audience named here follows that value.
    sharedNoteMessage: () =>
        `Keep notes about this chat here. Tallivo employees and other members on the ${CONST.EMAIL.GUIDES_DOMAIN} domain can view these notes.`,
    title: 'Private notes',
};
