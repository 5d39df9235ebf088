/*
 * Builds the German message naming a required report field.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName} ist erforderlich`,
} satisfies TranslationTable['reportViolations'];
