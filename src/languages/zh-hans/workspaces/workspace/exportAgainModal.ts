/*
 * Supplies the Simplified Chinese warning shown before reports that were already exported are
 * exported again.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: '取消',
    confirmText: '是的，再次导出',
    // The empty-string fallback keeps "undefined" or "null" out of the sentence when friendlyName
    // returns no name.
    description: ({reportName, connectionName}) =>
        `以下报告已经导出到${friendlyName(connectionName) ?? ''}：\n\n${reportName}\n\n您确定要再次导出它们吗？`,
    title: '小心！',
} satisfies TranslationTable['workspace']['exportAgainModal'];
