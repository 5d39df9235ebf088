/*
 * Supplies the Polish texts for chat notes, with different wording for a personal note and a
 * shared one.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notatki',
    error: {
        genericFailureMessage: 'Nie udało się zapisać prywatnych notatek',
    },
    myNote: 'Moja notatka',
    personalNoteMessage: 'Zapisuj notatki dotyczące tej rozmowy tutaj. Tylko Ty możesz je dodawać, edytować i przeglądać.',
    // Being a function, it reads the domain from CONST when the text is requested, not when the
    // module loads.
    sharedNoteMessage: () =>
        `Zapisuj notatki dotyczące tej rozmowy tutaj. Mogą je przeglądać pracownicy Tallivo i inni członkowie z domeny ${CONST.EMAIL.GUIDES_DOMAIN}.`,
    title: 'Prywatne notatki',
} satisfies TranslationTable['privateNotes'];
