/*
 * Holds the Chinese label for the backdrop behind a modal.
 */
import type {TranslationTable} from '@src/languages/types';

export const modal = {
    backdropLabel: '模态背景',
} satisfies TranslationTable['modal'];
