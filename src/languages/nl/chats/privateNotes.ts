/*
 * Dutch texts for private notes on a chat, with separate explanations for personal and shared
 * notes.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notities',
    error: {
        genericFailureMessage: 'De privénotities konden niet worden opgeslagen',
    },
    myNote: 'Mijn notitie',
    personalNoteMessage: 'Houd hier notities over deze chat bij. Alleen jij kunt ze toevoegen, bewerken of bekijken.',
    // Tells the writer who else can read the note; the domain comes from CONST, so text and
    // configuration agree.
    sharedNoteMessage: () =>
        `Houd hier notities over deze chat bij. Medewerkers van Tallivo en andere leden op het domein ${CONST.EMAIL.GUIDES_DOMAIN} kunnen ze bekijken.`,
    title: 'Privénotities',
} satisfies TranslationTable['privateNotes'];
