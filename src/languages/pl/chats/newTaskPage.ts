/*
 * Supplies the Polish description label and title prompt for a task form.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Opis (opcjonalnie)',
    pleaseEnterTaskName: 'Wprowadź tytuł',
} satisfies TranslationTable['newTaskPage'];
