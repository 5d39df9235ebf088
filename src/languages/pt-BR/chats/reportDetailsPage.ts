/*
 * Supplies the Portuguese progress and error texts for creating a PDF.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Ocorreu um erro ao gerar seu PDF',
    generatingPDF: 'Gerando PDF...',
    // A lower-case fragment: "Acme" gives "em Acme".
    inWorkspace: ({policyName}) => `em ${policyName}`,
    waitForPDF: 'Por favor, aguarde enquanto geramos o PDF',
} satisfies TranslationTable['reportDetailsPage'];
