/*
 * Japanese labels for a personal information step, including a data safety question.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: '個人情報',
    isMyDataSafe: 'データは安全ですか？',
    learnMore: '詳しく見る',
} satisfies TranslationTable['requestorStep'];
