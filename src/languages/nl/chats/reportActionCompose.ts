/*
 * Dutch texts around the message composer, including a notice of the other user's local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Aan deze chat toevoegen',
    edited: 'bewerkt',
    emoji: 'Emoji',
    localTime: ({time, user}) => `Bij ${user} is het ${time}`,
    writeSomething: 'Schrijf iets...',
} satisfies TranslationTable['reportActionCompose'];
