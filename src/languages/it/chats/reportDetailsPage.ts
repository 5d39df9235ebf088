/*
 * Provides the Italian progress and error messages for PDF generation, plus a fragment naming the
 * workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Si è verificato un errore durante la generazione del PDF',
    generatingPDF: 'Generazione del PDF...',
    inWorkspace: ({policyName}) => `in ${policyName}`,
    waitForPDF: 'Attendi mentre generiamo il PDF',
} satisfies TranslationTable['reportDetailsPage'];
