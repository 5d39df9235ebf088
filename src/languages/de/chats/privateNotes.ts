/*
 * German texts for private notes on a chat. The two messages describe different audiences, so they
 * must not be swapped: personal notes are visible to the user alone.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notizen',
    error: {
        genericFailureMessage: 'Die privaten Notizen konnten nicht gespeichert werden',
    },
    myNote: 'Meine Notiz',
    personalNoteMessage:
        'Notizen zu diesem Chat hier festhalten. Sie sind die einzige Person, die diese Notizen hinzufügen, bearbeiten oder einsehen kann.',
    // States that staff and other members of the configured domain can read these notes; the
    // domain is read from a constant on each call.
    sharedNoteMessage: () =>
        `Halten Sie hier Notizen zu diesem Chat fest. Tallivo-Mitarbeiter und andere Mitglieder der Domain ${CONST.EMAIL.GUIDES_DOMAIN} können diese Notizen einsehen.`,
    title: 'Private Notizen',
} satisfies TranslationTable['privateNotes'];
