/**
 * Labels the English share form and adds a message for an unreadable file.
 */
export const share = {
    messageInputLabel: 'Message',
    nothingToShare: 'The file could not be read. Please share it with Tallivo again.',
    shareToTallivo: 'Share to Tallivo',
};
