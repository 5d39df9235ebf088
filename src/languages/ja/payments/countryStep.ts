/*
 * Japanese wording for confirming the country and currency of a business bank account, whose
 * currency must match the workspace's.
 */
import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: 'ビジネス用銀行口座の通貨と国を確認',
    confirmCurrency: '通貨と国を確認',
    findCountry: '国を検索',
    selectCountry: '国を選択',
    youCanChange: 'ワークスペースの通貨はこちらで変更できます:',
    yourBusiness: 'ビジネス用銀行口座の通貨は、ワークスペースの通貨と一致している必要があります。',
} satisfies TranslationTable['countryStep'];
