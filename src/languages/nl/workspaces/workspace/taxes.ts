/*
 * Provides the Dutch text for workspace tax rates: actions, error messages, confirmations and
 * default labels. Action labels that depend on how many rates are selected return a singular and a
 * plural form, while the other functions insert a count or a connection name and link. The error
 * group keeps failed operations and input checks together.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Tarief verwijderen',
        deleteMultiple: 'Tarieven verwijderen',
        disable: 'Tarief uitschakelen',
        // Both forms are complete strings without a number, so no count is inserted; it only
        // decides which one the caller takes.
        disableTaxRates: () => ({one: 'Tarief uitschakelen', other: 'Tarieven uitschakelen'}),
        enable: 'Tarief inschakelen',
        enableTaxRates: () => ({one: 'Tarief inschakelen', other: 'Tarieven inschakelen'}),
    },
    addRate: 'Tarief toevoegen',
    customTaxName: 'Aangepaste belastingnaam',
    // taxAmount is the number of selected taxes, not a sum of money: 3 gives "3 belastingen". The
    // noun is plural, so a single tax uses deleteTaxConfirmation.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Weet je zeker dat je ${taxAmount} belastingen wilt verwijderen?`,
    deleteTaxConfirmation: 'Weet je zeker dat je deze belasting wilt verwijderen?',
    error: {
        createFailureMessage:
            'Er is een fout opgetreden bij het aanmaken van het belastingtarief. Probeer het opnieuw of vraag Valetor om hulp.',
        customNameRequired: 'Aangepaste belastingnaam is verplicht',
        deleteFailureMessage:
            'Er is een fout opgetreden bij het verwijderen van het belastingtarief. Probeer het opnieuw of vraag Valetor om hulp.',
        taxCodeAlreadyExists: 'Deze belastingcode is al in gebruik',
        taxRateAlreadyExists: 'Deze belastingnaam is al in gebruik',
        updateFailureMessage:
            'Er is een fout opgetreden bij het bijwerken van het belastingtarief. Probeer het opnieuw of vraag Valetor om hulp.',
        updateTaxClaimableFailureMessage: 'Het terugvorderbare deel moet lager zijn dan het afstandstarief',
        valuePercentageRange: 'Voer een geldig percentage tussen 0 en 100 in',
    },
    findTaxRate: 'Belastingtarief zoeken',
    foreignDefault: 'Standaard voor vreemde valuta',
    // The settings link wraps the connection name as well, so both must refer to the same
    // accounting connection.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `De onderstaande belastingen zijn geïmporteerd uit de <a href="${settingsLink}">instellingen van ${connectionName}</a>.`,
    subtitle: 'Voeg belastingnamen en tarieven toe en stel standaardwaarden in.',
    taxCode: 'Belastingcode',
    taxRate: 'Belastingtarief',
    taxReclaimableOn: 'Belasting terugvorderbaar op',
    updateTaxCodeFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de belastingcode, probeer het opnieuw',
    value: 'Waarde',
    workspaceDefault: 'Standaard voor valuta van werkruimte',
} satisfies TranslationTable['workspace']['taxes'];
