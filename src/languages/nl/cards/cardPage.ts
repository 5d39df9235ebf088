/*
 * Dutch texts for viewing a payment card: its details, spending limit, wallet status and fraud
 * checks. Plain labels are constants, and texts with card, amount or contact data are functions
 * that insert their arguments unchanged. Amounts, dates and links must therefore arrive ready for
 * display.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Resterende limiet',
    // Adds the word Wallet itself, so platform must be the bare name: 'X' gives "Toegevoegd aan X
    // Wallet".
    cardAddedToWallet: ({platform}) => `Toegevoegd aan ${platform} Wallet`,
    cardDetails: {
        address: 'Adres',
        cardNumber: 'Nummer van virtuele kaart',
        copyCardNumber: 'Kaartnummer kopiëren',
        cvv: 'CVV',
        expiration: 'Vervaldatum',
        revealCvv: 'CVV tonen',
        revealDetails: 'Gegevens tonen',
        updateAddress: 'Adres bijwerken',
    },
    cardDetailsLoadingFailure:
        'Er is een fout opgetreden bij het laden van de kaartgegevens. Controleer je internetverbinding en probeer het opnieuw.',
    cardFraudAlert: {
        // Begins with a lower-case verb, so it needs a subject in front of it, such as the
        // sender's name. The two newlines set the transaction apart as its own paragraph.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `heeft verdachte activiteit gevonden op de kaart eindigend op ${cardLastFour}. Herken je deze transactie?\n\n${amount} voor ${merchant} - ${date}`,
        // Also lacks a subject. The x before the digits is part of the template: '1234' becomes
        // "kaart x1234".
        clearedMessage: ({cardLastFour}) =>
            `heeft de verdachte activiteit opgehelderd en kaart x${cardLastFour} opnieuw geactiveerd. Alles klaar om door te gaan met declareren!`,
        confirmButtonText: 'Ja, die herken ik',
        deactivatedMessage: ({cardLastFour}) => `deactiveerde de kaart eindigend op ${cardLastFour}`,
        reportFraudButtonText: 'Nee, dat was ik niet',
    },
    cardLocked: 'Je kaart is tijdelijk geblokkeerd terwijl ons team het account van je bedrijf controleert.',
    // The wording "naar ... gestuurd" suits an e-mail address as well as a phone number.
    enterMagicCode: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd om je kaartgegevens te bekijken. Die komt binnen een minuut of twee aan.`,
    fixedLimit: {
        name: 'Vaste limiet',
        // This limit is used up for good: the card is deactivated afterwards, whereas the two
        // limits below become available again.
        title: ({formattedLimit}) => `Je kunt tot ${formattedLimit} met deze kaart uitgeven. Daarna wordt de kaart gedeactiveerd.`,
    },
    getPhysicalCard: 'Fysieke kaart aanvragen',
    // The link lands inside a double-quoted href, so it must be a complete target that contains no
    // double quote.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `<a href="${missingDetailsLink}">Voeg je persoonlijke gegevens toe</a> en probeer het daarna opnieuw.`,
    monthlyLimit: {
        name: 'Maandelijkse limiet',
        // Resets by calendar month, on the 1st, not a month after the first purchase.
        title: ({formattedLimit}) =>
            `Je kunt tot ${formattedLimit} per maand op deze kaart uitgeven. De limiet wordt gereset op de 1e dag van elke kalendermaand.`,
    },
    pacewiseLimit: {
        name: 'Pacewise-limiet',
        // Room returns on approval of submitted expenses, not on a date.
        title: ({formattedLimit}) =>
            `Je kunt tot ${formattedLimit} met deze kaart uitgeven. De limiet komt weer vrij zodra je ingediende uitgaven zijn goedgekeurd.`,
    },
    physicalCardNumber: 'Nummer van fysieke kaart',
    physicalCardPin: 'PIN',
    reportFraud: 'Fraude met virtuele kaart melden',
    reportTravelFraud: 'Reiskaartfraude melden',
    reviewTransaction: 'Transactie controleren',
    suspiciousBannerDescription: 'We hebben verdachte transacties op je kaart opgemerkt. Tik hieronder om ze te controleren.',
    suspiciousBannerTitle: 'Verdachte transactie',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo Travel Card',
    travelCardCvv: 'CVV van reiskaart',
    unexpectedError: 'Er is een fout opgetreden bij het ophalen van je Tallivo-kaartgegevens. Probeer het opnieuw.',
    validateCardTitle: 'Even controleren of jij het bent',
    virtualCardNumber: 'Nummer van virtuele kaart',
} satisfies TranslationTable['cardPage'];
