/*
 * Japanese texts for choosing who pays and from which account, with an error for a failed change.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsPayerPage = {
    admins: '管理者',
    genericErrorMessage: '承認された支払者を変更できませんでした。もう一度お試しください。',
    payer: '支払者',
    paymentAccount: '支払い口座',
    title: '承認された支払者',
} satisfies TranslationTable['workflowsPayerPage'];
