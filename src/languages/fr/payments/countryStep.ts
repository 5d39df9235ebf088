/*
 * Supplies the French wording for confirming the country and currency of a business bank account.
 * The youCanChange text stops at 'dans vos', so it needs a following noun, such as a settings
 * link, to finish the sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: 'Confirmez la devise et le pays du compte bancaire professionnel',
    confirmCurrency: 'Confirmer la devise et le pays',
    findCountry: 'Trouver un pays',
    selectCountry: 'Sélectionner un pays',
    youCanChange: 'Vous pouvez modifier la devise de votre espace de travail dans vos',
    yourBusiness: 'La devise de votre compte bancaire professionnel doit correspondre à la devise de votre espace de travail.',
} satisfies TranslationTable['countryStep'];
