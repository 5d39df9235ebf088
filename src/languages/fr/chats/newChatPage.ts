/*
 * French labels for starting a group or adding to one.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Ajouter au groupe',
    startGroup: 'Démarrer un groupe',
} satisfies TranslationTable['newChatPage'];
