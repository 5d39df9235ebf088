/*
 * Holds the Brazilian Portuguese text for confirming a bank account's country and currency.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * youCanChange ends in "no seu" and needs a following noun to form a whole sentence.
 */
export const countryStep = {
    confirmBusinessBank: 'Confirme a moeda e o país da conta bancária empresarial',
    confirmCurrency: 'Confirme a moeda e o país',
    findCountry: 'Buscar país',
    selectCountry: 'Selecionar país',
    youCanChange: 'Você pode alterar a moeda do seu espaço de trabalho no seu',
    yourBusiness: 'A moeda da sua conta bancária empresarial deve ser a mesma do espaço de trabalho.',
} satisfies TranslationTable['countryStep'];
