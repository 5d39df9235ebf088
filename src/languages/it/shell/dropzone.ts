/*
 * Italian labels for areas where files are dropped as attachments or receipts.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Aggiungi allegati',
    addReceipt: 'Aggiungi ricevuta',
    replaceReceipt: 'Sostituisci ricevuta',
    scanReceipts: 'Scansiona ricevute',
} satisfies TranslationTable['dropzone'];
