/*
 * German errors for text that exceeds its length limit.
 */
import type {TranslationTable} from '@src/languages/types';

export const composer = {
    // The limit is inserted as passed, so it must already carry German digit grouping: 10.000, not
    // 10,000.
    commentExceededMaxLength: ({formattedMaxLength}) => `Ein Kommentar darf höchstens ${formattedMaxLength} Zeichen lang sein.`,
    taskTitleExceededMaxLength: ({formattedMaxLength}) => `Der Titel einer Aufgabe darf höchstens ${formattedMaxLength} Zeichen lang sein.`,
} satisfies TranslationTable['composer'];
