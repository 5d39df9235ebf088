/*
 * Japanese labels for the areas where attachments and receipts are dropped.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: '添付ファイルを追加',
    addReceipt: '領収書を追加',
    replaceReceipt: '領収書を差し替える',
    scanReceipts: '領収書をスキャン',
} satisfies TranslationTable['dropzone'];
