/*
 * Holds one French prompt that points the reader to what is displayed below it.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Commencez ci-dessous.',
} satisfies TranslationTable['welcomeText'];
