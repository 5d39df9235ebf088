/*
 * Provides the Spanish text for private notes on a chat, with separate messages for personal and
 * shared notes.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notas',
    error: {
        genericFailureMessage: 'No se pudieron guardar las notas privadas',
    },
    myNote: 'Mi nota',
    personalNoteMessage: 'Guarda notas sobre este chat aquí. Usted es la única persona que puede añadir, editar o ver estas notas.',
    // Tells the writer that others can read the note, so it must not be exchanged with
    // personalNoteMessage, which promises the opposite.
    sharedNoteMessage: () =>
        `Guarda notas sobre este chat aquí. Los empleados de Tallivo y los demás miembros del dominio ${CONST.EMAIL.GUIDES_DOMAIN} pueden ver estas notas.`,
    title: 'Notas privadas',
} satisfies TranslationTable['privateNotes'];
