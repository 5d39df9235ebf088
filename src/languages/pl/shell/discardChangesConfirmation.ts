/*
 * Polish texts for confirming that unsaved changes should be dropped.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Czy na pewno chcesz odrzucić wprowadzone zmiany?',
    confirmText: 'Odrzuć zmiany',
    title: 'Odrzucić zmiany?',
} satisfies TranslationTable['discardChangesConfirmation'];
