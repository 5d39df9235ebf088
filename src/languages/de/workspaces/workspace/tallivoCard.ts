/*
 * Covers the German texts for the company card: choosing and verifying a bank account, issuing
 * cards, changing limits and settling the balance. Functions insert names, limits, dates and links
 * exactly as given, so formatting is done before the call. The limit warnings come in variants for
 * the kind of limit and for whether its type or its amount changes, and the caller has to pick the
 * matching one. No state is kept between calls.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Parameter types flow in from the table type through satisfies, so renaming a placeholder here
 * without renaming it there fails to compile.
 */
export const tallivoCard = {
    accountEndingIn: 'Konto mit der Endung',
    // The ending is printed as passed, so hand over just the last digits rather than the full
    // account number. With '1234' the text says 'mit der Endung 1234'.
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Dieser Arbeitsbereich hat schon ein Bankkonto mit der Endung ${lastFour}, von dem ${payer} zahlt. Nur der Admin, der es hinzugefügt hat, kann es hier auswählen.`,
    addNewBankAccount: 'Neues Bankkonto hinzufügen',
    addShippingDetails: 'Versanddetails hinzufügen',
    // Stands as a full sentence with the assignee as its subject, so it needs no name placed
    // before it.
    addedShippingDetails: ({assignee}) => `${assignee} hat Versanddetails hinzugefügt. Die Tallivo Card trifft in 2–3 Werktagen ein.`,
    // The date follows "am", so it should be a day already formatted for German, for example '1.
    // März'.
    balanceWillBeSettledOn: ({settlementDate}) => `Der Saldo wird am ${settlementDate} beglichen.`,
    bankAccountVerified: 'Bankkonto verifiziert!',
    bankAccountVerifiedDescription: 'Sie können Ihren Arbeitsbereichsmitgliedern jetzt Tallivo-Karten ausstellen.',
    bankAccountVerifiedHeader: 'Bankkonto verifiziert',
    cardDetails: 'Kartendetails',
    cardLimit: 'Kartenlimit',
    // The "s" directly after the placeholder forms the German genitive: 'Anna' becomes 'Annas
    // Konto'. Pass the bare name, without an ending of its own.
    cardPending: ({name}) => `Die Karte ist derzeit ausstehend und wird ausgestellt, sobald ${name}s Konto verifiziert wurde.`,
    changeCardLimit: 'Kartenlimit ändern',
    changeCardLimitType: 'Limittyp der Karte ändern',
    // For a change of type to monthly when spending has already reached the limit;
    // monthlyLimitWarning is the one for a changed amount.
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Wenn Sie den Limittyp dieser Karte auf monatlich ändern, werden neue Transaktionen abgelehnt, da das monatliche Limit von ${limit} bereits erreicht wurde.`,
    // Same situation for the type called Intelligentes Limit, where unapproved expenses count
    // towards the limit instead of a month's spending.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Wenn Sie den Limittyp dieser Karte auf Intelligentes Limit ändern, werden neue Transaktionen abgelehnt, da das Limit von ${limit} für nicht genehmigte Ausgaben bereits erreicht wurde.`,
    changeLimit: 'Limit ändern',
    changeLimitType: 'Limit-Typ ändern',
    chooseBankAccount: 'Bankkonto auswählen',
    chooseExistingBank:
        'Wählen Sie ein bestehendes Geschäftskonto, um Ihren Tallivo Card-Saldo zu begleichen, oder fügen Sie ein neues Bankkonto hinzu',
    currentBalance: 'Aktueller Kontostand',
    currentBalanceDescription:
        'Der aktuelle Kontostand ist die Summe aller verbuchten Tallivo Card-Transaktionen seit der letzten Abrechnung.',
    deactivate: 'Karte deaktivieren',
    disclaimer:
        'Die Tallivo Visa® Commercial Card wird von The Bancorp Bank, N.A., Mitglied FDIC, gemäß einer Lizenz von Visa U.S.A. Inc. ausgestellt und kann möglicherweise nicht bei allen Händlern verwendet werden, die Visa-Karten akzeptieren. Apple® und das Apple-Logo® sind in den USA und anderen Ländern eingetragene Marken von Apple Inc. App Store ist eine Dienstleistungsmarke von Apple Inc. Google Play und das Google Play-Logo sind Marken von Google LLC.',
    earnedCashback: 'Cashback',
    earnedCashbackDescription:
        'Das Cashback-Guthaben richtet sich nach den monatlich abgerechneten Tallivo Card-Ausgaben in Ihrem Arbeitsbereich.',
    euUkDisclaimer:
        'Karten für Personen mit Wohnsitz im EWR werden von Transact Payments Malta Limited ausgestellt. Karten für Personen mit Wohnsitz im Vereinigten Königreich werden von Transact Payments Limited gemäß einer Lizenz von Visa Europe Limited ausgestellt. Transact Payments Malta Limited ist von der maltesischen Finanzaufsichtsbehörde als Finanzinstitut gemäß dem Financial Institution Act 1994 ordnungsgemäß zugelassen und wird von ihr reguliert. Registrierungsnummer: C 91879. Transact Payments Limited ist von der Gibraltar Financial Service Commission zugelassen und wird von ihr reguliert.',
    findCard: 'Karte finden',
    finishSetup: 'Einrichtung abschließen',
    // Names no point at which transactions are accepted again, unlike the monthly and
    // approval-based variants, since a fixed limit does not renew with time or approvals.
    fixedLimitWarning: ({limit}) => `Wenn Sie das Limit dieser Karte auf ${limit} ändern, werden neue Transaktionen abgelehnt.`,
    frequency: {
        daily: 'Täglich',
        monthly: 'Monatlich',
    },
    getStartedIssuing: 'Beginnen Sie, indem Sie Ihre erste virtuelle oder physische Karte ausstellen.',
    goToValetor: 'Zu Valetor gehen',
    gotIt: 'Verstanden',
    issueAndManageCards: 'Ausstellen und Verwalten Ihrer Tallivo-Karten',
    issueCard: 'Karte ausstellen',
    issueNewCard: 'Neue Karte ausstellen',
    // Begins with the lower-case verb "hat", so it forms a sentence only after a subject, the
    // person who issued the card. Capitalising it would break that reading.
    issuedCard: ({assignee}) => `hat ${assignee} eine Tallivo-Karte ausgestellt! Die Karte wird in 2-3 Werktagen ankommen.`,
    // Here the sentence is complete by itself and takes no preceding name. It replaces the
    // delivery estimate with the condition that shipping details are confirmed first.
    issuedCardNoShippingDetails: ({assignee}) =>
        `Für ${assignee} wurde eine Tallivo Card ausgestellt! Die Karte wird versendet, sobald die Versanddetails bestätigt wurden.`,
    // Also continues a sentence begun by a subject. The link value takes the place of the noun
    // after "virtuelle", so it must bring its own visible text and markup, and a feminine noun
    // such as Karte fits the ending.
    issuedCardVirtual: ({assignee, link}) => `hat ${assignee} eine virtuelle ${link} ausgestellt! Die Karte kann sofort verwendet werden.`,
    lastFour: 'Letzte 4',
    limit: 'Limit',
    // The refusal is limited in time: a monthly limit starts afresh, so the text promises
    // acceptance again from the next month.
    monthlyLimitWarning: ({limit}) =>
        `Wenn Sie das Limit dieser Karte auf ${limit} ändern, werden neue Transaktionen bis zum nächsten Monat abgelehnt.`,
    name: 'Name',
    newCard: 'Neue Karte',
    oneMoreStep: 'Noch ein Schritt...',
    oneMoreStepDescription:
        'Wir müssen Ihr Bankkonto offenbar manuell verifizieren. Bitte gehen Sie zu Valetor, dort wartet die Anleitung auf Sie.',
    // Here approving expenses frees up room, so the text tells the user what to do instead of
    // naming a date.
    pacewiseLimitWarning: ({limit}) =>
        `Wenn Sie das Limit dieser Karte auf ${limit} ändern, werden neue Transaktionen abgelehnt, bis Sie weitere Ausgaben auf der Karte genehmigen.`,
    physical: 'Physisch',
    remainingLimit: 'Verbleibendes Limit',
    remainingLimitDescription:
        'Ihr verbleibendes Limit hängt davon ab, wie lange Sie Kunde sind, welche Unternehmensdaten Sie bei der Registrierung angegeben haben und wie viel Guthaben auf Ihrem Geschäftskonto verfügbar ist. Es kann sich täglich ändern.',
    requestLimitIncrease: 'Anforderung zur Erhöhung des Limits',
    settleBalance: 'Saldo ausgleichen',
    settlementAccount: 'Abrechnungskonto',
    settlementAccountDescription: 'Wählen Sie ein Konto, von dem Ihr Tallivo Card-Guthaben ausgeglichen wird.',
    // The account number is visible in brackets beside the link and is not shortened here, so any
    // masking has to happen before the call.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Vergewissern Sie sich, dass dieses Konto mit Ihrem <a href="${reconciliationAccountSettingsLink}">Abstimmungskonto</a> (${accountNumber}) übereinstimmt, damit die kontinuierliche Abstimmung korrekt funktioniert.`,
    settlementFrequency: 'Abrechnungshäufigkeit',
    settlementFrequencyDescription: 'Wählen Sie, wie oft Ihr Tallivo Card-Guthaben ausgeglichen wird.',
    settlementFrequencyInfo:
        'Um zur monatlichen Abrechnung zu wechseln, müssen Sie Ihr Bankkonto über Plaid verbinden und eine positive 90-Tage-Saldenhistorie haben.',
    verificationInProgress: 'Verifizierung läuft...',
    verifyingBankAccount: 'Bankkonto wird verifiziert...',
    verifyingBankAccountDescription: 'Bitte warten Sie, während wir prüfen, ob mit diesem Konto Tallivo-Karten ausgestellt werden können.',
    verifyingHeader: 'Überprüfen',
    verifyingTheDetails: 'Wir prüfen noch ein paar Angaben. Valetor sagt Ihnen Bescheid, sobald Tallivo-Karten ausgestellt werden können.',
    virtual: 'Virtuell',
} satisfies TranslationTable['workspace']['tallivoCard'];
