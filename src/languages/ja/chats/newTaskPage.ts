/*
 * Gives the Japanese title prompt and optional description label for a task.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: '説明（任意）',
    pleaseEnterTaskName: 'タイトルを入力してください',
} satisfies TranslationTable['newTaskPage'];
