/*
 * Simplified Chinese wording for linking a workspace to Uber for Business, from the connect button
 * through inviting members to the state of each invitation. The entries are fixed strings except
 * the subtitle, which is built on each call. The satisfies check ties the keys to the shared table
 * while leaving the exact type of each entry intact.
 */
import type {TranslationTable} from '@src/languages/types';

export const receiptPartners = {
    connect: '立即连接',
    uber: {
        all: '全部',
        allSet: '一切就绪',
        autoInvite: '邀请新的工作区成员加入 Uber for Business',
        autoRemove: '在 Uber for Business 中停用已移除的工作区成员',
        bannerDescription: '连接 Uber for Business，自动处理整个组织的出行和外卖费用。',
        bannerTitle: 'Tallivo + Uber 商务版',
        centralBillingAccount: '集中结算账户',
        centralBillingDescription: '选择所有Uber收据的导入位置。',
        confirm: '确认',
        confirmInvite: '确认邀请',
        disconnectPrompt: '您确定要断开连接吗？之后将不再导入收据。',
        emptyContent: {
            subtitle: '太好了！我们找了个遍，没有发现待处理的邀请。',
            title: '没有待处理的邀请',
        },
        invitationFailure: '无法邀请成员加入 Uber for Business。',
        linked: '已关联',
        manageInvites: '管理邀请',
        outstanding: '待处理',
        readyToRoll: '可以出发了',
        sendInvites: '邀请成员',
        sendInvitesDescription: '这些工作区成员还没有 Uber for Business 账户。请取消选择暂时不想邀请的成员。',
        status: {
            LINKED: '已关联',
            LINKED_PENDING_APPROVAL: '待处理',
            SUSPENDED: '已暂停',
            invite: '邀请',
            resend: '重新发送',
        },
        // The default empty object lets this be called with no argument at all. A missing or empty
        // name gives the general sentence, while "Acme" gives "已连接到Acme".
        subtitle: ({organizationName} = {}) => (organizationName ? `已连接到${organizationName}` : '在您的组织内自动化旅行和餐饮费用。'),
        takeBusinessRideMessage: '因公乘车后，您的Uber收据会自动导入Tallivo。出发吧！',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
