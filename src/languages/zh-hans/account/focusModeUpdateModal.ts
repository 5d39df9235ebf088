/*
 * Welcome message for focus mode, with a link to the settings that change it.
 */
import type {TranslationTable} from '@src/languages/types';

export const focusModeUpdateModal = {
    prompt: ({priorityModePageUrl}) =>
        `通过仅查看未读聊天或需要您注意的聊天来保持对事物的掌控。别担心，您可以随时在<a href="${priorityModePageUrl}">设置</a>中更改。`,
    title: '欢迎进入#专注模式！',
} satisfies TranslationTable['focusModeUpdateModal'];
