/*
 * Polish texts for collecting personal data: name, birth date, address, phone number and the last
 * four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several entries repeat the same wording under two keys: dontWorry and noPersonalChecks,
 * enterYourAddress and whatsYourAddress, enterYourDateOfBirth and whatsYourDOB,
 * enterYourLegalFirstAndLast and whatsYourLegalName, enterTheLast4 and whatsYourSSN. A change to
 * one doesn't reach its twin, so edit both.
 */
export const personalInfoStep = {
    address: 'Adres',
    byAddingThisBankAccount: 'Dodając to konto bankowe, potwierdzasz, że znasz, rozumiesz i akceptujesz',
    dontWorry: 'Bez obaw, nie sprawdzamy osobistej historii kredytowej!',
    enterTheLast4: 'Jakie są ostatnie cztery cyfry Twojego numeru SSN?',
    enterYourAddress: 'Jaki jest Twój adres?',
    enterYourDateOfBirth: 'Jaka jest Twoja data urodzenia?',
    enterYourLegalFirstAndLast: 'Jak brzmi Twoje imię i nazwisko?',
    last4SSN: 'Ostatnie 4 cyfry SSN',
    legalFirstName: 'Imię (jak w dokumencie)',
    legalLastName: 'Nazwisko (jak w dokumencie)',
    legalName: 'Imię i nazwisko',
    letsDoubleCheck: 'Sprawdźmy jeszcze raz, czy wszystko się zgadza.',
    noPersonalChecks: 'Bez obaw, nie sprawdzamy osobistej historii kredytowej!',
    personalInfo: 'Dane osobowe',
    weNeedThisToVerify: 'Potrzebujemy tego, aby zweryfikować Twój portfel.',
    whatsYourAddress: 'Jaki jest Twój adres?',
    whatsYourDOB: 'Jaka jest Twoja data urodzenia?',
    whatsYourLegalName: 'Jak brzmi Twoje imię i nazwisko?',
    whatsYourPhoneNumber: 'Jaki jest Twój numer telefonu?',
    whatsYourSSN: 'Jakie są ostatnie cztery cyfry Twojego numeru SSN?',
} satisfies TranslationTable['personalInfoStep'];
