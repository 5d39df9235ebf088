/*
 * Italian label for the backdrop behind a dialog.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Sfondo della finestra',
} satisfies TranslationTable['modal'];
