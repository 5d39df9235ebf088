/**
 * Holds fixed English messages for form errors, codes and rejected angle brackets.
 */
export const form = {
    fixErrors: 'Some answers need another look.',
    showFirstError: 'Show me',
    magicCode: 'Magic code',
    noMarkup: 'Please leave out angle brackets',
};
