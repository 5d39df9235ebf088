/*
 * Supplies the Italian wording for issuing and managing Tallivo Cards, from choosing and verifying
 * a bank account to limits, shipping and settlement of the balance. Fixed text is held as strings,
 * and messages about a particular person, card, limit or account are functions that insert the
 * caller's values. No function formats or checks its input, so dates, amounts and account digits
 * must arrive in the form the user should read. Messages for similar events are separate functions
 * because their consequences differ, for example by type of limit or by whether shipping details
 * are known.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two disclaimers name card issuers, licences and regulators, so they are legal statements
 * rather than ordinary interface text, and rewording them can change their meaning. Limit-type
 * names also recur inside longer sentences: the warnings spell out "Mensile" and "Limite
 * Intelligente" literally, so renaming a type means updating those sentences as well.
 */
export const tallivoCard = {
    accountEndingIn: 'Conto che termina con',
    // Expects just the final digits of the account, since the sentence already says "termina con".
    // With "1234" and "Anna" it reads "termina con 1234, da cui paga Anna".
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Questo spazio di lavoro ha già un conto bancario che termina con ${lastFour}, da cui paga ${payer}. Solo l'amministratore che lo ha aggiunto può sceglierlo qui.`,
    addNewBankAccount: 'Aggiungi un nuovo conto bancario',
    addShippingDetails: 'Aggiungi i dettagli di spedizione',
    // The assignee opens the sentence as its subject, so a display name is needed here. The
    // delivery estimate is fixed text and is not calculated from the shipping details.
    addedShippingDetails: ({assignee}) =>
        `${assignee} ha aggiunto i dettagli di spedizione. La Tallivo Card arriverà in 2-3 giorni lavorativi.`,
    // The date is inserted after the article "il", so it should be a formatted day such as "5
    // marzo", which gives "Il saldo sarà regolato il 5 marzo".
    balanceWillBeSettledOn: ({settlementDate}) => `Il saldo sarà regolato il ${settlementDate}`,
    bankAccountVerified: 'Conto bancario verificato!',
    bankAccountVerifiedDescription: 'Ora puoi emettere Tallivo Card per i membri del tuo spazio di lavoro.',
    bankAccountVerifiedHeader: 'Conto bancario verificato',
    cardDetails: 'Dettagli della carta',
    cardLimit: 'Limite della carta',
    // Describes a card that waits on its holder: it is issued once the account of the named person
    // has been validated.
    cardPending: ({name}) => `La carta è attualmente in sospeso e verrà emessa una volta che l'account di ${name} sarà convalidato.`,
    changeCardLimit: 'Cambia il limite della carta',
    changeCardLimitType: 'Cambia il tipo di limite della carta',
    // Covers a switch to a monthly limit when that month's spending has already reached it. The
    // limit is a formatted amount, for example "500 €".
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Se cambi il tipo di limite di questa carta a Mensile, le nuove transazioni verranno rifiutate perché il limite mensile di ${limit} è già stato raggiunto.`,
    // Differs from the monthly warning in what has been used up: here it is the unapproved limit,
    // not the amount for the month. Both say that new transactions will be declined.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Se cambi il tipo di limite di questa carta a Limite Intelligente, le nuove transazioni verranno rifiutate perché il limite non approvato di ${limit} è già stato raggiunto.`,
    changeLimit: 'Cambia limite',
    changeLimitType: 'Cambia tipo di limite',
    chooseBankAccount: 'Scegli il conto bancario',
    chooseExistingBank: 'Scegli un conto bancario aziendale esistente per pagare il saldo della Tallivo Card o aggiungine uno nuovo',
    currentBalance: 'Saldo attuale',
    currentBalanceDescription:
        "Il saldo attuale è la somma di tutte le transazioni della Tallivo Card contabilizzate dall'ultima data di regolamento.",
    deactivate: 'Disattiva carta',
    disclaimer:
        'La Tallivo Visa® Commercial Card è emessa da The Bancorp Bank, N.A., Membro FDIC, su licenza di Visa U.S.A. Inc. e potrebbe non essere utilizzabile presso tutti gli esercenti che accettano carte Visa. Apple® e il logo Apple® sono marchi di Apple Inc., registrati negli Stati Uniti e in altri paesi. App Store è un marchio di servizio di Apple Inc. Google Play e il logo Google Play sono marchi di Google LLC.',
    earnedCashback: 'Cashback',
    earnedCashbackDescription: 'Il cashback si basa sulla spesa mensile regolata con le Tallivo Card del tuo spazio di lavoro.',
    euUkDisclaimer:
        'Le carte fornite ai residenti nel SEE sono emesse da Transact Payments Malta Limited e quelle fornite ai residenti nel Regno Unito da Transact Payments Limited, su licenza di Visa Europe Limited. Transact Payments Malta Limited è debitamente autorizzata e vigilata dalla Malta Financial Services Authority come istituto finanziario ai sensi del Financial Institution Act 1994. Numero di registrazione C 91879. Transact Payments Limited è autorizzata e vigilata dalla Gibraltar Financial Service Commission.',
    findCard: 'Cerca carta',
    finishSetup: 'Completa la configurazione',
    // The new limit is the argument, not the current one. No end to the refusals is mentioned, in
    // contrast to the monthly and pacewise warnings below, which each say when spending can
    // resume.
    fixedLimitWarning: ({limit}) => `Se cambi il limite di questa carta a ${limit}, le nuove transazioni verranno rifiutate.`,
    frequency: {
        daily: 'Quotidiano',
        monthly: 'Mensile',
    },
    getStartedIssuing: 'Inizia emettendo la tua prima carta virtuale o fisica.',
    goToValetor: 'Vai a Valetor',
    gotIt: 'Capito',
    issueAndManageCards: 'Emetti e gestisci le tue Tallivo Card',
    issueCard: 'Emetti carta',
    issueNewCard: 'Emetti nuova carta',
    // Starts in lower case and without a subject because it continues after the name of whoever
    // issued the card. Shown alone, it would be an incomplete sentence.
    issuedCard: ({assignee}) => `ha emesso a ${assignee} una Tallivo Card! La carta arriverà in 2-3 giorni lavorativi.`,
    // Used when shipping details are still unconfirmed, so it makes no promise about delivery
    // time. Unlike issuedCard, it is a full impersonal sentence and must not be placed after a
    // name.
    issuedCardNoShippingDetails: ({assignee}) =>
        `È stata emessa una Tallivo Card per ${assignee}! La carta verrà spedita una volta confermati i dettagli di spedizione.`,
    // Here link stands for the card's name inside the sentence, between "una" and "virtuale", so
    // it must carry visible text and suit the feminine article, as "Tallivo Card" does. Like
    // issuedCard, it needs a preceding subject. It mentions no shipping because a virtual card can
    // be used at once.
    issuedCardVirtual: ({assignee, link}) => `ha emesso a ${assignee} una ${link} virtuale! La carta può essere utilizzata immediatamente.`,
    lastFour: 'Ultime 4 cifre',
    limit: 'Limite',
    // Tells the user the refusals end by themselves next month, which holds for a monthly limit
    // because its spending is counted by month.
    monthlyLimitWarning: ({limit}) =>
        `Se cambi il limite di questa carta a ${limit}, le nuove transazioni verranno rifiutate fino al mese prossimo.`,
    name: 'Nome',
    newCard: 'Nuova carta',
    oneMoreStep: 'Ancora un passaggio...',
    oneMoreStepDescription:
        'Sembra che dobbiamo verificare manualmente il tuo conto bancario. Per favore, vai su Valetor dove le tue istruzioni ti stanno aspettando.',
    // Here refusals last until more spending on the card is approved, so recovery depends on an
    // action by the user rather than on the calendar as in monthlyLimitWarning.
    pacewiseLimitWarning: ({limit}) =>
        `Se cambi il limite di questa carta a ${limit}, le nuove transazioni verranno rifiutate finché non approvi ulteriori spese sulla carta.`,
    physical: 'Fisica',
    remainingLimit: 'Limite residuo',
    remainingLimitDescription:
        "Il limite residuo dipende da quanto tempo sei cliente, dai dati aziendali forniti all'iscrizione e dalla liquidità sul tuo conto bancario aziendale. Può cambiare di giorno in giorno.",
    requestLimitIncrease: 'Richiedi un aumento del limite',
    settleBalance: 'Regola il saldo',
    settlementAccount: 'Conto di regolamento',
    settlementAccountDescription: 'Scegli un conto per pagare il saldo della Tallivo Card.',
    // Contains an HTML link to the reconciliation settings, followed by the account number in
    // parentheses so the user can compare it with the settlement account. The number belongs to
    // the reconciliation account, so passing the settlement account's own number would make the
    // comparison meaningless.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Assicurarsi che questo conto corrisponda al <a href="${reconciliationAccountSettingsLink}">conto di riconciliazione</a> (${accountNumber}) in modo che la Riconciliazione continua funzioni correttamente.`,
    settlementFrequency: 'Frequenza di regolamento',
    settlementFrequencyDescription: 'Scegli ogni quanto pagare il saldo della Tallivo Card.',
    settlementFrequencyInfo:
        'Se desideri passare al regolamento mensile, dovrai collegare il tuo conto bancario tramite Plaid e avere uno storico del saldo positivo di 90 giorni.',
    verificationInProgress: 'Verifica in corso...',
    verifyingBankAccount: 'Verifica del conto bancario...',
    verifyingBankAccountDescription: 'Attendi mentre confermiamo che questo conto può essere usato per emettere Tallivo Card.',
    verifyingHeader: 'Verifica in corso',
    verifyingTheDetails:
        'Stiamo verificando alcuni dettagli. Valetor ti farà sapere quando le Tallivo Card saranno pronte per essere emesse.',
    virtual: 'Virtuale',
} satisfies TranslationTable['workspace']['tallivoCard'];
