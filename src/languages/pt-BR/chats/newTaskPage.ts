/*
 * Supplies the Portuguese title error and optional description label for a task.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Descrição (opcional)',
    pleaseEnterTaskName: 'Por favor, insira um título',
} satisfies TranslationTable['newTaskPage'];
