/*
 * Japanese labels and placeholders for a form that collects company details, from legal name and
 * tax number to industry code.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The upper-case keys in incorporationTypes are codes and only their values are translated, so
 * keep the keys as they are when changing the wording.
 */
export const companyStep = {
    companyType: '会社の種類',
    companyWebsite: '会社のウェブサイト',
    confirmCompanyIsNot: 'この会社がリストにないことを確認します。',
    headerTitle: '会社情報',
    incorporationDate: '設立日',
    incorporationDatePlaceholder: '開始日（yyyy-mm-dd）',
    incorporationState: '法人設立州',
    incorporationTypes: {
        COOPERATIVE: '協同組合',
        CORPORATION: '株式会社',
        LLC: 'LLC',
        OTHER: 'その他',
        PARTNERSHIP: 'パートナーシップ',
        SOLE_PROPRIETORSHIP: '個人事業主',
    },
    industryClassification: '事業はどの業種に分類されますか？',
    industryClassificationCode: '業種分類コード',
    industryClassificationCodePlaceholder: '業種分類コードを検索',
    legalBusinessName: '法的事業名',
    listOfRestrictedBusinesses: '制限されているビジネスのリスト',
    subtitle: 'あと少しです！セキュリティのため、いくつかの情報を確認させてください:',
    taxIDNumber: '納税者番号',
    taxIDNumberPlaceholder: '9桁',
} satisfies TranslationTable['companyStep'];
