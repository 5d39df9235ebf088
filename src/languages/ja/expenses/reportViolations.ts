/*
 * Builds the Japanese message for a required report field from its name.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName}は必須です`,
} satisfies TranslationTable['reportViolations'];
