/*
 * Invitation texts for several ways of referring someone: a link, a chat or a submitted expense.
 * The buttonText of startChat and submitExpense contains success and strong elements and needs
 * rendering as markup, whereas that of shareCode is plain.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: '复制邀请链接',
    referralFriend: {
        body: '想让你的朋友也使用Tallivo吗？只需与他们聊天、付款或分摊费用，我们会处理剩下的事情。或者直接分享你的邀请链接！',
        header: '推荐朋友',
    },
    shareCode: {
        body: '想让你的朋友也使用Tallivo吗？只需与他们聊天、付款或分摊费用，我们会处理剩下的事情。或者直接分享你的邀请链接！',
        buttonText: '推荐朋友',
        header: '推荐朋友',
    },
    startChat: {
        body: '想让你的朋友也使用Tallivo吗？只需与他们开始聊天，剩下的交给我们。',
        buttonText: '开始聊天，<success><strong>推荐朋友</strong></success>。',
        header: '开始聊天，推荐朋友',
    },
    submitExpense: {
        body: '想让你的团队也使用Tallivo吗？只需向他们提交一笔费用，剩下的交给我们。',
        buttonText: '提交费用，<success><strong>推荐给团队</strong></success>。',
        header: '提交费用，推荐给团队',
    },
} satisfies TranslationTable['referralProgram'];
