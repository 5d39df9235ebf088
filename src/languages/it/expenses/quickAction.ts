/*
 * Supplies the Italian labels for the quick action shortcut and the notice shown when its earlier
 * destination is no longer accessible.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Assegna attività',
    createReport: 'Crea report',
    header: 'Azione rapida',
    noLongerHaveReportAccess: 'Non hai più accesso alla destinazione della tua precedente azione rapida. Scegline una nuova qui sotto.',
    // Uses || so that an empty name, like a missing one, gives "Paga qualcuno"; the default object
    // also allows a call without arguments.
    paySomeone: ({name} = {}) => `Paga ${name || 'qualcuno'}`,
    perDiem: 'Crea diaria',
    recordDistance: 'Traccia distanza',
    requestMoney: 'Crea spesa',
    scanReceipt: 'Scansiona ricevuta',
    splitBill: 'Dividi spesa',
    splitDistance: 'Dividi distanza',
    splitScan: 'Dividi ricevuta',
    updateDestination: 'Aggiorna destinazione',
} satisfies TranslationTable['quickAction'];
