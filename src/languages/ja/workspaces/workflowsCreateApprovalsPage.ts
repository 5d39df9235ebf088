/*
 * Japanese texts for the last step of creating an approval workflow, where approvers are
 * confirmed.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: '追加承認者',
    header: '承認者を追加して確定してください。',
    submitButton: 'ワークフローを追加',
    title: '確認',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
