/*
 * Supplies the Polish labels for shortcuts that create expenses, reports, tasks and payments, and
 * a notice for a destination that can no longer be reached.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Przypisz zadanie',
    createReport: 'Utwórz raport',
    header: 'Szybka akcja',
    noLongerHaveReportAccess: 'Nie masz już dostępu do poprzedniego miejsca docelowego szybkiej akcji. Wybierz nowe poniżej.',
    // The || operator also replaces an empty name, which a default value would not do. With no
    // argument the result is "Zapłać komuś".
    paySomeone: ({name} = {}) => `Zapłać ${name || 'komuś'}`,
    perDiem: 'Rozlicz dietę',
    recordDistance: 'Śledź dystans',
    requestMoney: 'Utwórz wydatek',
    scanReceipt: 'Skanuj paragon',
    splitBill: 'Podziel wydatek',
    splitDistance: 'Podziel dystans',
    splitScan: 'Podziel paragon',
    updateDestination: 'Zmień miejsce docelowe',
} satisfies TranslationTable['quickAction'];
