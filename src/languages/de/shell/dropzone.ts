/*
 * German labels for dropping files, separating plain attachments from receipts that are added,
 * replaced or scanned.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Anhänge hinzufügen',
    addReceipt: 'Beleg hinzufügen',
    replaceReceipt: 'Beleg ersetzen',
    scanReceipts: 'Belege scannen',
} satisfies TranslationTable['dropzone'];
