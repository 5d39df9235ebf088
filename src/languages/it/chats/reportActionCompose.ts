/*
 * Labels the message composer in Italian and tells the local time of the other person, whose name
 * comes first in the sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Aggiungi a questa chat',
    edited: 'modificato',
    emoji: 'Emoji',
    localTime: ({time, user}) => `Per ${user} sono le ${time}`,
    writeSomething: 'Scrivi qualcosa...',
} satisfies TranslationTable['reportActionCompose'];
