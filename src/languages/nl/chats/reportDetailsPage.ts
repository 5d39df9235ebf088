/*
 * Supplies the Dutch status and error texts for making a report PDF, plus a short "in workspace"
 * label.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Er is een fout opgetreden bij het maken van uw PDF',
    generatingPDF: 'PDF wordt gemaakt...',
    inWorkspace: ({policyName}) => `in ${policyName}`,
    waitForPDF: 'Even geduld, we maken de PDF',
} satisfies TranslationTable['reportDetailsPage'];
