/*
 * Dutch errors for a comment or task title that is too long; the limit arrives already formatted
 * as text.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    commentExceededMaxLength: ({formattedMaxLength}) => `Een opmerking mag maximaal ${formattedMaxLength} tekens bevatten.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `De titel van een taak mag maximaal ${formattedMaxLength} tekens bevatten.`,
} satisfies TranslationTable['composer'];
