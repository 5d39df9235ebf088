/*
 * Supplies the Portuguese labels for adding to a group and creating one.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Adicionar ao grupo',
    startGroup: 'Criar grupo',
} satisfies TranslationTable['newChatPage'];
