/**
 * Labels the English share form with fixed strings; shell/share.ts exports an object of the same
 * name, so the import path decides which one is used.
 */
export const share = {
    messageInputLabel: 'Message',
    shareToTallivo: 'Share to Tallivo',
};
