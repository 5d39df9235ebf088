/*
 * Provides German texts for a report's details, covering PDF creation from progress to failure and
 * the workspace it belongs to.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Beim Erstellen Ihres PDFs ist ein Fehler aufgetreten',
    generatingPDF: 'PDF wird generiert...',
    inWorkspace: ({policyName}) => `in ${policyName}`,
    waitForPDF: 'Bitte warten Sie, während wir das PDF erstellen',
} satisfies TranslationTable['reportDetailsPage'];
