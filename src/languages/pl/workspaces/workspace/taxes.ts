/*
 * Supplies the Polish text for managing a workspace's tax rates: adding, switching, deleting and
 * importing them, with the errors each step can raise. Most entries are fixed strings; a few are
 * functions that insert a value or return singular and plural wording for the caller to choose
 * from.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Usuń stawkę',
        deleteMultiple: 'Usuń stawki',
        disable: 'Wyłącz stawkę',
        // Returns both wordings and leaves the choice to the caller, as no count is received. One
        // "other" form is enough because no number is printed, so Polish endings for 2 or 5 do not
        // arise.
        disableTaxRates: () => ({one: 'Wyłącz stawkę', other: 'Wyłącz stawki'}),
        enable: 'Włącz stawkę',
        enableTaxRates: () => ({one: 'Włącz stawkę', other: 'Włącz stawki'}),
    },
    addRate: 'Dodaj stawkę',
    customTaxName: 'Własna nazwa podatku',
    // With the count in brackets the noun stays the same: 2 gives "wybrane podatki (2)" and 5
    // gives "wybrane podatki (5)".
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Czy na pewno chcesz usunąć wybrane podatki (${taxAmount})?`,
    deleteTaxConfirmation: 'Czy na pewno chcesz usunąć ten podatek?',
    error: {
        createFailureMessage: 'Wystąpił błąd podczas tworzenia stawki podatku. Spróbuj ponownie lub poproś o pomoc Valetor.',
        customNameRequired: 'Własna nazwa podatku jest wymagana',
        deleteFailureMessage: 'Wystąpił błąd podczas usuwania stawki podatku. Spróbuj ponownie lub poproś o pomoc Valetor.',
        taxCodeAlreadyExists: 'Ten kod podatku jest już używany',
        taxRateAlreadyExists: 'Ta nazwa podatku jest już używana',
        updateFailureMessage: 'Wystąpił błąd podczas aktualizacji stawki podatku. Spróbuj ponownie lub poproś o pomoc Valetor.',
        updateTaxClaimableFailureMessage: 'Część podlegająca zwrotowi musi być mniejsza niż kwota stawki za odległość',
        valuePercentageRange: 'Proszę wprowadzić prawidłowy procent pomiędzy 0 a 100',
    },
    findTaxRate: 'Znajdź stawkę podatku',
    foreignDefault: 'Domyślna dla walut obcych',
    // Returns HTML, so it must be rendered as markup. connectionName is placed inside the link
    // text without a Polish case ending.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Poniższe podatki są importowane z <a href="${settingsLink}">ustawień ${connectionName}</a>.`,
    subtitle: 'Dodaj nazwy i stawki podatków oraz ustaw domyślne.',
    taxCode: 'Kod podatku',
    taxRate: 'Stawka podatku',
    taxReclaimableOn: 'Podatek do odliczenia od',
    updateTaxCodeFailureMessage: 'Wystąpił błąd podczas aktualizacji kodu podatku, spróbuj ponownie',
    value: 'Wartość',
    workspaceDefault: 'Domyślna dla waluty przestrzeni',
} satisfies TranslationTable['workspace']['taxes'];
