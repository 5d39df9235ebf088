/**
 * Supplies the English wording for the page where a workspace switches features on and off. Most
 * groups are one feature or section with a title and a subtitle, while companyCards and
 * tallivoCard also carry texts for setting up cards and for refusing to disable them. The warning
 * modal groups cover features that can't be switched off until something else is changed, such as
 * an accounting connection that is still linked. Some strings are only parts of a sentence:
 * bankConnectionDescription breaks off at 'you can' and needs an ending such as connectWithPlaid,
 * so such pieces have to be reworded together.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Track and organize spend.',
        title: 'Categories',
    },
    companyCards: {
        assignCard: 'Assign card',
        bankConnectionDescription: 'Please try adding your cards again. Otherwise, you can',
        bankConnectionError: 'Bank connection issue',
        cardDetails: 'Company card details',
        cardFeedAllowDeletingTransaction: 'Allow deleting transactions',
        cardFeedName: 'Card feed name',
        cardFeedNameDescription: 'Give the card feed a unique name so you can tell it apart from the others.',
        cardFeedRestrictDeletingTransaction: 'Restrict deleting transactions',
        cardFeedTransaction: 'Delete transactions',
        cardFeedTransactionDescription:
            'Choose whether cardholders can delete card transactions. New transactions will follow these rules.',
        cardName: 'Card name',
        cardNumber: 'Card number',
        cardholder: 'Cardholder',
        connectWithPlaid: 'connect via Plaid',
        connectWithTallivoCard: 'try the Tallivo Card.',
        corporate: 'Restrict deleting transactions',
        defaultCard: 'Default card',
        disableCardButton: 'Chat with Valetor',
        disableCardPrompt: 'You can’t disable company cards because this feature is in use. Reach out to the Valetor for next steps.',
        disableCardTitle: 'Disable company cards',
        emptyAddedFeedDescription: 'Get started by assigning your first card to a member.',
        emptyAddedFeedTitle: 'Assign company cards',
        error: {
            feedNameRequired: 'Card feed name is required',
            statementCloseDateRequired: 'Please select a statement close date.',
        },
        feed: {
            features: {
                assignCards: 'Assign cards to the entire team',
                automaticImport: 'Automatic transaction import',
                support: 'Support for all major card providers',
            },
            title: 'Import company cards',
        },
        giveItNameInstruction: 'Give the card a name that sets it apart from others.',
        // Builds a label from the integration name and an optional type, which is lower-cased so
        // that it sits inside the phrase. With 'Xero' and 'Bill' the result is 'Xero bill export';
        // with no type, or an empty one, the inner template adds nothing and the result is 'Xero
        // export'. The leading space belongs to the type part, so leaving the type out doesn't
        // leave a double space behind.
        integrationExport: ({integration, type}: {integration: string; type?: string}) =>
            `${integration}${type ? ` ${type.toLowerCase()}` : ''} export`,
        // Expects exportPageLink to be the finished link target, since it goes straight into the
        // href. The link leads to the other export options, and picking one of them changes the
        // accounts on offer. The integration name is shown as given, so pass a display name and
        // not an internal key.
        integrationExportTitle: ({integration, exportPageLink}: {integration: string; exportPageLink: string}) =>
            `Choose the ${integration} account where transactions should be exported. Select a different <a href="${exportPageLink}">export option</a> to change the available accounts.`,
        // Has the same first sentence as integrationExportTitle but no offer of another export
        // option, so it takes no exportPageLink. The name Xero is not built into the text: it
        // still comes from the caller. A change to the shared sentence has to be made in both
        // functions.
        integrationExportTitleXero: ({integration}: {integration: string}) =>
            `Choose the ${integration} account where transactions should be exported.`,
        lastUpdated: 'Last updated',
        noAccountsFound: 'No accounts found',
        // Gives two steps in a fixed order: the account has to exist in the connected system
        // before a sync can bring it into the list that came up empty.
        noAccountsFoundDescription: ({connection}: {connection: string}) =>
            `Please add the account in ${connection} and sync the connection again`,
        // Ends in the middle of a sentence, after a comma and a space, and pendingBankLink
        // completes it with 'please click here'. The trailing space must stay, or the two would
        // run together when joined. Keeping the link text apart lets it be made clickable without
        // any markup in this string.
        pendingBankDescription: ({bankName}: {bankName: string}) =>
            `Please connect to ${bankName} via your browser window that just opened. If one didn’t open, `,
        pendingBankLink: 'please click here',
        pendingBankTitle: 'Check your browser window',
        pendingFeedDescription: "We're currently reviewing your feed details. Once that's done, we'll reach out to you via",
        pendingFeedTitle: "We're reviewing your request...",
        personal: 'Allow deleting transactions',
        removeCardFeed: 'Remove card feed',
        removeCardFeedDescription: 'Are you sure you want to remove this card feed? This will unassign all cards.',
        // The word feed is added here, so pass the bare name: 'Visa' gives 'Remove Visa feed',
        // while 'Visa feed' would repeat the word.
        removeCardFeedTitle: ({feedName}: {feedName: string}) => `Remove ${feedName} feed`,
        setFeedNameDescription: 'Give the card feed a unique name so you can tell it apart from the others',
        setTransactionLiabilityDescription:
            'When enabled, cardholders can delete card transactions. New transactions will follow this rule.',
        statementCloseDateDescription: "Let us know when your card statement closes, and we'll create a matching statement in Tallivo.",
        statementCloseDateTitle: 'Statement close date',
        subtitle: 'Import spend from existing company cards.',
        tallivoCardBannerLearnMoreButton: 'Learn more',
        tallivoCardBannerSubtitle: 'Enjoy cash back on every US purchase, unlimited virtual cards, and custom spending limits.',
        tallivoCardBannerTitle: 'Get the Tallivo Card',
        title: 'Company cards',
        transactionStartDate: 'Transaction start date',
        unassign: 'Unassign',
        unassignCard: 'Unassign card',
        unassignCardDescription: 'Unassign this card will remove all transactions on draft reports from the cardholder’s account.',
        updateCard: 'Update card',
        updating: 'Updating...',
    },
    connections: {
        subtitle: 'Sync your chart of accounts and more.',
        title: 'Accounting',
    },
    connectionsWarningModal: {
        disconnectText: "To disable accounting, you'll need to disconnect your accounting connection from your workspace.",
        featureEnabledText: "To enable or disable this feature, you'll need to change your accounting import settings.",
        featureEnabledTitle: 'Not so fast...',
        manageSettings: 'Manage settings',
    },
    distanceRates: {
        subtitle: 'Add, update, and enforce rates.',
        title: 'Distance rates',
    },
    earnSection: {
        subtitle: 'Streamline your revenue and get paid faster.',
        title: 'Earn',
    },
    integrateSection: {
        subtitle: 'Connect Tallivo to popular financial products.',
        title: 'Integrate',
    },
    invoices: {
        subtitle: 'Send and receive invoices.',
        title: 'Invoices',
    },
    manageSection: {
        subtitle: 'Add controls that help keep spend within budget.',
        title: 'Manage',
    },
    organizeSection: {
        subtitle: 'Group and analyze spend, and record every tax paid.',
        title: 'Organize',
    },
    perDiem: {
        subtitle: 'Set per diem rates to control daily employee spend.',
        title: 'Per diem',
    },
    receiptPartners: {
        subtitle: 'Import receipts automatically.',
        title: 'Receipt partners',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Got it',
        description: 'Are you sure you want to disconnect this integration?',
        disconnectText: 'To disable this feature, please disconnect the Uber for Business integration first.',
        featureEnabledTitle: 'Disconnect Uber',
    },
    reportFields: {
        subtitle: 'Set up custom fields for spend.',
        title: 'Report fields',
    },
    rules: {
        subtitle: 'Require receipts, flag high spend, and more.',
        title: 'Rules',
    },
    spendSection: {
        subtitle: 'Enable features that help you scale your team.',
        title: 'Spend',
    },
    subtitle:
        'Use the toggles below to enable more features as you grow. Each feature will appear in the navigation menu for further customization.',
    tags: {
        subtitle: 'Classify costs and track billable expenses.',
        title: 'Tags',
    },
    tallivoCard: {
        disableCardButton: 'Chat with Valetor',
        disableCardPrompt: 'You can’t disable the Tallivo Card because it’s already in use. Reach out to Valetor for next steps.',
        disableCardTitle: 'Disable Tallivo Card',
        feed: {
            ctaTitle: 'Issue new card',
            features: {
                cashBack: 'Cash back on every US purchase',
                spend: 'Spend controls and custom limits',
                unlimited: 'Unlimited virtual cards',
            },
            subTitle: 'Give your team cards with limits you set, and see every purchase as it happens.',
            title: 'Get the Tallivo Card',
        },
        subtitle: 'Gain insights and control over spend.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Document and reclaim eligible taxes.',
        title: 'Taxes',
    },
    workflowWarningModal: {
        confirmText: 'Go to Tallivo Cards',
        featureEnabledText:
            'Tallivo Cards in this workspace rely on approval workflows to define their Pacewise limits.\n\nPlease change the limit types of any cards with Pacewise limits before disabling workflows.',
        featureEnabledTitle: 'Not so fast...',
    },
    workflows: {
        disableApprovalPrompt:
            'Tallivo Cards from this workspace currently rely on approval to define their Pacewise limits. Please amend the limit types of any Tallivo Cards with Pacewise limits before disabling approvals.',
        subtitle: 'Configure how spend is approved and paid.',
        title: 'Workflows',
    },
};
