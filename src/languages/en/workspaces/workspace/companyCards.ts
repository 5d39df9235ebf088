/*
 * Supplies the English wording for bringing company cards into a workspace: picking a bank or card
 * provider, enabling a feed, entering its details, and then assigning cards to members. Commercial
 * feeds use the provider keys cdf, gl1025 and vcf across the provider names, the setup steps and
 * the detail forms, so a key changed in one group has to change in the others. Stripe has a name
 * and steps but no detail form. Direct connections share feedIntroduction for their opening text.
 * The strings mix Markdown-style links with HTML-like tags, so each needs a renderer that
 * understands its form.
 */
import CONST from '@src/constants/CONST';

/**
 * Builds the shared lead-in for direct connections. It ends in a colon, so the steps have to be
 * shown right after it; none of the entries that call it contains them. The two newline escapes
 * leave a blank line before that last sentence.
 */
function feedIntroduction(issuer: string) {
    return `We have a direct integration with ${issuer} and can bring your transaction data into Tallivo quickly and accurately.\n\nTo get started, simply:`;
}

export const companyCards = {
    addCards: 'Add cards',
    addNewCard: {
        amexBusiness: 'Select this if the front of your cards say “Business”',
        amexCorporate: 'Select this if the front of your cards say “Corporate”',
        amexPersonal: 'Select this if your cards are personal',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Stripe Cards',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails:
            "Needs setup with your bank. It's the usual choice of larger companies, and often the best option if you qualify.",
        commercialFeedPlaidDetails: "Needs setup with your bank, and we'll guide you through it. It's usually limited to larger companies.",
        directFeedDetails: "The simplest way. Sign in with your card's credentials and connect right away.",
        enableFeed: {
            // The text is a numbered list in Markdown style, with blank lines between steps and
            // asterisks marking the last step for emphasis. The details mentioned there are the
            // ones asked for under feedDetails.cdf, namely the distribution ID.
            cdf: () =>
                `1. Visit [this help article](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) for detailed instructions on how to set up your Mastercard Commercial Cards.\n\n2. [Contact your bank](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) to verify they support a commercial feed for your program, and ask them to enable it.\n\n3. *Once the feed is enabled and you have its details, continue to the next screen.*`,
            // Unlike the Mastercard and Visa steps, these have no step for contacting the bank;
            // the information arrives in a production letter from Amex instead.
            gl1025: () =>
                `1. Visit [this help article](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) to find out if American Express can enable a commercial feed for your program.\n\n2. Once the feed is enabled, Amex will send you a production letter.\n\n3. *Once you have the feed information, continue to the next screen.*`,
            // Generic wording for when no issuer is named: it reads 'a direct integration with
            // your card issuer'.
            heading: () => feedIntroduction('your card issuer'),
            mastercard: () => feedIntroduction('Mastercard'),
            // Ends with Submit rather than with a move to the next screen, which fits the absence
            // of a stripe entry in feedDetails.
            stripe: () =>
                `1. Visit Stripe's dashboard, and go to [Settings](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Under Product Integrations, click Enable next to Tallivo.\n\n3. Once the feed is enabled, click Submit below and we'll work on adding it.`,
            // The provider is expected as a display name: 'Visa' gives 'Enable your Visa feed',
            // whereas a key such as vcf would appear as is.
            title: ({provider}: {provider: string}) => `Enable your ${provider} feed`,
            vcf: () =>
                `1. Visit [this help article](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) for detailed instructions on how to set up your Visa Commercial Cards.\n\n2. [Contact your bank](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) to verify they support a commercial feed for your program, and ask them to enable it.\n\n3. *Once the feed is enabled and you have its details, continue to the next screen.*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Enter name of bank',
        error: {
            pleaseSelectBank: 'Please select a bank before continuing',
            pleaseSelectBankAccount: 'Please select a bank account before continuing',
            pleaseSelectCountry: 'Please select a country before continuing',
            pleaseSelectFeedType: 'Please select a feed type before continuing',
            pleaseSelectProvider: 'Please select a card provider before continuing',
        },
        exitModal: {
            cancelText: 'Skip',
            confirmText: 'Report issue',
            prompt: "We noticed you didn't finish adding your cards. If you found an issue, let us know so we can help get things back on track.",
            title: 'Something not working?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'Distribution ID',
                helpLabel: 'Where do I find the distribution ID?',
                title: "What's the Mastercard distribution ID?",
            },
            gl1025: {
                fileNameLabel: 'Delivery file name',
                helpLabel: 'Where do I find the delivery file name?',
                title: "What's the Amex delivery file name?",
            },
            vcf: {
                bankLabel: 'Financial institution (bank) ID',
                companyLabel: 'Company ID',
                helpLabel: 'Where do I find these IDs?',
                processorLabel: 'Processor ID',
                title: 'What are the Visa feed details?',
            },
        },
        howDoYouWantToConnect: 'How do you want to connect to your bank?',
        // Uses an HTML anchor, unlike the bracketed links in enableFeed, so moving text between
        // the two means changing its link syntax.
        learnMoreAboutOptions: () =>
            `<muted-text>Learn more about these <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">options</a>.</muted-text>`,
        other: 'Other',
        whatBankIssuesCard: 'What bank issues these cards?',
        whereIsYourBankLocated: 'Where’s your bank located?',
        whoIsYourBankAccount: 'Who’s your bank?',
        yourCardProvider: "Who's your card provider?",
    },
    assignCard: 'Assign card',
    // Starts in lower case with no subject, so it reads on from the name of whoever did the
    // assigning. The link is expected ready-made, since it is inserted where the card would be
    // named.
    assignedCard: ({assignee, link}: {assignee: string; link: string}) =>
        `assigned ${assignee} a ${link}! Imported transactions will appear in this chat.`,
    // Leaves out the sentence saying that imported transactions will appear in this chat, so it
    // suits places where they don't.
    assignedCardElsewhere: ({assignee, link}: {assignee: string; link: string}) => `assigned ${assignee} a ${link}.`,
    brokenConnectionError:
        '<rbr>Card feed connection is broken. Please <a href="#">log into your bank</a> so we can establish the connection again.</rbr>',
    card: 'Card',
    cardName: 'Card name',
    cardNumber: 'Card number',
    cardholder: 'Cardholder',
    chooseCard: 'Choose a card',
    chooseCardFeed: 'Choose card feed',
    // The valetor-link tag is not standard HTML, so the renderer has to know it for the closing
    // offer to become a link.
    chooseCardFor: ({assignee}: {assignee: string}) =>
        `Choose a card for <strong>${assignee}</strong>. Can't find the card you're looking for? <valetor-link>Let us know.</valetor-link>`,
    chooseTransactionStartDate: 'Choose a transaction start date',
    commercialFeed: 'Commercial feed',
    companyCard: 'company card',
    confirmationDescription: 'We’ll begin importing transactions immediately.',
    customCloseDate: 'Custom close date',
    customStartDate: 'Custom start date',
    directFeed: 'Direct feed',
    cardOfHolder: ({name}: {name: string}) => `${name}'s card`,
    feedName: ({feedName}: {feedName: string}) => `${feedName} cards`,
    findCard: 'Find card',
    fromTheBeginning: 'From the beginning',
    letsDoubleCheck: "Let's double check that everything looks right.",
    noActiveCards: 'No active cards on this feed',
    selectCards: 'Select cards',
    somethingMightBeBroken:
        '<muted-text><centered-text>Or something might be broken. Either way, if you have any questions, just <valetor-link>contact Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        "We'll import all transactions from this date onwards. If no date is specified, we’ll go as far back as your bank allows.",
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Custom day of month',
        LAST_BUSINESS_DAY_OF_MONTH: 'Last business day of the month',
        LAST_DAY_OF_MONTH: 'Last day of the month',
    },
    ukRegulation:
        'Tallivo, Inc. is an agent of Plaid Financial Ltd., an authorised payment institution regulated by the Financial Conduct Authority under the Payment Services Regulations 2017 (Firm Reference Number: 804718). Plaid provides you with regulated account information services through Tallivo Limited as its agent.',
    whoNeedsCardAssigned: 'Who needs a card assigned?',
};
