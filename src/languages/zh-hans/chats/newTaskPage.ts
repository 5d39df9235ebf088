/*
 * Chinese texts for a task form's optional description and its required title.
 */
import type {TranslationTable} from '@src/languages/types';

export const newTaskPage = {
    descriptionOptional: '描述（可选）',
    pleaseEnterTaskName: '请输入标题',
} satisfies TranslationTable['newTaskPage'];
