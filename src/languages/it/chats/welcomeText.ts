/*
 * Supplies the Italian prompt that invites the user to begin below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Inizia qui sotto.',
} satisfies TranslationTable['welcomeText'];
