/*
 * Gives the Italian description label and missing-title prompt for new tasks.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: 'Descrizione (facoltativa)',
    pleaseEnterTaskName: 'Inserisci un titolo',
} satisfies TranslationTable['newTaskPage'];
