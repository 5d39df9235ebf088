/*
 * Polish label for the backdrop behind a dialog window.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Tło okna dialogowego',
} satisfies TranslationTable['modal'];
