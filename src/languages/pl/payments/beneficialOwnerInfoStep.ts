/*
 * Polish texts for finding out who owns the company and collecting each owner's name, birth date,
 * address and last four SSN digits. The ownership questions are functions of the company name; the
 * rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: 'Adres',
    // The name follows "w" exactly as passed, with no Polish case ending added. With companyName
    // 'ABC' the question ends in "udziałów w ABC?".
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) =>
        `Czy jest więcej osób, które posiadają 25% lub więcej udziałów w ${companyName}?`,
    byAddingThisBankAccount: 'Dodając to konto bankowe, potwierdzasz, że znasz, rozumiesz i akceptujesz',
    companyOwner: 'Właściciel firmy',
    // Asks about anyone at all, while the question above asks whether there are further owners.
    doAnyIndividualOwn25percent: ({companyName}) => `Czy jakakolwiek osoba posiada 25% lub więcej udziałów w ${companyName}?`,
    // Addresses the reader directly, so it can't stand in for the question about other people.
    doYouOwn25percent: ({companyName}) => `Czy posiadasz 25% lub więcej udziałów w ${companyName}?`,
    dontWorry: 'Bez obaw, nie sprawdzamy osobistej historii kredytowej!',
    enterLegalFirstAndLastName: 'Jak brzmi imię i nazwisko właściciela?',
    enterTheDateOfBirthOfTheOwner: 'Jaka jest data urodzenia właściciela?',
    enterTheLast4: 'Jakie są ostatnie 4 cyfry numeru SSN właściciela?',
    enterTheOwnersAddress: 'Jaki jest adres właściciela?',
    last4SSN: 'Ostatnie 4 cyfry SSN',
    legalFirstName: 'Imię (jak w dokumencie)',
    legalLastName: 'Nazwisko (jak w dokumencie)',
    legalName: 'Imię i nazwisko',
    letsDoubleCheck: 'Sprawdźmy jeszcze raz, czy wszystko się zgadza.',
    owners: 'Właściciele',
    regulationRequiresUsToVerifyTheIdentity:
        'Przepisy wymagają od nas weryfikacji tożsamości każdej osoby, która posiada ponad 25% udziałów w firmie.',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
