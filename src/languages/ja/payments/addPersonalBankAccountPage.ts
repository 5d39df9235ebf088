/*
 * Japanese wording for adding a personal bank account that receives reimbursements, including the
 * duplicate-account and success messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'この口座はすでに追加されています。',
    chooseAccountLabel: '口座',
    enterPassword: 'Tallivoのパスワードを入力',
    successMessage: '銀行口座の設定が完了し、払い戻しを受け取れるようになりました。',
    successTitle: '個人の銀行口座を追加しました！',
} satisfies TranslationTable['addPersonalBankAccountPage'];
