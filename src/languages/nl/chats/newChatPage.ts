/*
 * Dutch labels for starting a group or adding someone to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Aan groep toevoegen',
    startGroup: 'Groep starten',
} satisfies TranslationTable['newChatPage'];
