/*
 * Provides short French messages for form checks, including the refusal of angle brackets.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Certaines réponses sont à revoir.',
    showFirstError: 'Voir',
    magicCode: 'Code magique',
    noMarkup: 'Veuillez ne pas utiliser de chevrons',
} satisfies TranslationTable['form'];
