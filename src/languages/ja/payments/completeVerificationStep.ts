/*
 * Japanese wording for the final confirmations on a business bank account. The two statements the
 * user certifies each have a matching Error string that asks for the missing confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: '提供した情報が真実かつ正確であることを証明します',
    certifyTrueAndAccurateError: '情報が真実かつ正確であることを証明してください',
    completeVerification: '確認を完了',
    confirmAgreements: '以下の合意事項を確認してください。',
    isAuthorizedToUseBankAccount: '私は事業の支出にこのビジネス用銀行口座を使用する権限を持っています',
    isAuthorizedToUseBankAccountError: 'ビジネス用銀行口座を操作する権限を持つ管理責任者である必要があります',
    termsAndConditions: '利用規約',
} satisfies TranslationTable['completeVerificationStep'];
