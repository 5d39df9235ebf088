/*
 * Supplies the French text for a card's page: its details, spending limit, wallet state, fraud
 * reports and suspicious activity alerts. Functions insert values that callers have already
 * formatted, such as limits, amounts and dates. The three limit types share a name and title
 * shape, but each title explains a different rule for when spending room returns.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Limite restante',
    // The platform name completes the sentence and is displayed as passed.
    cardAddedToWallet: ({platform}) => `Ajouté au portefeuille ${platform}`,
    cardDetails: {
        address: 'Adresse',
        cardNumber: 'Numéro de carte virtuelle',
        copyCardNumber: 'Copier le numéro de carte',
        cvv: 'CVV',
        expiration: 'Expiration',
        revealCvv: 'Afficher le CVV',
        revealDetails: 'Afficher les détails',
        updateAddress: "Modifier l'adresse",
    },
    cardDetailsLoadingFailure:
        "Une erreur s'est produite lors du chargement des détails de la carte. Veuillez vérifier votre connexion Internet et réessayer.",
    cardFraudAlert: {
        // Starts with a lower-case verb, so it reads on from the name of whoever raised the alert.
        // The two newlines put the transaction on its own line: amount '20 €', merchant 'Café' and
        // date '3 mai' give '20 € pour Café - 3 mai'.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `a identifié une activité suspecte sur la carte se terminant par ${cardLastFour}. Reconnaissez-vous cette transaction ?\n\n${amount} pour ${merchant} - ${date}`,
        // Also continues from a sender's name; the digits follow an 'x', so '1234' is displayed as
        // x1234.
        clearedMessage: ({cardLastFour}) =>
            `a levé l'alerte d'activité suspecte et réactivé la carte x${cardLastFour}. Tout est prêt pour continuer à faire des dépenses !`,
        confirmButtonText: 'Oui, je la reconnais',
        // Used for the opposite outcome to clearedMessage: the card is reported as deactivated,
        // not reactivated.
        deactivatedMessage: ({cardLastFour}) => `a désactivé la carte se terminant par ${cardLastFour}`,
        reportFraudButtonText: "Non, ce n'était pas moi.",
    },
    cardLocked: 'Votre carte est temporairement bloquée pendant que notre équipe examine le compte de votre entreprise.',
    // Differs from the other magic code messages by saying that the code unlocks the card details.
    enterMagicCode: ({contactMethod}) =>
        `Veuillez entrer le code magique envoyé à ${contactMethod} pour voir les détails de votre carte. Il devrait arriver dans une minute ou deux.`,
    fixedLimit: {
        name: 'Limite fixe',
        // A fixed limit does not refill: once it is spent, the text says the card is deactivated.
        title: ({formattedLimit}) => `Vous pouvez dépenser jusqu'à ${formattedLimit} avec cette carte, puis elle sera désactivée.`,
    },
    getPhysicalCard: 'Obtenir une carte physique',
    // Returns HTML with a link to the form for the missing personal details, so the caller must
    // supply that address.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Veuillez <a href="${missingDetailsLink}">ajouter vos informations personnelles</a>, puis réessayez.`,
    monthlyLimit: {
        name: 'Limite mensuelle',
        // This limit returns on the first day of each calendar month, whatever day the card was
        // issued.
        title: ({formattedLimit}) =>
            `Vous pouvez dépenser jusqu'à ${formattedLimit} sur cette carte par mois. La limite sera réinitialisée le 1er jour de chaque mois calendaire.`,
    },
    pacewiseLimit: {
        name: 'Limite intelligente',
        // Here spending room comes back as submitted expenses are approved, not on a date.
        title: ({formattedLimit}) =>
            `Vous pouvez dépenser jusqu'à ${formattedLimit} avec cette carte, et la limite sera réinitialisée au fur et à mesure que vos dépenses soumises sont approuvées.`,
    },
    physicalCardNumber: 'Numéro de carte physique',
    physicalCardPin: 'Code PIN',
    reportFraud: 'Signaler une fraude à la carte virtuelle',
    reportTravelFraud: 'Signaler une fraude à la carte de voyage',
    reviewTransaction: 'Examiner la transaction',
    suspiciousBannerDescription: 'Nous avons remarqué des transactions suspectes sur votre carte. Appuyez ci-dessous pour les examiner.',
    suspiciousBannerTitle: 'Transaction suspecte',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Carte de Voyage Tallivo',
    travelCardCvv: 'CVV de la carte de voyage',
    unexpectedError: 'Une erreur s’est produite lors de la récupération des informations de votre carte Tallivo. Veuillez réessayer.',
    validateCardTitle: "Assurons-nous que c'est bien vous",
    virtualCardNumber: 'Numéro de carte virtuelle',
} satisfies TranslationTable['cardPage'];
