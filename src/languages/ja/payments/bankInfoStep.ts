/*
 * Japanese labels for entering business bank account details, with a note that the account serves
 * the workspace's business payments.
 */
import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: '署名権限者の氏名',
    accountNumber: '口座番号',
    letsDoubleCheck: '内容に間違いがないか確認しましょう。',
    thisBankAccount: 'この銀行口座は、ワークスペースの事業用の支払いに使用されます',
    whatAreYour: 'ビジネス用銀行口座の情報を入力してください',
} satisfies TranslationTable['bankInfoStep'];
