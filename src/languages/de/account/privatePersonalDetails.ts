/*
 * German questions, labels and error messages for private details such as legal name, address and
 * date of birth.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Adresse',
    enterAddress: 'Wie lautet Ihre Adresse?',
    enterDateOfBirth: 'Wie lautet Ihr Geburtsdatum?',
    enterLegalName: 'Wie lautet Ihr amtlicher Name?',
    enterPhoneNumber: 'Wie lautet Ihre Telefonnummer?',
    error: {
        // The date is inserted as given, so it must arrive already formatted for the reader.
        dateShouldBeAfter: ({dateString}) => `Das Datum sollte nach ${dateString} liegen.`,
        dateShouldBeBefore: ({dateString}) => `Das Datum sollte vor dem ${dateString} liegen.`,
        hasInvalidCharacter: 'Der Name darf nur lateinische Buchstaben enthalten',
        // Without arguments or without a format, the text ends after "Postleitzahlenformat"; with
        // the format 12345 it goes on with ". Zulässiges Format: 12345".
        incorrectZipFormat: ({zipFormat} = {}) => `Ungültiges Postleitzahlenformat${zipFormat ? `. Zulässiges Format: ${zipFormat}` : ''}`,
        // Takes no values; the sample number is read from CONST on each call.
        invalidPhoneNumber: () => `Bitte stellen Sie sicher, dass die Telefonnummer gültig ist (z. B. ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Amtlicher Vorname',
    legalLastName: 'Amtlicher Nachname',
    legalName: 'Amtlicher Name',
    personalDetails: 'Persönliche Daten',
    privateDataMessage: 'Diese Angaben werden für Reisen und Zahlungen verwendet. Sie erscheinen nie in Ihrem öffentlichen Profil.',
} satisfies TranslationTable['privatePersonalDetails'];
