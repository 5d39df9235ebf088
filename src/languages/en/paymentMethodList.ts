/**
 * Labels a list of saved payment methods in English.
 */
export const paymentMethodList = {
    accountLastFour: 'Ending in',
    addFirstPaymentMethod: 'Add first payment method',
    addNewBankAccount: 'Add new bank account',
    addNewDebitCard: 'Add new debit card',
    addPaymentMethod: 'Add payment method',
    // Expects only the last digits: "1234" gives "Bank Account • 1234".
    bankAccountLastFour: ({lastFour}: {lastFour: string}) => `Bank Account • ${lastFour}`,
    cardLastFour: 'Card ending in',
    defaultPaymentMethod: 'Default',
};
