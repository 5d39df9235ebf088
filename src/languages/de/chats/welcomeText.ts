/*
 * Holds the short German prompt that invites the reader to begin.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Legen Sie unten los.',
} satisfies TranslationTable['welcomeText'];
