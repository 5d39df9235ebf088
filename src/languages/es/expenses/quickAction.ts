/*
 * Labels the quick-action shortcuts in Spanish, plus the notice for a destination the user can no
 * longer open.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Asignar tarea',
    createReport: 'Crear informe',
    header: 'Acción rápida',
    noLongerHaveReportAccess: 'Ya no tienes acceso al destino de tu acción rápida anterior. Elige otro a continuación.',
    // A missing argument, a missing name and an empty name all give "Pagar a alguien".
    paySomeone: ({name} = {}) => `Pagar a ${name || 'alguien'}`,
    perDiem: 'Crear per diem',
    recordDistance: 'Registrar distancia',
    requestMoney: 'Crear gasto',
    scanReceipt: 'Escanear recibo',
    splitBill: 'Dividir gasto',
    splitDistance: 'Dividir distancia',
    splitScan: 'Dividir recibo',
    updateDestination: 'Actualizar destino',
} satisfies TranslationTable['quickAction'];
