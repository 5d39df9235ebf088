/*
 * French texts for a new task, whose title is required and description optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Description (facultative)',
    pleaseEnterTaskName: 'Veuillez entrer un titre',
} satisfies TranslationTable['newTaskPage'];
