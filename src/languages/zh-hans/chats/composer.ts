/*
 * Builds Chinese length-limit errors for comments and task titles.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    // The limit arrives already formatted and is inserted unchanged, so "10,000" keeps its comma.
    commentExceededMaxLength: ({formattedMaxLength}) => `评论最多${formattedMaxLength}个字符。`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `任务标题最多${formattedMaxLength}个字符。`,
} satisfies TranslationTable['composer'];
