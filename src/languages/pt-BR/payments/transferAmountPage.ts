/*
 * Brazilian Portuguese text for moving a wallet balance to a bank account or debit card, pairing
 * each speed with its fee and arrival message.
 */
import type {TranslationTable} from '@src/languages/types';

export const transferAmountPage = {
    ach: '1-3 dias úteis (Conta bancária)',
    achSummary: 'Sem taxa',
    failedTransfer: 'Seu saldo ainda não foi totalmente liquidado. Por favor, transfira para uma conta bancária.',
    fee: 'Taxa',
    goToWallet: 'Ir para Carteira',
    instant: 'Instantâneo (Cartão de débito)',
    // The rate goes straight before the percent sign, so it must already be a percentage: 1.5 with
    // "US$ 0,25" gives "1.5% de taxa (US$ 0,25 mínimo)".
    instantSummary: ({rate, minAmount}) => `${rate}% de taxa (${minAmount} mínimo)`,
    notHereSubTitle: 'Por favor, transfira seu saldo pela página da carteira',
    // The default empty object allows a call with no argument. A missing or empty amount drops its
    // leading space too, so the result is plain "Transferir", while "R$ 10" gives "Transferir R$
    // 10".
    transfer: ({amount} = {}) => `Transferir${amount ? ` ${amount}` : ''}`,
    transferDetailBankAccount: 'Seu dinheiro deve chegar nos próximos 1-3 dias úteis.',
    transferDetailDebitCard: 'Seu dinheiro deve chegar imediatamente.',
    transferSuccess: 'Transferência realizada!',
    whichAccount: 'Qual conta?',
} satisfies TranslationTable['transferAmountPage'];
