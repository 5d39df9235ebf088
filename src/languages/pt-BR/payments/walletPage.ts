/*
 * Supplies the Brazilian Portuguese wording for the wallet: adding and choosing payment methods,
 * removing an account, setting a default and activating the wallet. Most entries are fixed
 * strings, and the warning about a paying account is built from its argument. The satisfies check
 * compares the object with the shared table type without widening it, so a key or value that does
 * not fit that type stops compilation.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Removing an account has two confirmations: a plain question, and a longer one for an account
 * that pays workspace reports. In the error group, the two ownership entries tell the user only
 * that setting the default failed, one for a bank account and one for a card; the ownership cause
 * is not mentioned.
 */
export const walletPage = {
    addBankAccountBody:
        'Vamos conectar sua conta bancária ao Tallivo para ficar ainda mais fácil enviar e receber pagamentos direto no aplicativo.',
    addBankAccountFailure: 'Ocorreu um erro inesperado ao adicionar sua conta bancária. Por favor, tente novamente.',
    addBankAccountToSendAndReceive: 'Adicione uma conta bancária para enviar e receber pagamentos.',
    addDebitOrCreditCard: 'Adicionar cartão de débito ou crédito',
    addPaymentMethod: 'Adicione um método de pagamento para enviar e receber pagamentos direto no aplicativo.',
    addYourBankAccount: 'Adicione sua conta bancária',
    assignedCards: 'Cartões atribuídos',
    assignedCardsDescription:
        'Estes cartões foram atribuídos por um administrador do espaço de trabalho para gerenciar os gastos da empresa.',
    balance: 'Saldo',
    businessBankAccounts: 'Contas bancárias empresariais',
    chooseAccountBody: 'Confira se selecionou a conta certa.',
    chooseYourBankAccount: 'Escolha sua conta bancária',
    confirmYourBankAccount: 'Confirme sua conta bancária',
    deleteAccount: 'Excluir conta',
    deleteConfirmation: 'Tem certeza de que deseja excluir esta conta?',
    // The workspaces value is placed in the sentence as it arrives, so several names should
    // already be joined into readable text: "Ana e Bia" gives "Os relatórios de Ana e Bia são
    // pagos por esta conta."
    deletePayingAccountConfirmation: ({workspaces}) =>
        `Os relatórios de ${workspaces} são pagos por esta conta. Se você a excluir, esses pagamentos vão parar. Tem certeza de que deseja excluí-la?`,
    enableWallet: 'Ativar carteira',
    error: {
        invalidBankAccount: 'Esta conta bancária está temporariamente suspensa',
        notOwnerOfBankAccount: 'Ocorreu um erro ao definir esta conta bancária como seu método de pagamento padrão',
        notOwnerOfFund: 'Ocorreu um erro ao definir este cartão como seu método de pagamento padrão',
        setDefaultFailure: 'Algo deu errado. Por favor, converse com o Valetor para obter ajuda.',
    },
    getPaidBackFaster: 'Receba reembolsos mais rápido',
    getPaidFaster: 'Receba mais rápido',
    paymentMethodsTitle: 'Métodos de pagamento',
    personalBankAccounts: 'Contas bancárias pessoais',
    receiveMoney: 'Receba dinheiro na sua moeda local',
    secureAccessToYourMoney: 'Acesso seguro ao seu dinheiro',
    sendAndReceiveMoney: 'Envie e receba dinheiro entre amigos. Apenas contas bancárias dos EUA.',
    setDefaultConfirmation: 'Tornar método de pagamento padrão',
    setDefaultSuccess: 'Método de pagamento padrão definido!',
    tallivoCard: 'Tallivo Card',
    tallivoWallet: 'Tallivo Wallet (Beta)',
    transferBalance: 'Transferir saldo',
    walletActivationFailed: 'Infelizmente, sua carteira não pode ser ativada agora. Por favor, converse com o Valetor para obter ajuda.',
    walletActivationPending: 'Estamos analisando suas informações. Volte em alguns minutos!',
} satisfies TranslationTable['walletPage'];
