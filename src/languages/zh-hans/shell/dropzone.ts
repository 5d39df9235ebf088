/*
 * Chinese labels for dropping files as attachments, receipts or replacement receipts.
 */
import type {TranslationTable} from '@src/languages/types';

export const dropzone = {
    addAttachments: '添加附件',
    addReceipt: '添加收据',
    replaceReceipt: '替换收据',
    scanReceipts: '扫描收据',
} satisfies TranslationTable['dropzone'];
