/**
 * Message key shared by the card actions for failed requests.
 */
export const GENERIC_ERROR = 'common.genericErrorMessage';
