/*
 * Words the progress and failure of PDF creation in Spanish, and names the workspace a report
 * belongs to.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Se ha producido un error al crear tu PDF',
    generatingPDF: 'Creando PDF...',
    inWorkspace: ({policyName}) => `en ${policyName}`,
    waitForPDF: 'Por favor, espera mientras creamos el PDF',
} satisfies TranslationTable['reportDetailsPage'];
