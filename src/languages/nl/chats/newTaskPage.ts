/*
 * Dutch prompts for a new task: a title is requested, a description is optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Beschrijving (optioneel)',
    pleaseEnterTaskName: 'Voer een titel in',
} satisfies TranslationTable['newTaskPage'];
