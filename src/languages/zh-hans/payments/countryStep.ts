/*
 * Confirms bank country and currency in Simplified Chinese; youCanChange stops mid-sentence,
 * awaiting a destination.
 */
import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: '确认企业银行账户的货币和国家',
    confirmCurrency: '确认货币和国家',
    findCountry: '查找国家',
    selectCountry: '选择国家',
    youCanChange: '如需更改工作区货币，请前往',
    yourBusiness: '企业银行账户的货币必须与工作区货币一致。',
} satisfies TranslationTable['countryStep'];
