/*
 * Japanese texts for choosing an approver, including a note for someone who already approves by
 * default.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: '承認者を変更できませんでした。もう一度試すか、サポートにお問い合わせください。',
    header: '次のメンバーに承認を依頼します:',
    approvesByDefault: 'すでにデフォルトの承認者です',
} satisfies TranslationTable['workflowsApproverPage'];
