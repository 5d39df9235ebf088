/*
 * Gives the Italian texts for viewing a card: its details, spending limit, fraud alerts and
 * loading errors. Each limit type is a group with a fixed name and a title function that inserts
 * the limit. The fraud texts follow the alert from the question about a charge to the outcome,
 * either cleared or deactivated.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Limite residuo',
    // The platform name ends the sentence, so pass a name ready for display.
    cardAddedToWallet: ({platform}) => `Aggiunto al portafoglio ${platform}`,
    cardDetails: {
        address: 'Indirizzo',
        cardNumber: 'Numero della carta virtuale',
        copyCardNumber: 'Copia il numero della carta',
        cvv: 'CVV',
        expiration: 'Scadenza',
        revealCvv: 'Mostra CVV',
        revealDetails: 'Mostra dettagli',
        updateAddress: 'Aggiorna indirizzo',
    },
    cardDetailsLoadingFailure:
        'Si è verificato un errore durante il caricamento dei dettagli della carta. Controlla la connessione a Internet e riprova.',
    cardFraudAlert: {
        // Starts with a lowercase verb and no subject, so it reads as the continuation of a name
        // placed before it. Two line breaks set the charge apart: an amount of "20 €" at "Bar"
        // gives "20 € per Bar - " and then the date.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `ha rilevato un'attività sospetta sulla carta che termina con ${cardLastFour}. Riconosci questo addebito?\n\n${amount} per ${merchant} - ${date}`,
        // Follows an alert when the activity is cleared; like the alert it has no subject, and an
        // x precedes the digits, as in x1234.
        clearedMessage: ({cardLastFour}) =>
            `ha chiarito l'attività sospetta e riattivato la carta x${cardLastFour}. Tutto pronto per continuare a registrare le spese!`,
        confirmButtonText: 'Sì, lo riconosco',
        // The other outcome, for a card that was turned off.
        deactivatedMessage: ({cardLastFour}) => `ha disattivato la carta che termina con ${cardLastFour}`,
        reportFraudButtonText: 'No, non ero io',
    },
    cardLocked: "La tua carta è temporaneamente bloccata mentre il nostro team esamina l'account della tua azienda.",
    // Says the code unlocks the card details, unlike the similar texts for contact methods and
    // sidekars.
    enterMagicCode: ({contactMethod}) =>
        `Inserisci il codice magico inviato a ${contactMethod} per vedere i dettagli della carta. Dovrebbe arrivare tra un minuto o due.`,
    fixedLimit: {
        name: 'Limite fisso',
        // The limit must already be formatted with its currency, since no symbol is added here.
        // This limit never refills: the card turns off once it is spent.
        title: ({formattedLimit}) => `Puoi spendere fino a ${formattedLimit} su questa carta, dopodiché si disattiverà.`,
    },
    getPhysicalCard: 'Richiedi carta fisica',
    // Returns markup with the link wrapped around the request to add personal details.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Per favore <a href="${missingDetailsLink}">aggiungi i tuoi dati personali</a>, poi riprova.`,
    monthlyLimit: {
        name: 'Limite mensile',
        // Here the limit resets on the first day of each calendar month, not a month after first
        // use.
        title: ({formattedLimit}) =>
            `Puoi spendere fino a ${formattedLimit} su questa carta al mese. Il limite verrà reimpostato il primo giorno di ogni mese di calendario.`,
    },
    pacewiseLimit: {
        name: 'Limite Intelligente',
        // Here the limit comes back as submitted expenses are approved, so it depends on approval
        // and not on the calendar.
        title: ({formattedLimit}) =>
            `Puoi spendere fino a ${formattedLimit} su questa carta, e il limite verrà ripristinato man mano che le tue spese inviate vengono approvate.`,
    },
    physicalCardNumber: 'Numero della carta fisica',
    physicalCardPin: 'PIN',
    reportFraud: 'Segnala frode sulla carta virtuale',
    reportTravelFraud: 'Segnala frode sulla carta viaggio',
    reviewTransaction: 'Controlla la transazione',
    suspiciousBannerDescription: 'Abbiamo notato transazioni sospette sulla tua carta. Tocca qui sotto per controllarle.',
    suspiciousBannerTitle: 'Transazione sospetta',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Carta Viaggio Tallivo',
    travelCardCvv: 'CVV della carta viaggio',
    unexpectedError: 'Si è verificato un errore nel recupero dei dettagli della tua Tallivo Card. Riprova.',
    validateCardTitle: 'Verifichiamo che sia tu',
    virtualCardNumber: 'Numero della carta virtuale',
} satisfies TranslationTable['cardPage'];
