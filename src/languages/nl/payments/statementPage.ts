/*
 * Labels a monthly statement in Dutch, with balances and one line per kind of movement.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Eindsaldo',
    // Money taken from the named source.
    funded: ({name}) => `Afgeschreven van ${name}`,
    noMovements: 'Deze maand is er niets bij- of afgeschreven.',
    openingBalance: 'Beginsaldo',
    // Outgoing payment; name is the payee.
    paid: ({name}) => `Betaald aan ${name}`,
    // Incoming payment; name is the sender.
    received: ({name}) => `Ontvangen van ${name}`,
    title: 'Afschrift',
    // Transfer; name is the destination.
    transferred: ({name}) => `Overgemaakt naar ${name}`,
} satisfies TranslationTable['statementPage'];
