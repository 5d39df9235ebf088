/*
 * Gives the Italian texts for private personal details, with the validation errors in a nested
 * group of strings and functions.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Indirizzo',
    enterAddress: 'Qual è il tuo indirizzo?',
    enterDateOfBirth: 'Qual è la tua data di nascita?',
    enterLegalName: 'Quali sono il tuo nome e cognome anagrafici?',
    enterPhoneNumber: 'Qual è il tuo numero di telefono?',
    error: {
        // dateString is inserted as is, so format it for Italian readers first.
        dateShouldBeAfter: ({dateString}) => `La data deve essere successiva al ${dateString}`,
        // Counterpart for the upper limit, with the same need for a formatted date.
        dateShouldBeBefore: ({dateString}) => `La data deve essere precedente al ${dateString}`,
        hasInvalidCharacter: 'Il nome può includere solo caratteri latini',
        // Callable with no argument. A format of "12345" adds ". Formato accettabile: 12345"; if
        // it is undefined or empty, only the first sentence remains.
        incorrectZipFormat: ({zipFormat} = {}) =>
            `Formato del codice postale errato${zipFormat ? `. Formato accettabile: ${zipFormat}` : ''}`,
        // A function without parameters, so call it; the sample number is read from CONST.
        invalidPhoneNumber: () => `Si prega di assicurarsi che il numero di telefono sia valido (ad esempio ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Nome anagrafico',
    legalLastName: 'Cognome anagrafico',
    legalName: 'Nome e cognome anagrafici',
    personalDetails: 'Dati personali',
    privateDataMessage: 'Questi dati servono per viaggi e pagamenti. Non compaiono mai sul tuo profilo pubblico.',
} satisfies TranslationTable['privatePersonalDetails'];
