/*
 * Builds the Italian text of a monthly statement: opening and closing balances plus a line per
 * kind of movement.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Saldo finale',
    // Money drawn from the named source.
    funded: ({name}) => `Prelevato da ${name}`,
    noMovements: 'Questo mese non ci sono state entrate né uscite.',
    openingBalance: 'Saldo iniziale',
    // Outgoing payment, so name is the payee.
    paid: ({name}) => `Pagato a ${name}`,
    // Incoming payment, so name is the sender.
    received: ({name}) => `Ricevuto da ${name}`,
    title: 'Estratto conto',
    // Outgoing transfer, so name is the destination.
    transferred: ({name}) => `Trasferito a ${name}`,
} satisfies TranslationTable['statementPage'];
