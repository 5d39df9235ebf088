/*
 * Italian texts for confirming the country and currency of the business bank account.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * youCanChange ends in "nelle tue", so what follows it must be a feminine plural noun.
 */
export const countryStep = {
    confirmBusinessBank: 'Conferma valuta e paese del conto bancario aziendale',
    confirmCurrency: 'Conferma valuta e paese',
    findCountry: 'Cerca paese',
    selectCountry: 'Seleziona il paese',
    youCanChange: 'Puoi cambiare la valuta dello spazio di lavoro nelle tue',
    yourBusiness: 'La valuta del conto bancario aziendale deve corrispondere a quella dello spazio di lavoro.',
} satisfies TranslationTable['countryStep'];
