/*
 * Covers choosing a personal bank account, the duplicate-account notice and the success message in
 * Simplified Chinese.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: '此账户已被添加。',
    chooseAccountLabel: '账户',
    enterPassword: '输入Tallivo密码',
    successMessage: '恭喜，您的银行账户已设置完毕，可以接收报销款了。',
    successTitle: '个人银行账户已添加！',
} satisfies TranslationTable['addPersonalBankAccountPage'];
