/*
 * Builds the French message for a required report field left empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportViolations = {
    // The field name opens the sentence and is used as given, without a change of case: 'Projet'
    // gives "Projet est requis".
    fieldRequired: ({fieldName}) => `${fieldName} est requis`,
} satisfies TranslationTable['reportViolations'];
