/*
 * Supplies the Dutch text for the Tallivo Card: issuing cards, verifying the bank account,
 * changing limits and settling the balance. Functions fill in names, dates, limits and links
 * exactly as they are passed, so amounts and dates must be formatted beforehand. The limit
 * warnings come in variants per limit type, and the issued-card messages in variants per delivery
 * situation; the caller picks the entry that fits.
 */
import type {TranslationTable} from '@src/languages/types';

export const tallivoCard = {
    accountEndingIn: 'Rekening eindigend op',
    // lastFour should hold just the closing digits of the account, because the sentence already
    // says the account "eindigt op" them. payer is the subject of "betaalt", so it must be a name
    // or other singular noun.
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Deze werkruimte heeft al een bankrekening die eindigt op ${lastFour}, waarvan ${payer} betaalt. Alleen de beheerder die de rekening heeft toegevoegd, kan deze hier kiezen.`,
    addNewBankAccount: 'Nieuwe bankrekening toevoegen',
    addShippingDetails: 'Verzendgegevens toevoegen',
    // Follows on from issuedCardNoShippingDetails: that message says shipping waits for the
    // address, and this one reports that the assignee supplied it. Unlike the issued-card
    // messages, it names its own subject and is a complete sentence.
    addedShippingDetails: ({assignee}) => `${assignee} heeft verzendgegevens toegevoegd. De Tallivo Card komt binnen 2-3 werkdagen.`,
    // The date is placed after "op" without any formatting, so it should arrive as readable Dutch
    // text such as '1 maart'.
    balanceWillBeSettledOn: ({settlementDate}) => `Het saldo wordt vereffend op ${settlementDate}`,
    bankAccountVerified: 'Bankrekening geverifieerd!',
    bankAccountVerifiedDescription: 'U kunt nu Tallivo Cards uitgeven aan de leden van uw werkruimte.',
    bankAccountVerifiedHeader: 'Bankrekening geverifieerd',
    cardDetails: 'Kaartgegevens',
    cardLimit: 'Kaartlimiet',
    cardPending: ({name}) => `De kaart is in behandeling en wordt uitgegeven zodra het account van ${name} is gevalideerd.`,
    changeCardLimit: 'Kaartlimiet wijzigen',
    changeCardLimitType: 'Limiettype van kaart wijzigen',
    // Warns about switching the limit type, not the amount: limit is the monthly limit that has
    // already been reached. For a change of amount, monthlyLimitWarning applies instead.
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Als je het limiettype van deze kaart wijzigt naar Maandelijks, worden nieuwe transacties geweigerd omdat de maandelijkse limiet van ${limit} al is bereikt.`,
    // Same situation for the switch to a Pacewise limit, but here the limit is reached by expenses
    // not yet approved rather than by spending within a month.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Als je het limiettype van deze kaart wijzigt naar Pacewise-limiet, worden nieuwe transacties geweigerd omdat de limiet van ${limit} aan niet-goedgekeurde uitgaven al is bereikt.`,
    changeLimit: 'Limiet wijzigen',
    changeLimitType: 'Limiettype wijzigen',
    chooseBankAccount: 'Kies een bankrekening',
    chooseExistingBank: 'Kies een bestaande zakelijke bankrekening om uw Tallivo Card-saldo te betalen, of voeg een nieuwe toe',
    currentBalance: 'Huidig saldo',
    currentBalanceDescription: 'Het huidige saldo is de som van alle geboekte Tallivo Card-transacties sinds de laatste verrekening.',
    deactivate: 'Kaart deactiveren',
    disclaimer:
        'De Tallivo Visa® Commercial Card wordt uitgegeven door The Bancorp Bank, N.A., lid van de FDIC, onder licentie van Visa U.S.A. Inc. en kan mogelijk niet worden gebruikt bij alle handelaars die Visa-kaarten accepteren. Apple® en het Apple-logo® zijn handelsmerken van Apple Inc., geregistreerd in de VS en andere landen. App Store is een dienstmerk van Apple Inc. Google Play en het Google Play-logo zijn handelsmerken van Google LLC.',
    earnedCashback: 'Geld terug',
    earnedCashbackDescription: 'Cashback is gebaseerd op de vereffende maandelijkse Tallivo Card-uitgaven in uw werkruimte.',
    euUkDisclaimer:
        'Kaarten voor inwoners van de EER worden uitgegeven door Transact Payments Malta Limited en kaarten voor inwoners van het VK door Transact Payments Limited, onder licentie van Visa Europe Limited. Transact Payments Malta Limited heeft als financiële instelling een vergunning van en staat onder toezicht van de Malta Financial Services Authority krachtens de Financial Institution Act 1994. Registratienummer C 91879. Transact Payments Limited heeft een vergunning van en staat onder toezicht van de Gibraltar Financial Service Commission.',
    findCard: 'Kaart zoeken',
    finishSetup: 'Instellen afronden',
    // For a new limit amount on a fixed-limit card. It names no moment at which transactions
    // resume, whereas monthlyLimitWarning says until next month and pacewiseLimitWarning says
    // until more expenses are approved. Keep those endings distinct, since they are what tells the
    // three apart.
    fixedLimitWarning: ({limit}) => `Als je de limiet van deze kaart wijzigt naar ${limit}, worden nieuwe transacties geweigerd.`,
    frequency: {
        daily: 'Dagelijks',
        monthly: 'Maandelijks',
    },
    getStartedIssuing: 'Begin met het uitgeven van uw eerste virtuele of fysieke kaart.',
    goToValetor: 'Ga naar Valetor',
    gotIt: 'Begrepen',
    issueAndManageCards: 'Uw Tallivo Cards uitgeven en beheren',
    issueCard: 'Kaart uitgeven',
    issueNewCard: 'Nieuwe kaart uitgeven',
    // Starts with a lower-case verb and has no subject, so the name of the person who issued the
    // card has to be shown in front of it. The two variants below follow the same pattern. Used
    // when the card can ship at once, hence the delivery time.
    issuedCard: ({assignee}) => `heeft een Tallivo Card uitgegeven aan ${assignee}! De kaart zal binnen 2-3 werkdagen arriveren.`,
    // Chosen when the shipping details are still unconfirmed, so it promises no number of days.
    issuedCardNoShippingDetails: ({assignee}) =>
        `heeft een Tallivo Card uitgegeven aan ${assignee}! De kaart wordt verzonden zodra de verzendgegevens zijn bevestigd.`,
    // link replaces the noun after "virtuele", so it must be ready-made link text that reads as a
    // card name, not a bare address. A virtual card needs no delivery, so the text says it can be
    // used immediately.
    issuedCardVirtual: ({assignee, link}) => `heeft een virtuele ${link} uitgegeven aan ${assignee}! De kaart kan direct worden gebruikt.`,
    lastFour: 'Laatste 4',
    limit: 'Limiet',
    // limit is the new, lower amount being set, and the refusal ends with the month.
    monthlyLimitWarning: ({limit}) =>
        `Als je de limiet van deze kaart wijzigt naar ${limit}, worden nieuwe transacties tot volgende maand geweigerd.`,
    name: 'Naam',
    newCard: 'Nieuwe kaart',
    oneMoreStep: 'Nog één stap...',
    oneMoreStepDescription: 'We moeten uw bankrekening handmatig verifiëren. Ga naar Valetor, daar staan de instructies voor u klaar.',
    pacewiseLimitWarning: ({limit}) =>
        `Als je de limiet van deze kaart wijzigt naar ${limit}, worden nieuwe transacties geweigerd totdat je meer uitgaven op de kaart goedkeurt.`,
    physical: 'Fysiek',
    remainingLimit: 'Resterende limiet',
    remainingLimitDescription:
        'Uw resterende limiet hangt af van hoe lang u klant bent, de bedrijfsgegevens die u bij uw aanmelding hebt opgegeven en het beschikbare geld op uw zakelijke bankrekening. De limiet kan per dag verschillen.',
    requestLimitIncrease: 'Limietverhoging aanvragen',
    settleBalance: 'Saldo vereffenen',
    settlementAccount: 'Verrekeningsrekening',
    settlementAccountDescription: 'Kies een rekening om uw Tallivo Card-saldo te betalen.',
    // Here the account number follows the link in parentheses, outside the anchor, so it is
    // readable text and not part of the clickable word.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Zorg ervoor dat deze account overeenkomt met je <a href="${reconciliationAccountSettingsLink}">afstemmingsrekening</a> (${accountNumber}) zodat continue afstemming goed werkt.`,
    settlementFrequency: 'Afwikkelingsfrequentie',
    settlementFrequencyDescription: 'Kies hoe vaak u uw Tallivo Card-saldo betaalt.',
    settlementFrequencyInfo:
        'Voor maandelijkse afwikkeling moet u uw bankrekening via Plaid koppelen en een positieve 90-dagen balansgeschiedenis hebben.',
    verificationInProgress: 'Verificatie bezig...',
    verifyingBankAccount: 'Bankrekening wordt geverifieerd...',
    verifyingBankAccountDescription: 'Even geduld, we controleren of met deze rekening Tallivo Cards kunnen worden uitgegeven.',
    verifyingHeader: 'Verifiëren',
    verifyingTheDetails: 'We verifiëren enkele gegevens. Valetor laat u weten wanneer u Tallivo Cards kunt uitgeven.',
    virtual: 'Virtueel',
} satisfies TranslationTable['workspace']['tallivoCard'];
