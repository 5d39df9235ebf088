/*
 * Japanese label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: 'モーダルの背景',
} satisfies TranslationTable['modal'];
