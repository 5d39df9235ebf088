/*
 * Chinese help texts for five areas of the app: inbox, chats, reports, workspaces and account.
 * Each area has the same three parts, a title, a summary and a further tip under more, while the
 * showMore label is shared by them. The wording describes app behaviour, so it has to change when
 * that behaviour does.
 */
import type {TranslationTable} from '@src/languages/types';

export const helpPanel = {
    showMore: '显示更多',
    inbox: {
        title: '收件箱',
        summary: '别人发给您的消息和请求都会进入收件箱。绿点表示有事项等您处理，红点表示出现了问题。',
        more: '置顶聊天可使其保持在最上方。在专注模式下，收件箱只列出未读或需要您处理的内容。',
    },
    chats: {
        title: '聊天',
        summary: '在这里与他人沟通，无需离开聊天即可创建费用：输入框旁的加号按钮会提供适用于此聊天的操作。',
        more: '将鼠标悬停在消息上，即可添加表情回应、在话题中回复或编辑您写的内容。',
    },
    reports: {
        title: '报告',
        summary: '查找任何费用、报告或聊天。筛选条件可缩小范围，常用的搜索还可以保存。',
        more: '选择多行，即可批量批准、支付、移动或导出。',
    },
    workspaces: {
        title: '工作区',
        summary: '工作区包含一家公司或一个团队的成员、类别和规则。',
        more: '打开工作区，即可邀请成员、连接会计系统或决定由谁审批。',
    },
    account: {
        title: '账户',
        summary: '您的个人资料、偏好设置、安全选项和钱包都在这里。',
        more: '添加第二种联系方式，这样即使第一种无法使用，您仍能登录。',
    },
} satisfies TranslationTable['helpPanel'];
