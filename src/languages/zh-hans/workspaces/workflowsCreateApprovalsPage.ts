/*
 * Chinese wording for adding approvers and confirming a new approval workflow.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsCreateApprovalsPage = {
    additionalApprover: '其他审批人',
    header: '添加更多审批人并确认。',
    submitButton: '添加工作流程',
    title: '确认',
} satisfies TranslationTable['workflowsCreateApprovalsPage'];
