/*
 * Spanish label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Fondo del Modal',
} satisfies TranslationTable['modal'];
