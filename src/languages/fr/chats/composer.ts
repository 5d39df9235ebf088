/*
 * French length-limit errors for comments and task titles.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    // The limit is printed as received, so any digit grouping must be done beforehand.
    commentExceededMaxLength: ({formattedMaxLength}) => `Un commentaire ne peut pas dépasser ${formattedMaxLength} caractères.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Le titre d'une tâche ne peut pas dépasser ${formattedMaxLength} caractères.`,
} satisfies TranslationTable['composer'];
