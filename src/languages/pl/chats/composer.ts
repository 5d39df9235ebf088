import type {TranslationTable} from '@src/languages/types';

export const composer = {
    commentExceededMaxLength: ({formattedMaxLength}) => `Maksymalna liczba znaków w komentarzu: ${formattedMaxLength}.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Maksymalna liczba znaków w tytule zadania: ${formattedMaxLength}.`,
} satisfies TranslationTable['composer'];
