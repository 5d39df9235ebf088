/*
 * Supplies the Spanish prompts for a new task's title and optional description.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Descripción (opcional)',
    pleaseEnterTaskName: 'Por favor, introduce un título',
} satisfies TranslationTable['newTaskPage'];
