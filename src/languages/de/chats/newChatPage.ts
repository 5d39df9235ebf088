/*
 * German labels for starting a group and adding people to it.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: 'Zur Gruppe hinzufügen',
    startGroup: 'Gruppe starten',
} satisfies TranslationTable['newChatPage'];
