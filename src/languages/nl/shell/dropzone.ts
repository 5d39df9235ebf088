/*
 * Supplies the Dutch labels for dropping files, with separate wording for attachments and
 * receipts.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: 'Bijlagen toevoegen',
    addReceipt: 'Bon toevoegen',
    replaceReceipt: 'Bon vervangen',
    scanReceipts: 'Bonnen scannen',
} satisfies TranslationTable['dropzone'];
