export const share = {
    messageInputLabel: 'Message input label',
    shareToTallivo: 'Share to Tallivo',
};
