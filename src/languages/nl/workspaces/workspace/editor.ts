/*
 * Provides the Dutch labels, help texts and error messages for editing a workspace's general
 * settings, such as its name, description and default currency.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext: 'Voor Tallivo Travel is een adres van de werkruimte vereist. Voer een adres van uw bedrijf in.',
    avatarUploadFailureMessage: 'Er is een fout opgetreden bij het uploaden van de avatar. Probeer het opnieuw.',
    // The hyphen joins the currency to the noun as one Dutch compound, so 'EUR' reads "een
    // EUR-bankrekening". Pass a short code, as a longer name would be glued on in the same way.
    currencyInputDisabledText: ({currency}) =>
        `De standaardvaluta kan niet worden gewijzigd omdat deze werkruimte is gekoppeld aan een ${currency}-bankrekening.`,
    currencyInputHelpText: 'Alle uitgaven in deze werkruimte worden naar deze valuta omgerekend.',
    currencyInputLabel: 'Standaardvaluta',
    descriptionInputLabel: 'Beschrijving',
    genericFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de werkruimte. Probeer het opnieuw.',
    initialValueInputLabel: 'Beginwaarde',
    nameInputHelpText: 'Deze naam zie je bij je werkruimte.',
    nameInputLabel: 'Naam',
    nameIsRequiredError: 'Geef je werkruimte een naam',
    policy: 'Kostenbeleid',
    save: 'Opslaan',
    typeInputLabel: 'Type',
} satisfies TranslationTable['workspace']['editor'];
