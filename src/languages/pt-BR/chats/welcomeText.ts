/*
 * Supplies the short Portuguese line that tells readers to begin below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Comece abaixo.',
} satisfies TranslationTable['welcomeText'];
