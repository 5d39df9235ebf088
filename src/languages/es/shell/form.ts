/*
 * Fixed Spanish strings for form validation; noMarkup asks users to avoid angle brackets.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Hay respuestas que debes revisar.',
    showFirstError: 'Mostrar',
    magicCode: 'Código mágico',
    noMarkup: 'Por favor, no uses los signos de mayor y menor que',
} satisfies TranslationTable['form'];
