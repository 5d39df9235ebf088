/**
 * Labels saved payment methods in English; its addFirstPaymentMethod is a full sentence, unlike
 * the short label in the paymentMethodList outside payments.
 */
export const paymentMethodList = {
    accountLastFour: 'Ending in',
    addFirstPaymentMethod: 'Add a payment method to send and receive payments directly in the app.',
    addNewBankAccount: 'Add new bank account',
    addNewDebitCard: 'Add new debit card',
    addPaymentMethod: 'Add payment method',
    // The bullet separates the label from the digits.
    bankAccountLastFour: ({lastFour}: {lastFour: string}) => `Bank Account • ${lastFour}`,
    cardLastFour: 'Card ending in',
    defaultPaymentMethod: 'Default',
};
