/*
 * Builds the Italian message for a report field left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName} è obbligatorio`,
} satisfies TranslationTable['reportViolations'];
