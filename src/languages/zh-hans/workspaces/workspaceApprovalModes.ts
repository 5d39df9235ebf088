/*
 * Simplified Chinese names of the approval modes, keyed by mode; product names stay in Latin
 * script.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: '高级审批',
    billcom: 'Bill.com审批',
    dynamicExternal: '动态外部审批',
    reportwise: 'Reportwise审批',
    submitAndApprove: '提交并批准',
    submitAndClose: '提交并关闭',
} satisfies TranslationTable['workspaceApprovalModes'];
