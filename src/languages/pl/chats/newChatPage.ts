/*
 * Supplies the Polish labels for starting a group chat or adding to one.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Dodaj do grupy',
    startGroup: 'Utwórz grupę',
} satisfies TranslationTable['newChatPage'];
