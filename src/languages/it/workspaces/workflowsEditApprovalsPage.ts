/*
 * Holds the Italian texts for editing or deleting an approval workflow; the deletion prompt warns
 * that its members will follow the default one.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: 'Sei sicuro di voler eliminare questo flusso di approvazione? Tutti i suoi membri seguiranno il flusso predefinito.',
    deleteTitle: 'Elimina flusso di approvazione',
    title: 'Modifica flusso di approvazione',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
