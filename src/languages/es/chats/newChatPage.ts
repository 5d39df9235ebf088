/*
 * Labels the actions for creating a group and adding people to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Añadir al grupo',
    startGroup: 'Crear grupo',
} satisfies TranslationTable['newChatPage'];
