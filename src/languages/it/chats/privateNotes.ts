/*
 * Provides the Italian text for private notes. The personal message says only the user can see
 * them, while the shared one names who else can, so the two must not be interchanged.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Note',
    error: {
        genericFailureMessage: 'Impossibile salvare le note private',
    },
    myNote: 'La mia nota',
    personalNoteMessage: 'Tieni appunti su questa chat qui. Solo tu puoi aggiungere, modificare o vedere queste note.',
    sharedNoteMessage: () =>
        `Tieni appunti su questa chat qui. I dipendenti di Tallivo e gli altri membri del dominio ${CONST.EMAIL.GUIDES_DOMAIN} possono vedere queste note.`,
    title: 'Note private',
} satisfies TranslationTable['privateNotes'];
