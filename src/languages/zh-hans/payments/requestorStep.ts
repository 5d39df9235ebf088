/*
 * Supplies the Simplified Chinese heading and data-safety links for personal information.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: '个人信息',
    isMyDataSafe: '我的数据安全吗？',
    learnMore: '了解更多',
} satisfies TranslationTable['requestorStep'];
