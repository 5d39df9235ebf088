/*
 * German title, question and confirm label for the dialog that guards unsaved changes before they
 * are dropped.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Möchten Sie Ihre Änderungen wirklich verwerfen?',
    confirmText: 'Änderungen verwerfen',
    title: 'Änderungen verwerfen?',
} satisfies TranslationTable['discardChangesConfirmation'];
