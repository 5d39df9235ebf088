/*
 * Fixed Spanish labels for dropping files as attachments or as receipts to add, replace or scan.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Añadir archivos adjuntos',
    addReceipt: 'Añadir recibo',
    replaceReceipt: 'Reemplazar recibo',
    scanReceipts: 'Escanear recibos',
} satisfies TranslationTable['dropzone'];
