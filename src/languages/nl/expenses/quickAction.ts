/*
 * Supplies the Dutch labels for the quick action shortcuts, and the notice shown when the
 * destination of the previous one can no longer be opened.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Taak toewijzen',
    createReport: 'Rapport maken',
    header: 'Snelle actie',
    noLongerHaveReportAccess: 'Je hebt geen toegang meer tot de bestemming van je vorige snelle actie. Kies hieronder een nieuwe.',
    // Using || makes an empty name fall back as well as a missing one: both give "Betaal iemand".
    paySomeone: ({name} = {}) => `Betaal ${name || 'iemand'}`,
    perDiem: 'Dagvergoeding aanmaken',
    recordDistance: 'Afstand bijhouden',
    requestMoney: 'Uitgave aanmaken',
    scanReceipt: 'Scan bonnetje',
    splitBill: 'Uitgave splitsen',
    splitDistance: 'Afstand splitsen',
    splitScan: 'Bon splitsen',
    updateDestination: 'Bestemming bijwerken',
} satisfies TranslationTable['quickAction'];
