/*
 * Holds the Portuguese texts for private notes on a chat, in a personal version and a shared one
 * that differ in who can see the notes.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'Notas',
    error: {
        genericFailureMessage: 'Não foi possível salvar as notas privadas',
    },
    myNote: 'Minha nota',
    personalNoteMessage: 'Faça aqui suas anotações sobre este chat. Só você pode adicionar, editar ou ver estas notas.',
    // The domain is read from CONST when called, so this visibility statement follows that
    // constant.
    sharedNoteMessage: () =>
        `Faça aqui suas anotações sobre este chat. Funcionários da Tallivo e outros membros do domínio ${CONST.EMAIL.GUIDES_DOMAIN} podem ver estas notas.`,
    title: 'Notas privadas',
} satisfies TranslationTable['privateNotes'];
