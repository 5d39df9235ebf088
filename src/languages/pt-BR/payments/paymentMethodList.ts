/*
 * Holds the Brazilian Portuguese labels for listing and adding payment methods.
 */
import type {TranslationTable} from '@src/languages/types';

export const paymentMethodList = {
    accountLastFour: 'Terminando em',
    addFirstPaymentMethod: 'Adicione um método de pagamento para enviar e receber pagamentos direto no aplicativo.',
    addNewBankAccount: 'Adicionar nova conta bancária',
    addNewDebitCard: 'Adicionar novo cartão de débito',
    addPaymentMethod: 'Adicionar método de pagamento',
    // Inserts the digits unchanged and does no trimming, so pass just the last four: "6789" gives
    // "Conta bancária • 6789".
    bankAccountLastFour: ({lastFour}) => `Conta bancária • ${lastFour}`,
    cardLastFour: 'Cartão terminando em',
    defaultPaymentMethod: 'Padrão',
} satisfies TranslationTable['paymentMethodList'];
