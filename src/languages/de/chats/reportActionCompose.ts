/*
 * German texts for the message composer and the edited mark.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Zu diesem Chat hinzufügen',
    edited: 'bearbeitet',
    emoji: 'Emoji',
    // The user comes before the time in German: Anna and 14:30 give "Bei Anna ist es 14:30".
    localTime: ({time, user}) => `Bei ${user} ist es ${time}`,
    writeSomething: 'Schreiben Sie etwas...',
} satisfies TranslationTable['reportActionCompose'];
