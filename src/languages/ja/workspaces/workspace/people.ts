/*
 * Supplies the Japanese text for managing workspace members: adding, inviting, changing roles and
 * removing. Most of the care lies in removal, where the prompt depends on the role the member
 * holds. Some prompts announce that a role passes to the owner, while others tell the reader what
 * must be settled before removal. The functions only build text, so the caller has to pick the
 * prompt that fits.
 */
import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: '一部のメンバーはプライマリーログインで追加されました。',
    // Explains why removal is blocked by a report still in progress; it does not ask for
    // confirmation.
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName}には、対応が必要な処理中のレポートがあります。ワークスペースから削除する前に、対応を完了するよう依頼してください。`,
    error: {
        cannotRemove: '自分自身やワークスペースのオーナーは削除できません',
        genericAdd: 'ワークスペースのメンバーの追加中に問題が発生しました',
        genericRemove: 'ワークスペースのメンバーの削除中に問題が発生しました',
    },
    findMember: 'メンバーを検索',
    genericFailureMessage: 'ワークスペースからメンバーを削除する際にエラーが発生しました。もう一度お試しください',
    importMembers: 'メンバーをインポート',
    invitedBySecondaryLogin: ({secondaryLogin}) => `セカンダリーログイン${secondaryLogin}で追加されました。`,
    makeAdmin: '管理者にする',
    makeAuditor: '監査人にする',
    makeMember: 'メンバーにする',
    removeGroupMemberButtonTitle: 'グループから削除',
    removeMemberPrompt: ({memberName}) => `${memberName}を削除してもよろしいですか？`,
    // The approver is the person being removed, and workspaceOwner is the one who inherits the
    // approval role. Swapping the two would reverse the meaning.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `${approver}をこのワークスペースから削除すると、承認ワークフローでの役割はオーナーの${workspaceOwner}に引き継がれます。`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `${memberName}をこのワークスペースから削除すると、優先エクスポーターはオーナーの${workspaceOwner}に引き継がれます。`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName}には、承認が済んでいない経費レポートがあります。ワークスペースから削除する前に、承認を依頼するか、レポートの担当を引き継いでください。`,
    // Unlike the approver, exporter and technical contact prompts, this one refuses removal: a new
    // payer must be set first, so no owner name is needed.
    removeMemberPromptReimburser: ({memberName}) =>
        `${memberName}をこのワークスペースから削除することはできません。「ワークフロー > 支払いの実行または追跡」で新しい支払担当者を設定してから、もう一度お試しください。`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `${memberName}をこのワークスペースから削除すると、技術連絡先はオーナーの${workspaceOwner}に引き継がれます。`,
    removeMemberTitle: 'メンバーを削除',
    // The singular form names the member, while the plural form ignores memberName and speaks of
    // "these members".
    removeMembersPrompt: ({memberName}) => ({
        one: `${memberName}を削除してもよろしいですか？`,
        other: 'これらのメンバーを削除してもよろしいですか？',
    }),
    // Both forms are identical because the Japanese noun does not change with number, but the
    // plural shape is kept.
    removeMembersTitle: () => ({one: 'メンバーを削除', other: 'メンバーを削除'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName}はこのワークスペースの承認者です。共有を解除すると、承認ワークフローでの役割はワークスペースの所有者である${ownerName}に引き継がれます`,
    removeRoomMemberButtonTitle: 'チャットから削除',
    removeWorkspaceMemberButtonTitle: 'ワークスペースから削除',
    selectAll: 'すべて選択',
    transferOwner: 'オーナーを移行',
    workspaceMembersCount: ({count}) => `ワークスペースのメンバー数: ${count}`,
} satisfies TranslationTable['workspace']['people'];
