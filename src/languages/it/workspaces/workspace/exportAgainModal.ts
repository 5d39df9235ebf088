/*
 * Asks in Italian for confirmation before reports are exported a second time.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Annulla',
    confirmText: 'Sì, esporta di nuovo',
    // If friendlyName returns null or undefined, the connection name is left blank instead of
    // printing "undefined".
    description: ({reportName, connectionName}) =>
        `I seguenti report sono già stati esportati su ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\nSei sicuro di volerli esportare di nuovo?`,
    title: 'Attenzione!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
