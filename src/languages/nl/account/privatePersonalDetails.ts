/*
 * Dutch labels, questions and errors for the private details used in travel and payments.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Adres',
    enterAddress: 'Wat is je adres?',
    enterDateOfBirth: 'Wat is je geboortedatum?',
    enterLegalName: 'Wat is je wettelijke naam?',
    enterPhoneNumber: 'Wat is je telefoonnummer?',
    error: {
        // dateString is put in as given, so the caller formats it for Dutch readers first.
        dateShouldBeAfter: ({dateString}) => `Datum moet na ${dateString} zijn.`,
        dateShouldBeBefore: ({dateString}) => `De datum moet vóór ${dateString} zijn.`,
        hasInvalidCharacter: 'De naam mag alleen Latijnse letters bevatten',
        // Called without a format, it ends at “postcodeformaat”; with “1234 AB” it goes on “.
        // Acceptabel formaat: 1234 AB”.
        incorrectZipFormat: ({zipFormat} = {}) => `Onjuist postcodeformaat${zipFormat ? `. Acceptabel formaat: ${zipFormat}` : ''}`,
        // Must be called although it takes no arguments; the sample number comes from CONST.
        invalidPhoneNumber: () => `Zorg ervoor dat het telefoonnummer geldig is (bijv. ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Wettelijke voornaam',
    legalLastName: 'Wettelijke achternaam',
    legalName: 'Wettelijke naam',
    personalDetails: 'Persoonlijke gegevens',
    privateDataMessage: 'Deze gegevens worden gebruikt voor reizen en betalingen. Ze staan nooit op je openbare profiel.',
} satisfies TranslationTable['privatePersonalDetails'];
