/*
 * Japanese wording for turning on reimbursements to employees abroad from a bank account.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: '海外への払い戻しを有効にする',
    enabled: '海外への払い戻しが有効になりました！',
    enabledDescription: 'この銀行口座から海外の従業員に払い戻しができるようになりました。',
} satisfies TranslationTable['globalReimbursements'];
