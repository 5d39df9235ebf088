/*
 * Writes the Chinese introductions shown at the start of a chat, one per kind of chat, along with
 * greetings and action verbs. Several return HTML with bold names or links, so their output must
 * be rendered as markup rather than plain text.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: '有疑问？问问Valetor！',
    // The report name doubles as the link text, with the details link as its href.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `<strong><a href="${reportDetailsLink}">${reportName}</a></strong>的讨论已经结束，这里没有可查看的内容。`,
    beginningOfChatHistory: '此聊天的对象是',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `此聊天供<strong>${workspaceName}</strong>的管理员使用，可在此讨论工作区设置等事宜。`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `此聊天包含<strong>${workspaceName}</strong>的所有人，可在此发布最重要的消息。`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `此聊天包含<strong>${domainRoom}</strong>域名下的所有Tallivo成员，可在此与同事交流、分享技巧和提问。`,
    // The hint about the + button appears only if canSend is truthy; otherwise the text ends after
    // the first sentence.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `此聊天用于<strong>${invoicePayer}</strong>与<strong>${invoiceReceiver}</strong>之间的发票往来。${canSend ? '使用 + 按钮即可发送发票。' : ''}`,
    // The submitter comes first and the workspace second, the reverse of the parameter order.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `<strong>${submitterDisplayName}</strong>在这里向<strong>${workspaceName}</strong>提交费用。使用 + 按钮即可。`,
    beginningOfChatHistorySelfDM: '这是您的个人空间，可用来记录笔记、任务、草稿和提醒。',
    beginningOfChatHistorySystemDM: '欢迎！我们来帮您完成设置。',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `此房间用于讨论与<strong><a href="${reportDetailsLink}">${reportName}</a></strong>有关的一切。`,
    chatWithAccountManager: '在此与您的客户经理聊天',
    create: '创建',
    iouTypes: {
        invoice: '开票收取',
        pay: '支付',
        split: '拆分',
        submit: '提交',
        track: '跟踪',
    },
    sayHello: '打个招呼吧！',
    // Expects a verb that fits before 费用: passing 提交 gives 使用 + 按钮即可提交费用。
    usePlusButton: ({additionalText}) => `使用 + 按钮即可${additionalText}费用。`,
    valetorSupport: '获取全天候支持',
    welcomeToRoom: ({roomName}) => `欢迎来到${roomName}！`,
    yourSpace: '您的空间',
} satisfies TranslationTable['reportActionsView'];
