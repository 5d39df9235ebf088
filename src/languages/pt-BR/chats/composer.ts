/*
 * Reports in Portuguese that a comment or a task title is too long.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    // The limit is inserted as given, so digit grouping is up to the caller: "10.000" yields "no
    // máximo 10.000 caracteres".
    commentExceededMaxLength: ({formattedMaxLength}) => `O comentário pode ter no máximo ${formattedMaxLength} caracteres.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `O título da tarefa pode ter no máximo ${formattedMaxLength} caracteres.`,
} satisfies TranslationTable['composer'];
