/*
 * French texts for PDF generation, covering progress, waiting and failure, plus a phrase naming
 * the workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: "Une erreur s'est produite lors de la tentative de génération de votre PDF.",
    generatingPDF: 'Génération du PDF...',
    inWorkspace: ({policyName}) => `dans ${policyName}`,
    waitForPDF: 'Veuillez patienter pendant la génération du PDF',
} satisfies TranslationTable['reportDetailsPage'];
