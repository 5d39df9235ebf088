/*
 * Spanish confirmation texts for exporting reports that were already exported.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Cancelar',
    confirmText: 'Sí, exportar de nuevo',
    // A null or undefined result from friendlyName becomes empty text, and reportName gets its own
    // paragraph.
    description: ({reportName, connectionName}) =>
        `Los siguientes informes ya se han exportado a ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\n¿Estás seguro de que deseas exportarlos de nuevo?`,
    title: '¡Cuidado!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
