/*
 * Polish texts for a monthly statement with opening and closing balances and a line for each kind
 * of movement.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Saldo końcowe',
    // The colon lets the name stay in its base form, with no case ending after "z".
    funded: ({name}) => `Pobrano z: ${name}`,
    noMovements: 'W tym miesiącu nie było wpływów ani wydatków.',
    openingBalance: 'Saldo początkowe',
    // Outgoing payment; name is the recipient.
    paid: ({name}) => `Płatność dla: ${name}`,
    // Incoming payment; name is the sender.
    received: ({name}) => `Wpływ od: ${name}`,
    title: 'Wyciąg',
    // Here name is the destination of the transfer.
    transferred: ({name}) => `Przelew na: ${name}`,
} satisfies TranslationTable['statementPage'];
