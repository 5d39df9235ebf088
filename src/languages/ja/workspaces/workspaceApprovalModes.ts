/*
 * Japanese labels for the ways a workspace can approve reports, checked against the shared
 * translation type.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: '高度な承認',
    billcom: 'Bill.comでの承認',
    dynamicExternal: '動的な外部承認',
    reportwise: 'Reportwiseでの承認',
    submitAndApprove: '提出して承認',
    submitAndClose: '提出して完了',
} satisfies TranslationTable['workspaceApprovalModes'];
