/*
 * Holds German labels for the quick action shortcuts. All are fixed strings except the payment
 * label, which names the recipient when one is known.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Aufgabe zuweisen',
    createReport: 'Bericht erstellen',
    header: 'Schnellaktion',
    noLongerHaveReportAccess: 'Sie haben keinen Zugriff mehr auf Ihr bisheriges Schnellaktionsziel. Wählen Sie unten ein neues.',
    // Works without an argument; a missing or empty name both give "Jemanden bezahlen".
    paySomeone: ({name} = {}) => `${name || 'Jemanden'} bezahlen`,
    perDiem: 'Tagespauschale erstellen',
    recordDistance: 'Strecke erfassen',
    requestMoney: 'Ausgabe erstellen',
    scanReceipt: 'Beleg scannen',
    splitBill: 'Ausgabe aufteilen',
    splitDistance: 'Distanz aufteilen',
    splitScan: 'Beleg aufteilen',
    updateDestination: 'Ziel aktualisieren',
} satisfies TranslationTable['quickAction'];
