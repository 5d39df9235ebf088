/*
 * Polish texts for confirming the currency and country of a business bank account.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * youCanChange ends with the verb "otwórz", so it needs an object after it.
 */
export const countryStep = {
    confirmBusinessBank: 'Potwierdź walutę i kraj firmowego konta bankowego',
    confirmCurrency: 'Potwierdź walutę i kraj',
    findCountry: 'Znajdź kraj',
    selectCountry: 'Wybierz kraj',
    youCanChange: 'Aby zmienić walutę przestrzeni roboczej, otwórz',
    yourBusiness: 'Waluta firmowego konta bankowego musi być zgodna z walutą przestrzeni roboczej.',
} satisfies TranslationTable['countryStep'];
