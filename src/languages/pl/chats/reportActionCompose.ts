/*
 * Supplies the Polish texts that surround the message input.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Dodaj do tego czatu',
    edited: 'edytowano',
    emoji: 'Emoji',
    // With user "Ola" and time "9:00" this gives "Ola ma teraz godzinę 9:00".
    localTime: ({time, user}) => `${user} ma teraz godzinę ${time}`,
    writeSomething: 'Napisz coś...',
} satisfies TranslationTable['reportActionCompose'];
