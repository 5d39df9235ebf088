/*
 * Labels in Chinese who may post: admins alone or all members.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: '谁可以发言',
    writeCapability: {
        admins: '仅限管理员',
        all: '所有成员',
    },
} satisfies TranslationTable['writeCapabilityPage'];
