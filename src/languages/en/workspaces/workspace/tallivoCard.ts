/**
 * Holds the English text for issuing Tallivo Cards, changing their limits, verifying a bank
 * account and settling the balance. Fixed labels are strings, and messages that name a person,
 * amount, date or account are functions. Those functions insert their arguments exactly as
 * received, so amounts and dates must already be formatted for display. Three messages about
 * issued cards begin with a lower-case verb and have no subject, so they read properly only after
 * the name of whoever issued the card.
 */
export const tallivoCard = {
    accountEndingIn: 'Account ending in',
    // Expects just the final digits in lastFour, since the sentence itself says "ending in"; payer
    // is the name shown as the one who pays from that account.
    accountOfAnotherAdmin: ({lastFour, payer}: {lastFour: string; payer: string}) =>
        `This workspace already has a bank account ending in ${lastFour}, which ${payer} pays from. Only the admin who added it can choose it here.`,
    addNewBankAccount: 'Add a new bank account',
    addShippingDetails: 'Add shipping details',
    // Unlike the issued-card messages, this is a full sentence with the assignee as its subject,
    // so no name should be put before it.
    addedShippingDetails: ({assignee}: {assignee: string}) =>
        `${assignee} added shipping details. Tallivo Card will arrive in 2-3 business days.`,
    // The date is placed at the very end with no full stop after it, so the text works as a short
    // label.
    balanceWillBeSettledOn: ({settlementDate}: {settlementDate: string}) => `Balance will be settled on ${settlementDate}`,
    bankAccountVerified: 'Bank account verified!',
    bankAccountVerifiedDescription: 'You can now issue Tallivo Cards to your workspace members.',
    bankAccountVerifiedHeader: 'Bank account verified',
    cardDetails: 'Card details',
    cardLimit: 'Card limit',
    // The possessive ending is added here, so name must be passed without one.
    cardPending: ({name}: {name: string}) => `Card is currently pending and will be issued once ${name}'s account is validated.`,
    changeCardLimit: 'Change card limit',
    changeCardLimitType: 'Change card limit type',
    // Covers a change of limit type, not of amount: limit is the monthly figure that has already
    // been reached. With "$500" the sentence speaks of "the $500 monthly limit".
    changeCardMonthlyLimitTypeWarning: ({limit}: {limit: string}) =>
        `If you change this card's limit type to Monthly, new transactions will be declined because the ${limit} monthly limit has already been reached.`,
    // Same structure as the monthly warning, but here the figure that was reached is the
    // unapproved limit.
    changeCardPacewiseLimitTypeWarning: ({limit}: {limit: string}) =>
        `If you change this card's limit type to Pacewise Limit, new transactions will be declined because the ${limit} unapproved limit has already been reached.`,
    changeLimit: 'Change limit',
    changeLimitType: 'Change limit type',
    chooseBankAccount: 'Choose bank account',
    chooseExistingBank: 'Choose an existing business bank account to pay your Tallivo Card balance, or add a new bank account',
    currentBalance: 'Current balance',
    currentBalanceDescription:
        'Current balance is the sum of all posted Tallivo Card transactions that have occurred since the last settlement date.',
    deactivate: 'Deactivate card',
    disclaimer:
        'The Tallivo Visa® Commercial Card is issued by The Bancorp Bank, N.A., Member FDIC, pursuant to a license from Visa U.S.A. Inc. and may not be used at all merchants that accept Visa cards. Apple® and the Apple logo® are trademarks of Apple Inc., registered in the U.S. and other countries. App Store is a service mark of Apple Inc. Google Play and the Google Play logo are trademarks of Google LLC.',
    earnedCashback: 'Cash back',
    earnedCashbackDescription: 'Cash back balance is based on settled monthly Tallivo Card spend across your workspace.',
    euUkDisclaimer:
        'Cards provided to EEA residents are issued by Transact Payments Malta Limited and cards provided to UK residents are issued by Transact Payments Limited pursuant to license by Visa Europe Limited. Transact Payments Malta Limited is duly authorized and regulated by the Malta Financial Services Authority as a Financial Institution under the Financial Institution Act 1994. Registration number C 91879. Transact Payments Limited is authorized and regulated by the Gibraltar Financial Service Commission.',
    findCard: 'Find card',
    finishSetup: 'Finish setup',
    // This and the monthly and pacewise warnings cover a new limit amount, and they differ in when
    // declines stop. This one names no end, because a fixed limit does not renew with time.
    fixedLimitWarning: ({limit}: {limit: string}) => `If you change this card’s limit to ${limit}, new transactions will be declined.`,
    frequency: {
        daily: 'Daily',
        monthly: 'Monthly',
    },
    getStartedIssuing: 'Get started by issuing your first virtual or physical card.',
    goToValetor: 'Go to Valetor',
    gotIt: 'Got it',
    issueAndManageCards: 'Issue and manage your Tallivo Cards',
    issueCard: 'Issue card',
    issueNewCard: 'Issue new card',
    // Promises delivery in days, so it suits a physical card whose address is already known;
    // issuedCardNoShippingDetails covers the case where it is not.
    issuedCard: ({assignee}: {assignee: string}) => `issued ${assignee} a Tallivo Card! The card will arrive in 2-3 business days.`,
    // Gives no delivery time, since shipping waits for the details to be confirmed.
    issuedCardNoShippingDetails: ({assignee}: {assignee: string}) =>
        `issued ${assignee} a Tallivo Card! The card will be shipped once shipping details are confirmed.`,
    // The noun after "virtual" comes entirely from link, so link must contain the readable card
    // name and not just a bare address; otherwise the sentence loses its object.
    issuedCardVirtual: ({assignee, link}: {assignee: string; link: string}) =>
        `issued ${assignee} a virtual ${link}! The card can be used right away.`,
    lastFour: 'Last 4',
    limit: 'Limit',
    // Here the block ends by itself at the start of the next month.
    monthlyLimitWarning: ({limit}: {limit: string}) =>
        `If you change this card’s limit to ${limit}, new transactions will be declined until next month.`,
    name: 'Name',
    newCard: 'New card',
    oneMoreStep: 'One more step...',
    oneMoreStepDescription:
        'Looks like we need to manually verify your bank account. Please head on over to Valetor where your instructions are waiting for you.',
    // Here time does not lift the block; approving expenses on the card does.
    pacewiseLimitWarning: ({limit}: {limit: string}) =>
        `If you change this card’s limit to ${limit}, new transactions will be declined until you approve more expenses on the card.`,
    physical: 'Physical',
    remainingLimit: 'Remaining limit',
    remainingLimitDescription:
        'Your remaining limit depends on your time as a customer, the business information you gave when signing up, and the cash available in your business bank account. It can change from day to day.',
    requestLimitIncrease: 'Request limit increase',
    settleBalance: 'Settle balance',
    settlementAccount: 'Settlement account',
    settlementAccountDescription: 'Choose an account to pay your Tallivo Card balance.',
    // The result contains an HTML anchor, so it has to go through a renderer that handles links.
    settlementAccountInfo: ({
        reconciliationAccountSettingsLink,
        accountNumber,
    }: {
        /**
         * Used only as the target of the link; the visible text is always "Reconciliation
         * account".
         */
        reconciliationAccountSettingsLink: string;
        /**
         * Shown in brackets right after the link, exactly as passed, so any masking of digits must
         * be done beforehand.
         */
        accountNumber: string;
    }) =>
        `Make sure this account matches your <a href="${reconciliationAccountSettingsLink}">Reconciliation account</a> (${accountNumber}) so Continuous Reconciliation works properly.`,
    settlementFrequency: 'Settlement frequency',
    settlementFrequencyDescription: 'Choose how often you’ll pay your Tallivo Card balance.',
    settlementFrequencyInfo:
        'If you’d like to switch to monthly settlement, you’ll need to connect your bank account via Plaid and have a positive 90-day balance history.',
    verificationInProgress: 'Verification in progress...',
    verifyingBankAccount: 'Verifying bank account...',
    verifyingBankAccountDescription: 'Please wait while we confirm that this account can be used to issue Tallivo Cards.',
    verifyingHeader: 'Verifying',
    verifyingTheDetails: "We're verifying a few details. Valetor will let you know when Tallivo Cards are ready to issue.",
    virtual: 'Virtual',
};
