/*
 * Italian title, question and button for confirming that unsaved changes should be thrown away.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Sei sicuro di voler scartare le modifiche apportate?',
    confirmText: 'Scarta modifiche',
    title: 'Scartare le modifiche?',
} satisfies TranslationTable['discardChangesConfirmation'];
