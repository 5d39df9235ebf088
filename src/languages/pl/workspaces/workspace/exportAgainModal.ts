/*
 * Supplies the Polish texts for confirming a repeated export of reports that were already
 * exported.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Anuluj',
    confirmText: 'Tak, eksportuj ponownie',
    // The fallback keeps "undefined" or "null" out of the sentence when friendlyName returns no
    // value. Blank lines surround reportName, so it may hold several names on separate lines.
    description: ({reportName, connectionName}) =>
        `Następujące raporty zostały już wyeksportowane do ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\nCzy na pewno chcesz je wyeksportować ponownie?`,
    title: 'Ostrożnie!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
