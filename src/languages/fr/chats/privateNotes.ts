/*
 * French texts for notes kept on a chat, distinguishing notes only their writer can see from notes
 * that staff and a set domain can read.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notes',
    error: {
        genericFailureMessage: "Les notes privées n'ont pas pu être enregistrées.",
    },
    myNote: 'Ma note',
    personalNoteMessage:
        'Conservez des notes sur cette discussion ici. Vous êtes la seule personne qui peut ajouter, modifier ou consulter ces notes.',
    // Takes the domain from CONST, so the stated audience follows that constant.
    sharedNoteMessage: () =>
        `Conservez des notes sur cette discussion ici. Les employés de Tallivo et les autres membres du domaine ${CONST.EMAIL.GUIDES_DOMAIN} peuvent consulter ces notes.`,
    title: 'Notes privées',
} satisfies TranslationTable['privateNotes'];
