/*
 * Japanese texts for confirming a repeated export.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'キャンセル',
    confirmText: 'はい、再度エクスポートします',
    // An undefined or null result from friendlyName becomes an empty string, so the word
    // "undefined" never reaches the message.
    description: ({reportName, connectionName}) =>
        `次のレポートはすでに${friendlyName(connectionName) ?? ''}にエクスポートされています：\n\n${reportName}\n\n本当に再度エクスポートしますか？`,
    title: 'ご注意ください！',
} satisfies TranslationTable['workspace']['exportAgainModal'];
