/**
 * Supplies the English texts for merging two accounts: entering the other account, confirming with
 * a magic code, and then either success or one of many failure reasons. Texts that name an account
 * are functions and wrap it in strong tags, so they need markup rendering, whereas headings and
 * buttons are plain strings. Many result messages also carry their own muted and centred layout
 * tags. Whether an email stands for the account being merged or the one receiving it differs
 * between messages, so check the sentence before passing a value.
 */
export const mergeAccountsPage = {
    accountDetails: {
        // login is the account that remains after the merge; the user is asked to type the other
        // one.
        accountToMergeInto: ({login}: {login: string}) => `Enter the account you want to merge into <strong>${login}</strong>.`,
        notReversibleConsent: 'I understand this is not reversible',
    },
    accountValidate: {
        confirmMerge: 'Are you sure you want to merge accounts?',
        // login is where the code was sent.
        enterMagicCode: ({login}: {login: string}) => `To continue, please enter the magic code sent to <strong>${login}</strong>.`,
        errors: {
            fallback: 'Something went wrong. Please try again later.',
            incorrectMagicCode: 'Incorrect or invalid magic code. Please try again or request a new code.',
        },
        // login must be the account whose unsubmitted expenses are lost. Passing the other one
        // would warn about the wrong data.
        lossOfUnsubmittedData: ({login}: {login: string}) =>
            `Merging your accounts is irreversible and will result in the loss of any unsubmitted expenses for <strong>${login}</strong>.`,
    },
    mergeAccount: 'Merge accounts',
    mergeFailure2FA: {
        // The email appears twice, first for the cause and then for the remedy, and both refer to
        // the account with 2FA enabled.
        description: ({email}: {email: string}) =>
            `<muted-text><centered-text>You can’t merge accounts because <strong>${email}</strong> has two-factor authentication (2FA) enabled. Please disable 2FA for <strong>${email}</strong> and try again.</centered-text></muted-text>`,
        learnMore: 'Learn more about merging accounts.',
    },
    // The valetor-link tag carries no address, so its target has to be supplied by whatever
    // renders it.
    mergeFailureAccountLockedDescription: ({email}: {email: string}) =>
        `<muted-text><centered-text>You can’t merge <strong>${email}</strong> because it’s locked. Please <valetor-link>reach out to Valetor</valetor-link> for assistance.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Can’t merge accounts',
    // Here the email is the account being merged into, unlike in the neighbouring messages, where
    // it is the one that cannot be merged.
    mergeFailureInvoicedAccountDescription: ({email}: {email: string}) =>
        `<muted-text><centered-text>You can’t merge accounts into <strong>${email}</strong> because this account owns an invoiced billing relationship.</centered-text></muted-text>`,
    // The advice reverses the direction: this account can't be merged away, but others can be
    // merged into it.
    mergeFailureSAMLAccountDescription: ({email}: {email: string}) =>
        `<muted-text><centered-text>You can’t merge <strong>${email}</strong> into other accounts because your domain admin has set it as your primary login. Please merge other accounts into it instead.</centered-text></muted-text>`,
    // The domain is the second piece after splitting the email at "@", so "x@y" names "y". A login
    // without "@", such as a phone number, has no second piece, and the fallback leaves the domain
    // blank instead of printing "undefined".
    mergeFailureSAMLDomainControlDescription: ({email}: {email: string}) =>
        `<muted-text><centered-text>You can’t merge <strong>${email}</strong> because it’s controlled by <strong>${email.split('@').at(1) ?? ''}</strong>. Please <valetor-link>reach out to Valetor</valetor-link> for assistance.</centered-text></muted-text>`,
    // Gives the same advice as the SAML message but states no reason.
    mergeFailureScanwisenerAccountDescription: ({email}: {email: string}) =>
        `<muted-text><centered-text>You can’t merge <strong>${email}</strong> into other accounts. Please merge other accounts into it instead.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'You cannot merge an account into itself.',
    },
    mergeFailureTooManyAttempts: {
        description: 'There were too many attempts to merge accounts. Please try again later.',
        heading: 'Try again later',
    },
    // Needs a link as well as the email, because it offers adding the email as a contact method in
    // place of a merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}: {email: string; contactMethodLink: string}) =>
        `<muted-text><centered-text>You can’t merge accounts because <strong>${email}</strong> doesn’t have a Tallivo account. Please <a href="${contactMethodLink}">add it as a contact method</a> instead.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: "You can't merge into other accounts because it's not validated. Please validate the account and try again.",
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Go to Tallivo Classic',
        limitedSupport: 'We don’t yet support merging accounts on New Tallivo. Please take this action on Tallivo Classic instead.',
        reachOutForHelp:
            '<muted-text><centered-text>Feel free to <valetor-link>reach out to Valetor</valetor-link> if you have any questions!</centered-text></muted-text>',
        weAreWorkingOnIt: 'We’re working on it',
    },
    mergeSuccess: {
        accountsMerged: 'Accounts merged!',
        // The order matters: from is the account whose data was moved and to is the one that
        // received it. Swapping them still compiles, as both are strings, but reports the merge
        // backwards.
        description: ({from, to}: {from: string; to: string}) =>
            `<muted-text><centered-text>You've successfully merged all data from <strong>${from}</strong> into <strong>${to}</strong>. Moving forward, you can use either login for this account.</centered-text></muted-text>`,
    },
};
