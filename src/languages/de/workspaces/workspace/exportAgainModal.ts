/*
 * German texts for the dialog that asks before reports are exported a second time.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Abbrechen',
    confirmText: 'Ja, erneut exportieren',
    // If friendlyName returns null or undefined, the name is left out instead of being printed as
    // 'undefined'. The report name gets a paragraph of its own.
    description: ({reportName, connectionName}) =>
        `Die folgenden Berichte wurden bereits nach ${friendlyName(connectionName) ?? ''} exportiert:\n\n${reportName}\n\nSind Sie sicher, dass Sie sie erneut exportieren möchten?`,
    title: 'Vorsicht!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
