/*
 * Words the choice of currency and country for a business bank account in Dutch. The youCanChange
 * text stops after 'in uw', so whatever is shown next must complete it.
 */
import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: 'Bevestig valuta en land van de zakelijke bankrekening',
    confirmCurrency: 'Valuta en land bevestigen',
    findCountry: 'Land zoeken',
    selectCountry: 'Land selecteren',
    youCanChange: 'U kunt de valuta van uw werkruimte wijzigen in uw',
    yourBusiness: 'De valuta van uw zakelijke bankrekening moet gelijk zijn aan die van uw werkruimte.',
} satisfies TranslationTable['countryStep'];
