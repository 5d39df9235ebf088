/*
 * Two Chinese button-style labels, for adding to a group and creating one.
 */
import type {TranslationTable} from '@src/languages/types';

export const newChatPage = {
    addToGroup: '加入群组',
    startGroup: '创建群组',
} satisfies TranslationTable['newChatPage'];
