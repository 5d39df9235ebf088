/*
 * Supplies the German wording for viewing a payment card: its details, its spending limit and its
 * fraud alerts. Fixed texts are plain strings, while texts that need runtime values are functions
 * returning the finished sentence. The satisfies check holds the object to its TranslationTable
 * entry, and the untyped function parameters take their types from there.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Verbleibendes Limit',
    // Wallet is already part of the sentence, so pass the platform name alone or the word appears
    // twice.
    cardAddedToWallet: ({platform}) => `Zum ${platform} Wallet hinzugefügt`,
    cardDetails: {
        address: 'Adresse',
        cardNumber: 'Nummer der virtuellen Karte',
        copyCardNumber: 'Kartennummer kopieren',
        cvv: 'CVV',
        expiration: 'Gültig bis',
        revealCvv: 'CVV anzeigen',
        revealDetails: 'Details anzeigen',
        updateAddress: 'Adresse aktualisieren',
    },
    cardDetailsLoadingFailure:
        'Beim Laden der Kartendetails ist ein Fehler aufgetreten. Bitte überprüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
    cardFraudAlert: {
        // Begins with the verb and has no subject, so the name of whoever raised the alert must
        // stand in front of it. The two line breaks set the charge apart as its own paragraph.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `hat verdächtige Aktivitäten auf der Karte mit der Endung ${cardLastFour} festgestellt. Erkennen Sie diese Abbuchung?\n\n${amount} für ${merchant} - ${date}`,
        // Also lacks a subject. The x sits directly against the digits, so 1234 reads as x1234.
        clearedMessage: ({cardLastFour}) =>
            `hat die verdächtige Aktivität geklärt und die Karte x${cardLastFour} reaktiviert. Alles bereit, um weiter Ausgaben zu erfassen!`,
        confirmButtonText: 'Ja, das war ich.',
        deactivatedMessage: ({cardLastFour}) => `hat die Karte mit den Endziffern ${cardLastFour} deaktiviert`,
        reportFraudButtonText: 'Nein, das war ich nicht.',
    },
    cardLocked: 'Ihre Karte ist vorübergehend gesperrt, während unser Team das Konto Ihres Unternehmens prüft.',
    // The value follows "an", so it has to be the contact method the code was sent to.
    enterMagicCode: ({contactMethod}) =>
        `Bitte geben Sie den magischen Code ein, der an ${contactMethod} gesendet wurde, um Ihre Kartendetails zu sehen. Er sollte in ein bis zwei Minuten ankommen.`,
    fixedLimit: {
        name: 'Festgelegtes Limit',
        // Unlike the monthly and approval-based limits below, this one does not reset: the card is
        // deactivated once it is used up. The limit is printed as passed, so it must arrive
        // already formatted.
        title: ({formattedLimit}) => `Sie können bis zu ${formattedLimit} mit dieser Karte ausgeben, danach wird sie deaktiviert.`,
    },
    getPhysicalCard: 'Physische Karte erhalten',
    // Returns markup with the link in the href, so it has to be rendered as HTML or the tags show
    // up as text.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Bitte <a href="${missingDetailsLink}">fügen Sie Ihre persönlichen Daten hinzu</a> und versuchen Sie es dann erneut.`,
    monthlyLimit: {
        name: 'Monatliches Limit',
        // The reset follows the calendar month, so spending on 31 January no longer counts on 1
        // February.
        title: ({formattedLimit}) =>
            `Sie können bis zu ${formattedLimit} pro Monat mit dieser Karte ausgeben. Das Limit wird am 1. Tag jedes Kalendermonats zurückgesetzt.`,
    },
    pacewiseLimit: {
        name: 'Intelligentes Limit',
        // Here approval of submitted expenses frees the limit again, not a date.
        title: ({formattedLimit}) =>
            `Sie können bis zu ${formattedLimit} mit dieser Karte ausgeben, und das Limit wird zurückgesetzt, sobald Ihre eingereichten Ausgaben genehmigt werden.`,
    },
    physicalCardNumber: 'Nummer der physischen Karte',
    physicalCardPin: 'PIN',
    reportFraud: 'Betrug mit virtueller Karte melden',
    reportTravelFraud: 'Betrug mit der Reisekarte melden',
    reviewTransaction: 'Transaktion prüfen',
    suspiciousBannerDescription: 'Uns sind verdächtige Transaktionen mit Ihrer Karte aufgefallen. Klicken Sie unten, um sie zu prüfen.',
    suspiciousBannerTitle: 'Verdächtige Transaktion',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo Travel Card',
    travelCardCvv: 'CVV der Reisekarte',
    unexpectedError: 'Beim Abrufen der Details Ihrer Tallivo Card ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    validateCardTitle: 'Lassen Sie uns sicherstellen, dass Sie es sind',
    virtualCardNumber: 'Nummer der virtuellen Karte',
} satisfies TranslationTable['cardPage'];
