/*
 * Fixed Spanish strings for a prompt that asks before unsaved edits are thrown away.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: '¿Estás seguro de que quieres descartar los cambios que hiciste?',
    confirmText: 'Descartar cambios',
    title: '¿Descartar cambios?',
} satisfies TranslationTable['discardChangesConfirmation'];
