/*
 * Polish labels for dropping files as attachments or as receipts.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Dodaj załączniki',
    addReceipt: 'Dodaj paragon',
    replaceReceipt: 'Zamień paragon',
    scanReceipts: 'Skanuj paragony',
} satisfies TranslationTable['dropzone'];
