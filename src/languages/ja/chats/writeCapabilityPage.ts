/*
 * Labels in Japanese who may post in a room: admins alone or all members.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: '誰が投稿できますか',
    writeCapability: {
        admins: '管理者のみ',
        all: 'すべてのメンバー',
    },
} satisfies TranslationTable['writeCapabilityPage'];
