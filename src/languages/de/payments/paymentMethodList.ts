import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Endet mit',
    addFirstPaymentMethod: 'Fügen Sie eine Zahlungsmethode hinzu, um Zahlungen direkt in der App zu senden und zu empfangen.',
    addNewBankAccount: 'Neues Bankkonto hinzufügen',
    addNewDebitCard: 'Neue Debitkarte hinzufügen',
    addPaymentMethod: 'Zahlungsmethode hinzufügen',
    bankAccountLastFour: ({lastFour}) => `Bankkonto • ${lastFour}`,
    cardLastFour: 'Karte endet mit',
    defaultPaymentMethod: 'Standard',
} satisfies TranslationTable['paymentMethodList'];
