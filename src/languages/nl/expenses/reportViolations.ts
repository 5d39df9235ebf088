/*
 * Builds the Dutch message for a required report field.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName} is vereist`,
} satisfies TranslationTable['reportViolations'];
