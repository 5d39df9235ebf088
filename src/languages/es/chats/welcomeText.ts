/*
 * Holds the short Spanish prompt that points to the area below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Comienza aquí abajo.',
} satisfies TranslationTable['welcomeText'];
