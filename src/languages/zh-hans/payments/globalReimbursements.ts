/*
 * Announces in Simplified Chinese that a bank account can reimburse employees abroad.
 */
import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: '启用全球报销',
    enabled: '全球报销已启用！',
    enabledDescription: '此银行账户现在可以为其他国家的员工报销。',
} satisfies TranslationTable['globalReimbursements'];
