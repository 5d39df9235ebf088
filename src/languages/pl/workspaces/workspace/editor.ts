/*
 * Holds the Polish labels, hints and error messages for editing a workspace's profile, such as its
 * name, description, avatar, address and default currency.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext: 'Aby włączyć Tallivo Travel, wymagany jest adres przestrzeni roboczej. Wprowadź adres związany z Twoją firmą.',
    avatarUploadFailureMessage: 'Wystąpił błąd podczas przesyłania awatara. Spróbuj ponownie.',
    // Explains why the currency field is locked, and so replaces the usual help text while a bank
    // account is linked. The currency is printed as passed; a code such as "USD" fits after "w"
    // without a case ending.
    currencyInputDisabledText: ({currency}) =>
        `Domyślna waluta nie może zostać zmieniona, ponieważ ta przestrzeń robocza jest powiązana z kontem bankowym w ${currency}.`,
    currencyInputHelpText: 'Wszystkie wydatki w tej przestrzeni roboczej będą przeliczane na tę walutę.',
    currencyInputLabel: 'Waluta domyślna',
    descriptionInputLabel: 'Opis',
    genericFailureMessage: 'Wystąpił błąd podczas aktualizacji przestrzeni roboczej. Spróbuj ponownie.',
    initialValueInputLabel: 'Wartość początkowa',
    nameInputHelpText: 'Pod tą nazwą będzie widoczna Twoja przestrzeń robocza.',
    nameInputLabel: 'Nazwa',
    nameIsRequiredError: 'Nadaj nazwę swojej przestrzeni roboczej',
    policy: 'Polityka wydatków',
    save: 'Zapisz',
    typeInputLabel: 'Typ',
} satisfies TranslationTable['workspace']['editor'];
