/*
 * Holds the French title, question and confirm label shown before a user's unsaved edits are
 * dropped.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Êtes-vous sûr de vouloir abandonner les modifications que vous avez apportées ?',
    confirmText: 'Abandonner les modifications',
    title: 'Annuler les modifications ?',
} satisfies TranslationTable['discardChangesConfirmation'];
