/*
 * Chinese hint for finding or inviting people when none are listed.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: '在上方输入姓名、电子邮件或电话号码，查找或邀请他人。',
        title: '这里还没有人',
    },
} satisfies TranslationTable['emptyList'];
