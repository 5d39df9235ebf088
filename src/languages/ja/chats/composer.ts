/*
 * Builds the Japanese errors for comments and task titles that are too long.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    // The limit arrives already formatted, so 10,000 appears with its comma.
    commentExceededMaxLength: ({formattedMaxLength}) => `コメントは最大${formattedMaxLength}文字です。`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `タスクのタイトルは最大${formattedMaxLength}文字です。`,
} satisfies TranslationTable['composer'];
