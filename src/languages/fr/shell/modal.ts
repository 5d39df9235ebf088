/*
 * Supplies the French label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Toile de fond du modal',
} satisfies TranslationTable['modal'];
