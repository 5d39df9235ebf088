/*
 * German texts for creating a task, where the title is required and the description optional.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Beschreibung (optional)',
    pleaseEnterTaskName: 'Bitte geben Sie einen Titel ein',
} satisfies TranslationTable['newTaskPage'];
