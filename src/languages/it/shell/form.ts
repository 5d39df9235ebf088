/*
 * Italian form messages for answers needing correction and for refused angle brackets.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Alcune risposte vanno ricontrollate.',
    showFirstError: 'Mostra',
    magicCode: 'Codice magico',
    noMarkup: 'Non usare parentesi angolari',
} satisfies TranslationTable['form'];
