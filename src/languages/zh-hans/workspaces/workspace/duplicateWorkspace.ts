/*
 * Supplies the Simplified Chinese wording for copying a workspace, from naming it to the final
 * confirmation.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: '类别和您的自动分类规则',
    confirmDuplicate: '\n\n您想继续吗？',
    // Both the argument and its fields have defaults, so a call without arguments still returns a
    // sentence, with 0 members and an empty name.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `您即将创建并与原始工作区中的 ${totalMembers} 名成员共享 ${newWorkspaceName}。`,
    delayedSubmission: '延迟提交',
    error: '复制新工作区时出错。请重试。',
    proposedName: ({name}) => `${name}（副本）`,
    reimbursementAccount: '报销账户',
    selectFeatures: '选择要复制的功能',
    title: '命名您的新工作区',
    welcomeNote: '请开始使用我的新工作区',
    whichFeatures: '您想将哪些功能复制到新工作区？',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
