/*
 * Supplies the Dutch line that invites the reader to get started below.
 */
import type {TranslationTable} from '@src/languages/types';

export const welcomeText = {
    getStarted: 'Ga hieronder aan de slag.',
} satisfies TranslationTable['welcomeText'];
