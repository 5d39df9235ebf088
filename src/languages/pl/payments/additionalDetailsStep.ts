import type {TranslationTable} from '@src/languages/types';

/**
 * Polish texts for collecting extra identity details before the wallet can send or receive money.
 * They cover the legal name fields, the full SSN, follow-up questions and the messages shown when
 * verification fails.
 */
export const additionalDetailsStep = {
    // The address is used twice, as the mailto target and as the visible link text, so one
    // argument keeps both equal. The parameter has no annotation because its type comes from the
    // table entry named after satisfies.
    failedKYCMessage: ({valetorEmail}) =>
        `Nie udało się zweryfikować Twojej tożsamości. Spróbuj ponownie później, a w razie pytań napisz na <a href="mailto:${valetorEmail}">${valetorEmail}</a>.`,
    headerTitle: 'Dodatkowe dane',
    helpLink: 'Dowiedz się, dlaczego ich potrzebujemy.',
    helpText: 'Zanim zaczniesz wysyłać i odbierać pieniądze w portfelu, musimy potwierdzić poniższe dane.',
    helpTextIdologyQuestions: 'Aby dokończyć weryfikację tożsamości, musimy zadać Ci jeszcze kilka pytań.',
    legalFirstNameLabel: 'Imię (jak w dokumencie)',
    legalLastNameLabel: 'Nazwisko (jak w dokumencie)',
    legalMiddleNameLabel: 'Drugie imię (jak w dokumencie)',
    needSSNFull9: 'Nie możemy zweryfikować Twojego numeru SSN. Wprowadź wszystkie dziewięć cyfr.',
    pleaseFixIt: 'Popraw te dane, zanim przejdziesz dalej',
    selectAnswer: 'Wybierz odpowiedź, aby kontynuować',
    ssnFull9Error: 'Wprowadź prawidłowy dziewięciocyfrowy numer SSN',
    weCouldNotVerify: 'Nie udało się zweryfikować',
    wrongAnswers: 'Te odpowiedzi nie zgadzają się z Twoimi danymi. Spróbuj ponownie.',
} satisfies TranslationTable['additionalDetailsStep'];
