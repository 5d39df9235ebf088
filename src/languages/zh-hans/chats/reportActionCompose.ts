/*
 * Chinese texts for the message composer, including another user's local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: '添加到此聊天',
    edited: '已编辑',
    emoji: '表情符号',
    // Puts the user before the time, as Chinese word order requires.
    localTime: ({time, user}) => `${user}的当地时间是${time}`,
    writeSomething: '写点什么...',
} satisfies TranslationTable['reportActionCompose'];
