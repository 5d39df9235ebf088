/*
 * Supplies the Brazilian Portuguese text of a confirmation asking whether to export reports that
 * were already exported.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Cancelar',
    confirmText: 'Sim, exportar novamente',
    // When friendlyName yields null or undefined, the fallback prints nothing instead of the word
    // undefined. Line breaks set reportName apart as its own paragraph.
    description: ({reportName, connectionName}) =>
        `Os seguintes relatórios já foram exportados para ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\nTem certeza de que deseja exportá-los novamente?`,
    title: 'Cuidado!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
