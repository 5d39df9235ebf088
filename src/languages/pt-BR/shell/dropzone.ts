/*
 * Brazilian Portuguese labels for dropping files as attachments, new receipts, replacements or
 * scans.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Adicionar anexos',
    addReceipt: 'Adicionar recibo',
    replaceReceipt: 'Substituir recibo',
    scanReceipts: 'Digitalizar recibos',
} satisfies TranslationTable['dropzone'];
