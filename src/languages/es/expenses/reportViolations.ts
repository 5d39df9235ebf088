/*
 * Words the Spanish message for a required report field left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    fieldRequired: ({fieldName}) => `${fieldName} es obligatorio`,
} satisfies TranslationTable['reportViolations'];
