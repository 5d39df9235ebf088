/*
 * Supplies the Simplified Chinese wording for managing workspace members. The removal prompts vary
 * with the member's role, since each role is either handed to the workspace owner or blocks the
 * removal.
 */
import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: '部分成员是以其主登录名添加的。',
    // Tells the user that the report must be dealt with before removal, so it explains a refusal
    // and asks for no confirmation.
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} 有一份待处理的报告需要其处理。请在将其从工作区移除之前，要求其完成所需操作。`,
    error: {
        cannotRemove: '您无法移除自己或工作区所有者',
        genericAdd: '添加此工作区成员时出现问题。',
        genericRemove: '移除该工作区成员时出现问题。',
    },
    findMember: '查找成员',
    genericFailureMessage: '从工作区移除成员时发生错误，请重试。',
    importMembers: '导入成员',
    invitedBySecondaryLogin: ({secondaryLogin}) => `由次要登录 ${secondaryLogin} 添加。`,
    makeAdmin: '设为管理员',
    makeAuditor: '设为审计员',
    makeMember: '设为成员',
    removeGroupMemberButtonTitle: '从群组中移除',
    removeMemberPrompt: ({memberName}) => `您确定要移除${memberName}吗？`,
    // Names the consequence of going ahead: the owner takes over as approver.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `如果您从此工作区移除${approver}，我们会在审批流程中将其替换为工作区所有者${workspaceOwner}。`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `如果你将${memberName}从此工作区移除，工作区所有者${workspaceOwner}将接任首选导出人。`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} 有待审批的报销单。请让他们先批准，或在将其从工作区移除之前接管他们的报销单。`,
    // Unlike the approver, exporter and technical contact prompts, this one refuses: no owner
    // steps in, and a new payer must be set first.
    removeMemberPromptReimburser: ({memberName}) =>
        `您无法从此工作区中移除${memberName}。请在 工作流程 > 进行或跟踪付款 中设置新的报销付款人，然后重试。`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `如果你将${memberName}从此工作区移除，我们会用工作区所有者${workspaceOwner}替代其作为技术联系人。`,
    removeMemberTitle: '移除成员',
    // Only the one form uses memberName; the other form speaks of the members without naming
    // anyone.
    removeMembersPrompt: ({memberName}) => ({one: `您确定要移除${memberName}吗？`, other: '您确定要移除这些成员吗？'}),
    removeMembersTitle: () => ({one: '移除成员', other: '移除成员'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} 是此工作区的审批人。当您取消与他们共享此工作区时，我们将用工作区所有者 ${ownerName} 替换他们在审批流程中的角色。`,
    removeRoomMemberButtonTitle: '从聊天中移除',
    removeWorkspaceMemberButtonTitle: '从工作区中移除',
    selectAll: '全选',
    transferOwner: '转移所有者',
    workspaceMembersCount: ({count}) => `工作区成员总数：${count}`,
} satisfies TranslationTable['workspace']['people'];
