/*
 * Labels the list of payment methods in Dutch. accountLastFour and cardLastFour stop before the
 * digits, which have to be shown after them.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Eindigend op',
    addFirstPaymentMethod: 'Voeg een betaalmethode toe om rechtstreeks in de app te betalen en betaald te worden.',
    addNewBankAccount: 'Nieuwe bankrekening toevoegen',
    addNewDebitCard: 'Nieuwe debetkaart toevoegen',
    addPaymentMethod: 'Betaalmethode toevoegen',
    // Includes the digits itself: lastFour '1234' gives 'Bankrekening • 1234'.
    bankAccountLastFour: ({lastFour}) => `Bankrekening • ${lastFour}`,
    cardLastFour: 'Kaart eindigend op',
    defaultPaymentMethod: 'Standaard',
} satisfies TranslationTable['paymentMethodList'];
