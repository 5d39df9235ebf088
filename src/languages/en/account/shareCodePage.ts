/**
 * English title and subtitle for sharing a personal QR code or referral link.
 */
export const shareCodePage = {
    subtitle: 'Invite members to Tallivo by sharing your personal QR code or referral link.',
    title: 'Your code',
};
