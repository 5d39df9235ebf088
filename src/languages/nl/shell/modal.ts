/*
 * Supplies the Dutch label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'Modale Achtergrond',
} satisfies TranslationTable['modal'];
