/*
 * Supplies the Polish error for a required report field.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `Pole ${fieldName} jest wymagane`,
} satisfies TranslationTable['reportViolations'];
