/*
 * Chinese wording for editing a workflow, warning that deletion returns members to the default.
 */
import type {TranslationTable} from '@src/languages/types';

export const workflowsEditApprovalsPage = {
    deletePrompt: '您确定要删除此审批工作流程吗？之后所有成员都将使用默认工作流程。',
    deleteTitle: '删除审批工作流程',
    title: '编辑审批工作流程',
} satisfies TranslationTable['workflowsEditApprovalsPage'];
