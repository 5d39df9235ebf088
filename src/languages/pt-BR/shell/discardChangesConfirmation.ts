/*
 * Brazilian Portuguese title, question and button label shown before unsaved changes are thrown
 * away.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: 'Tem certeza de que deseja descartar as alterações feitas?',
    confirmText: 'Descartar alterações',
    title: 'Descartar alterações?',
} satisfies TranslationTable['discardChangesConfirmation'];
