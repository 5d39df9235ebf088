/**
 * Labels the English drop areas for attachments and receipts with fixed strings.
 */
export const dropzone = {
    addAttachments: 'Add attachments',
    addReceipt: 'Add receipt',
    replaceReceipt: 'Replace receipt',
    scanReceipts: 'Scan receipts',
};
