/*
 * Polish texts for form errors and the sign-in code label.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Niektóre odpowiedzi trzeba poprawić.',
    showFirstError: 'Pokaż',
    magicCode: 'Magiczny kod',
    noMarkup: 'Nie używaj nawiasów ostrych',
} satisfies TranslationTable['form'];
