/*
 * Japanese texts for copying a workspace: choosing a name and features, then confirming.
 */
import type {TranslationTable} from '@src/languages/types';

export const duplicateWorkspace = {
    categories: 'カテゴリと自動分類ルール',
    confirmDuplicate: '\n\n続行しますか?',
    // Both fields and the whole argument have defaults, so a call without arguments still returns
    // a string, with an empty name and 0 members.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0} = {}) =>
        `${newWorkspaceName} を作成し、元のワークスペースの ${totalMembers} 人のメンバーと共有しようとしています。`,
    delayedSubmission: '提出の遅延',
    error: 'ワークスペースの複製中にエラーが発生しました。もう一度お試しください。',
    // The suffix follows the name, so 'Sales' becomes 'Sales（コピー）'.
    proposedName: ({name}) => `${name}（コピー）`,
    reimbursementAccount: '払い戻し口座',
    selectFeatures: 'コピーする機能を選択',
    title: '新しいワークスペースに名前を付ける',
    welcomeNote: '新しいワークスペースをご利用ください',
    whichFeatures: '新しいワークスペースにどの機能をコピーしますか？',
} satisfies TranslationTable['workspace']['duplicateWorkspace'];
