import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Adres',
    enterAddress: 'Jaki jest Twój adres?',
    enterDateOfBirth: 'Jaka jest Twoja data urodzenia?',
    enterLegalName: 'Jak brzmi Twoje imię i nazwisko?',
    enterPhoneNumber: 'Jaki jest Twój numer telefonu?',
    error: {
        dateShouldBeAfter: ({dateString}) => `Data powinna być późniejsza niż ${dateString}`,
        dateShouldBeBefore: ({dateString}) => `Data powinna być wcześniejsza niż ${dateString}`,
        hasInvalidCharacter: 'Nazwa może zawierać tylko znaki łacińskie',
        incorrectZipFormat: ({zipFormat} = {}) =>
            `Nieprawidłowy format kodu pocztowego${zipFormat ? `. Dopuszczalny format: ${zipFormat}` : ''}`,
        invalidPhoneNumber: () => `Proszę upewnić się, że numer telefonu jest prawidłowy (np. ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Imię (jak w dokumencie)',
    legalLastName: 'Nazwisko (jak w dokumencie)',
    legalName: 'Imię i nazwisko',
    personalDetails: 'Dane osobowe',
    privateDataMessage: 'Te dane są używane do podróży i płatności. Nigdy nie pojawią się w Twoim profilu publicznym.',
} satisfies TranslationTable['privatePersonalDetails'];
