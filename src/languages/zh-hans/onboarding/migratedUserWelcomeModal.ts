/*
 * Provides the Simplified Chinese welcome text for users arriving from the classic version, with
 * three feature highlights grouped under features.
 */
import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: '开始吧！',
    features: {
        chat: '在任何费用上直接聊天，快速解决疑问',
        search: '移动端、网页端和桌面端的搜索更强大',
        valetor: '内置 Valetor AI，帮助自动化处理您的报销',
    },
    helpText: '试用2分钟演示',
    subtitle: '经典版中您喜爱的功能一应俱全，还有众多升级，让工作更轻松：',
    title: '欢迎使用 New Tallivo！',
} satisfies TranslationTable['migratedUserWelcomeModal'];
