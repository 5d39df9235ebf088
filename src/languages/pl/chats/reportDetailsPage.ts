/*
 * Supplies the Polish status texts for PDF generation and a workspace phrase.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDetailsPage = {
    errorPDF: 'Wystąpił błąd podczas generowania pliku PDF',
    generatingPDF: 'Generowanie pliku PDF...',
    // Lowercase, so it can continue a longer phrase.
    inWorkspace: ({policyName}) => `w ${policyName}`,
    waitForPDF: 'Poczekaj, generujemy plik PDF',
} satisfies TranslationTable['reportDetailsPage'];
