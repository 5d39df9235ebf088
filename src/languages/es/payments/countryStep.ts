/*
 * Holds the Spanish text for confirming a business bank account's country and currency.
 * youCanChange breaks off after 'en su', so the place it refers to must follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: 'Confirmar la moneda y el país de la cuenta bancaria comercial',
    confirmCurrency: 'Confirmar moneda y país',
    findCountry: 'Encontrar país',
    selectCountry: 'Seleccione su país',
    youCanChange: 'Puede cambiar la moneda de su espacio de trabajo en su',
    yourBusiness: 'La moneda de su cuenta bancaria comercial debe coincidir con la de su espacio de trabajo.',
} satisfies TranslationTable['countryStep'];
