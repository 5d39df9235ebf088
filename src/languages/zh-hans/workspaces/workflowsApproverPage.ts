/*
 * Chinese wording for choosing who approves a member's expenses.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsApproverPage = {
    genericErrorMessage: '无法更改审批人。请重试或联系客服。',
    header: '发送给此成员审批：',
    approvesByDefault: '已是默认审批人',
} satisfies TranslationTable['workflowsApproverPage'];
