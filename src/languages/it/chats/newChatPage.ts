/*
 * Labels in Italian the buttons for adding to and creating a group.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Aggiungi al gruppo',
    startGroup: 'Crea gruppo',
} satisfies TranslationTable['newChatPage'];
