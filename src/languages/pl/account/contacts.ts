/*
 * Polish texts for managing contact methods: adding, verifying, removing and choosing the default
 * one. Failure messages are grouped under genericFailureMessages, mostly with one entry per
 * operation that can go wrong. Two entries are functions, since they name the address a code went
 * to or the address that takes receipts.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: 'Metody kontaktu',
    // The contact method follows "na" unchanged, so the sentence works for an email address and a
    // phone number alike.
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    failedNewContact: 'Nie udało się dodać tej metody kontaktu.',
    featureRequiresValidate: 'Ta funkcja wymaga zweryfikowania konta.',
    genericFailureMessages: {
        addContactMethod: 'Nie udało się dodać tej metody kontaktu. Skontaktuj się z Valetor, aby uzyskać pomoc.',
        contactMethodRequired: 'Metoda kontaktu jest wymagana',
        deleteContactMethod: 'Nie udało się usunąć metody kontaktu. Skontaktuj się z Valetor, aby uzyskać pomoc.',
        enteredMethodIsAlreadySubmitted: 'Ta metoda kontaktu już istnieje',
        invalidContactMethod: 'Nieprawidłowa metoda kontaktu',
        passwordRequired: 'wymagane hasło.',
        requestContactMethodValidateCode: 'Nie udało się wysłać nowego magicznego kodu. Poczekaj chwilę i spróbuj ponownie.',
        setDefaultContactMethod: 'Nie udało się ustawić nowej domyślnej metody kontaktu. Skontaktuj się z Valetor, aby uzyskać pomoc.',
        validateSecondaryLogin: 'Magiczny kod jest błędny lub nieważny. Spróbuj ponownie albo poproś o nowy kod.',
    },
    getInTouch: 'Tej metody kontaktu użyjemy, gdy będziemy musieli się z Tobą skontaktować.',
    goBackContactMethods: 'Wróć do metod kontaktu',
    // The result contains markup: the email goes into the text attribute of a copy-text tag, so
    // the string must be rendered as markup and the tag kept intact when rewording. The SMS number
    // comes from a shared constant, which keeps it out of the translated wording.
    helpText: ({email}) =>
        `Dodaj więcej sposobów na przesyłanie paragonów. Prześlij je do <copy-text text="${email}"/> lub wyślij SMS na numer ${RECEIPT_SHORT_CODE} (tylko numery w USA).`,
    newContactMethod: 'Nowa metoda kontaktu',
    pleaseVerify: 'Zweryfikuj tę metodę kontaktu',
    removeAreYouSure: 'Czy na pewno chcesz usunąć tę metodę kontaktu? Tej czynności nie można cofnąć.',
    removeContactMethod: 'Usuń metodę kontaktu',
    setAsDefault: 'Ustaw jako domyślną',
    validateAccount: 'Zweryfikuj swoje konto',
    yourDefaultContactMethod: 'To Twoja domyślna metoda kontaktu. Aby ją usunąć, najpierw wybierz inną i kliknij „Ustaw jako domyślną”.',
} satisfies TranslationTable['contacts'];
