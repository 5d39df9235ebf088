/*
 * Holds the Brazilian Portuguese statement text: balances, an empty-month notice and one sentence
 * per kind of movement.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Saldo final',
    // The preposition carries the direction of the money; here name is the source.
    funded: ({name}) => `Debitado de ${name}`,
    noMovements: 'Não houve entradas nem saídas neste mês.',
    openingBalance: 'Saldo inicial',
    paid: ({name}) => `Pago a ${name}`,
    received: ({name}) => `Recebido de ${name}`,
    title: 'Extrato',
    transferred: ({name}) => `Transferido para ${name}`,
} satisfies TranslationTable['statementPage'];
