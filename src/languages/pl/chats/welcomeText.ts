/*
 * Supplies the closing Polish prompt of a welcome message.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Zacznij poniżej.',
} satisfies TranslationTable['welcomeText'];
