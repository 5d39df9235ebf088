/*
 * Builds the Italian length-limit errors for comments and task titles. The limit arrives already
 * formatted, so the digit grouping is the caller's choice.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    commentExceededMaxLength: ({formattedMaxLength}) => `Un commento può contenere al massimo ${formattedMaxLength} caratteri.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) =>
        `Il titolo di un'attività può contenere al massimo ${formattedMaxLength} caratteri.`,
} satisfies TranslationTable['composer'];
