/**
 * English label for copying a URL and the confirmation shown afterwards.
 */
export const qrCodes = {
    copied: 'Copied!',
    copy: 'Copy URL',
};
