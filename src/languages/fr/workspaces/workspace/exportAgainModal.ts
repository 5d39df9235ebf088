/*
 * Provides the French warning shown before reports already exported to a connection are exported
 * again.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Annuler',
    confirmText: 'Oui, exporter à nouveau',
    // Prints reportName as one block between blank lines, so a caller with several reports must
    // join their names beforehand.
    description: ({reportName, connectionName}) =>
        `Les rapports suivants ont déjà été exportés vers ${friendlyName(connectionName) ?? ''} :\n\n${reportName}\n\nÊtes-vous sûr de vouloir les exporter à nouveau ?`,
    title: 'Attention !',
} satisfies TranslationTable['workspace']['exportAgainModal'];
