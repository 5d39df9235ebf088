/** Stands in for what is dropped from a dump. */
export const MASK_PLACEHOLDER = '***';

/** Sums of money: another sum takes their place, so that what is added up still looks real. */
export const RANDOMIZED_AMOUNT_KEYS = new Set([
    'amount',
    'modifiedAmount',
    'originalAmount',
    'convertedAmount',
    'taxAmount',
    'total',
    'unheldTotal',
    'nonReimbursableTotal',
    'unheldNonReimbursableTotal',
    'currentBalance',
    'availableSpend',
    'unapprovedTotal',
]);

/** Everything below these tells where somebody lives, pays or has been. */
export const MASKED_SUBTREE_KEYS = new Set([
    'address',
    'addresses',
    'accountData',
    'additionalData',
    'bankAccountDetails',
    'comment',
    'nameValuePairs',
    'privateNotes',
    'receipt',
    'routes',
    'waypoints',
]);

/** Names, words and numbers that belong to people. */
export const MASKED_KEYS = new Set([
    'addressName',
    'cardName',
    'childLastMessageText',
    'childReportName',
    'description',
    'displayName',
    'dob',
    'fileName',
    'filename',
    'firstName',
    'lastFourPAN',
    'lastMessageHtml',
    'lastMessageText',
    'lastName',
    'legalFirstName',
    'legalLastName',
    'merchant',
    'modifiedMerchant',
    'nameOnCard',
    'oldPolicyName',
    'originalFileName',
    'phoneNumber',
    'policyName',
    'reportName',
    'routingNumber',
    'taxID',
]);

export const EMAIL_IN_TEXT_REGEX = /[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(?:\.[a-z\d-]+)+/i;
