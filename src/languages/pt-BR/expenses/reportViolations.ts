/*
 * Builds the Portuguese message for a required field left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    // `satisfies` supplies the parameter type, so `fieldName` needs no annotation.
    fieldRequired: ({fieldName}) => `${fieldName} é obrigatório`,
} satisfies TranslationTable['reportViolations'];
