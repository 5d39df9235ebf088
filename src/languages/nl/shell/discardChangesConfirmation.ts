/*
 * Supplies the Dutch title, question and button label for confirming that unsaved changes are
 * thrown away.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Weet je zeker dat je je wijzigingen wilt verwijderen?',
    confirmText: 'Wijzigingen verwijderen',
    title: 'Wijzigingen negeren?',
} satisfies TranslationTable['discardChangesConfirmation'];
