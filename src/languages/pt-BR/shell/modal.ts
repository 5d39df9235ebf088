/*
 * Brazilian Portuguese label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Fundo do Modal',
} satisfies TranslationTable['modal'];
