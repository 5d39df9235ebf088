/*
 * Labels shortcut actions in Portuguese and explains when an earlier destination is no longer
 * accessible.
 */
import type {TranslationTable} from '@src/languages/types';

export const quickAction = {
    assignTask: 'Atribuir tarefa',
    createReport: 'Criar relatório',
    header: 'Ação rápida',
    noLongerHaveReportAccess: 'Você não tem mais acesso ao destino anterior da ação rápida. Escolha outro abaixo.',
    // A missing or an empty name gives "Pagar alguém", since || replaces the empty string too; the
    // default object covers a call without an argument.
    paySomeone: ({name} = {}) => `Pagar ${name || 'alguém'}`,
    perDiem: 'Criar diária',
    recordDistance: 'Rastrear distância',
    requestMoney: 'Criar despesa',
    scanReceipt: 'Escanear recibo',
    splitBill: 'Dividir despesa',
    splitDistance: 'Dividir distância',
    splitScan: 'Dividir recibo',
    updateDestination: 'Atualizar destino',
} satisfies TranslationTable['quickAction'];
