/*
 * Spanish labels for a monthly account statement: its balances and the kinds of money movement.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Saldo final',
    // name is the other side of the movement: 'Acme' gives 'Cargado a Acme'.
    funded: ({name}) => `Cargado a ${name}`,
    noMovements: 'Este mes no hubo entradas ni salidas de dinero.',
    openingBalance: 'Saldo inicial',
    paid: ({name}) => `Pagado a ${name}`,
    received: ({name}) => `Recibido de ${name}`,
    title: 'Estado de cuenta',
    transferred: ({name}) => `Transferido a ${name}`,
} satisfies TranslationTable['statementPage'];
