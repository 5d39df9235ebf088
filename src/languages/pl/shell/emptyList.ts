/*
 * Polish texts for an empty list, inviting the user to search for or invite someone.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: 'Wpisz powyżej imię, adres e-mail lub numer telefonu, aby kogoś znaleźć lub zaprosić.',
        title: 'Nikogo tu jeszcze nie ma',
    },
} satisfies TranslationTable['emptyList'];
