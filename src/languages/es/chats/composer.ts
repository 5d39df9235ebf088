/*
 * Builds the Spanish length-limit errors for comments and task titles. The limit arrives already
 * formatted, so digit grouping is up to the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    commentExceededMaxLength: ({formattedMaxLength}) => `El comentario puede tener como máximo ${formattedMaxLength} caracteres.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `El título de la tarea puede tener como máximo ${formattedMaxLength} caracteres.`,
} satisfies TranslationTable['composer'];
