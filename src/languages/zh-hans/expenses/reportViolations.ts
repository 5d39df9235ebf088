/*
 * Reports in Chinese that a named report field is required.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName} 是必需的`,
} satisfies TranslationTable['reportViolations'];
