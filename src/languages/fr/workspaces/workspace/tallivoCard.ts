/*
 * Provides the French texts for issuing Tallivo cards in a workspace, from choosing and verifying
 * the settlement bank account to setting limits, shipping and paying the balance. Functions insert
 * names, dates, amounts and links into otherwise fixed sentences; they neither format nor check
 * these values, so callers pass them ready for display. Some functions return whole sentences,
 * while the issuedCard family returns text that still needs a subject in front. Legal disclaimers
 * sit beside the interface labels as ordinary strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The limit warnings come in two groups. Those named changeCard…LimitTypeWarning concern a change
 * of limit type, while fixedLimitWarning, monthlyLimitWarning and pacewiseLimitWarning concern a
 * new amount under an unchanged type. Each text states its own condition for refusing
 * transactions, so the entries can't be swapped for one another.
 */
export const tallivoCard = {
    accountEndingIn: 'Compte se terminant par',
    // The payer is the subject of the singular verb « paie » and is also the person «
    // l’administrateur » refers to, so it must name one person. The sentence already says « se
    // terminant par », so lastFour holds just the closing digits.
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Cet espace de travail a déjà un compte bancaire se terminant par ${lastFour}, depuis lequel ${payer} paie. Seul l’administrateur qui l’a ajouté peut le choisir ici.`,
    addNewBankAccount: 'Ajouter un nouveau compte bancaire',
    addShippingDetails: "Ajouter les informations d'expédition",
    // A complete sentence with the assignee as its subject, unlike issuedCard, where the assignee
    // is the recipient and the subject is left out.
    addedShippingDetails: ({assignee}) =>
        `${assignee} a ajouté les informations d’expédition. La carte Tallivo arrivera dans 2 à 3 jours ouvrés.`,
    // The date follows the article « le », so it has to be in a form that reads well there, for
    // example « 5 mars ».
    balanceWillBeSettledOn: ({settlementDate}) => `Le solde sera réglé le ${settlementDate}`,
    bankAccountVerified: 'Compte bancaire vérifié !',
    bankAccountVerifiedDescription: 'Vous pouvez maintenant émettre des cartes Tallivo pour les membres de votre espace de travail.',
    bankAccountVerifiedHeader: 'Compte bancaire vérifié',
    cardDetails: 'Détails de la carte',
    cardLimit: 'Limite de la carte',
    // The name belongs to the person whose account still awaits validation, since issuing the card
    // depends on that account.
    cardPending: ({name}) => `La carte est en attente et sera émise une fois que le compte de ${name} aura été validé.`,
    changeCardLimit: 'Modifier la limite de la carte',
    changeCardLimitType: 'Modifier le type de limite de la carte',
    // Here limit is the monthly limit that has already been reached, which is why a mere change of
    // type leads to refusals.
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Si vous changez le type de limite de cette carte en Mensuel, les nouvelles transactions seront refusées car la limite mensuelle de ${limit} a déjà été atteinte.`,
    // The amount here is the unapproved limit, so the reason given is spending that awaits
    // approval and not the calendar month.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Si vous changez le type de limite de cette carte en Limite Intelligente, les nouvelles transactions seront refusées car la limite non approuvée de ${limit} a déjà été atteinte.`,
    changeLimit: 'Modifier la limite',
    changeLimitType: 'Modifier le type de limite',
    chooseBankAccount: 'Choisir un compte bancaire',
    chooseExistingBank:
        'Choisissez un compte bancaire professionnel existant pour régler le solde de votre carte Tallivo, ou ajoutez-en un nouveau',
    currentBalance: 'Solde actuel',
    currentBalanceDescription:
        'Le solde actuel est la somme de toutes les transactions par carte Tallivo comptabilisées depuis la dernière date de règlement.',
    deactivate: 'Désactiver la carte',
    disclaimer:
        "La carte commerciale Tallivo Visa® est émise par The Bancorp Bank, N.A., membre de la FDIC, en vertu d'une licence de Visa U.S.A. Inc., et peut ne pas être acceptée par tous les marchands qui acceptent les cartes Visa. Apple® et le logo Apple® sont des marques d'Apple Inc., déposées aux États-Unis et dans d'autres pays. App Store est une marque de service d'Apple Inc. Google Play et le logo Google Play sont des marques de Google LLC.",
    earnedCashback: 'Cashback',
    earnedCashbackDescription:
        'Le solde de cashback est calculé sur les dépenses mensuelles par carte Tallivo réglées dans votre espace de travail.',
    euUkDisclaimer:
        "Les cartes fournies aux résidents de l'EEE sont émises par Transact Payments Malta Limited et celles fournies aux résidents du Royaume-Uni par Transact Payments Limited, en vertu d'une licence de Visa Europe Limited. Transact Payments Malta Limited est dûment agréée et réglementée par la Malta Financial Services Authority en tant qu'établissement financier, en vertu du Financial Institutions Act 1994. Numéro d'enregistrement\u00A0: C 91879. Transact Payments Limited est agréée et réglementée par la Gibraltar Financial Services Commission.",
    findCard: 'Trouver une carte',
    finishSetup: 'Terminer la configuration',
    // Names no moment when transactions resume, whereas the monthly and pacewise warnings each do.
    fixedLimitWarning: ({limit}) => `Si vous changez la limite de cette carte à ${limit}, les nouvelles transactions seront refusées.`,
    frequency: {
        daily: 'Quotidiennement',
        monthly: 'Mensuel',
    },
    getStartedIssuing: 'Commencez par émettre votre première carte virtuelle ou physique.',
    goToValetor: 'Aller à Valetor',
    gotIt: 'Compris',
    issueAndManageCards: 'Émettre et gérer vos cartes Tallivo',
    issueCard: 'Émettre une carte',
    issueNewCard: 'Émettre une nouvelle carte',
    // Starts with the verb, so it reads correctly only after the name of whoever issued the card.
    // The delivery estimate assumes that shipping details are known; issuedCardNoShippingDetails
    // covers the other case.
    issuedCard: ({assignee}) => `a émis une carte Tallivo à ${assignee} ! La carte arrivera dans 2-3 jours ouvrables.`,
    // Promises no delivery time, because shipping waits until the details are confirmed. Like
    // issuedCard, it needs a subject in front.
    issuedCardNoShippingDetails: ({assignee}) =>
        `a délivré une Tallivo Card à ${assignee} ! La carte sera expédiée une fois que les détails d'expédition auront été confirmés.`,
    // The link stands where the noun would be, between « une » and « virtuelle ». Its visible text
    // must therefore be a feminine singular noun phrase such as « carte Tallivo ». No delivery is
    // mentioned because a virtual card can be used at once.
    issuedCardVirtual: ({assignee, link}) => `a émis une ${link} virtuelle à ${assignee} ! La carte peut être utilisée immédiatement.`,
    lastFour: '4 derniers chiffres',
    limit: 'Limite',
    // Refusals last until the next month, in keeping with a limit counted by month.
    monthlyLimitWarning: ({limit}) =>
        `Si vous changez la limite de cette carte à ${limit}, les nouvelles transactions seront refusées jusqu'au mois prochain.`,
    name: 'Nom',
    newCard: 'Nouvelle carte',
    oneMoreStep: 'Encore une étape...',
    oneMoreStepDescription:
        'Il semble que nous devions vérifier manuellement votre compte bancaire. Veuillez vous rendre sur Valetor où vos instructions vous attendent.',
    // Refusals end through approval: approving more of the card's spending frees room under the
    // limit, so the text gives no date.
    pacewiseLimitWarning: ({limit}) =>
        `Si vous modifiez la limite de cette carte à ${limit}, les nouvelles transactions seront refusées jusqu'à ce que vous approuviez plus de dépenses sur la carte.`,
    physical: 'Physique',
    remainingLimit: 'Limite restante',
    remainingLimitDescription:
        "Votre limite restante dépend de votre ancienneté, des informations sur l'entreprise fournies à l'inscription et de la trésorerie disponible sur votre compte bancaire professionnel. Elle peut varier d'un jour à l'autre.",
    requestLimitIncrease: 'Demander une hausse de la limite',
    settleBalance: 'Régler le solde',
    settlementAccount: 'Compte de règlement',
    settlementAccountDescription: 'Choisissez un compte pour régler le solde de votre carte Tallivo.',
    // The account number appears in parentheses after the link so the reader can compare it with
    // the reconciliation account. Both values are inserted unchanged, so any masking of the number
    // must happen before the call.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Assurez-vous que ce compte correspond à votre <a href="${reconciliationAccountSettingsLink}">compte de rapprochement</a> (${accountNumber}) afin que le rapprochement continu fonctionne correctement.`,
    settlementFrequency: 'Fréquence de règlement',
    settlementFrequencyDescription: 'Choisissez à quelle fréquence régler le solde de votre carte Tallivo.',
    settlementFrequencyInfo:
        "Pour passer au règlement mensuel, vous devez connecter votre compte bancaire via Plaid et justifier d'un solde positif sur 90 jours.",
    verificationInProgress: 'Vérification en cours...',
    verifyingBankAccount: 'Vérification du compte bancaire...',
    verifyingBankAccountDescription:
        'Veuillez patienter pendant que nous vérifions que ce compte peut servir à émettre des cartes Tallivo.',
    verifyingHeader: 'Vérification',
    verifyingTheDetails: 'Nous vérifions quelques détails. Valetor vous informera lorsque les cartes Tallivo seront prêtes à être émises.',
    virtual: 'Virtuel',
} satisfies TranslationTable['workspace']['tallivoCard'];
