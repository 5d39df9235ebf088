/*
 * Guides the user through connecting a business bank account to a workspace, from setup to
 * disconnecting it. Restarting and disconnecting each have their own warning and confirm label,
 * which should be shown as a pair. A further group handles a workspace whose currency is not
 * supported.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The currency prompts name USD in the text itself instead of taking it as a parameter, so
 * supporting another currency means rewording updateCurrencyPrompt and updateToUSD.
 */
export const bankAccount = {
    accountDescriptionWithCards:
        'Esta conta bancária será usada para emitir cartões corporativos, reembolsar despesas, receber faturas e pagar contas.',
    allSet: 'Tudo pronto!',
    almostDone: 'Quase lá!',
    areYouSure: 'Você tem certeza?',
    chooseAnExisting: 'Escolha uma conta bancária existente para pagar despesas ou adicione uma nova.',
    clearProgress: 'Ao recomeçar, todo o progresso feito até aqui será apagado.',
    connectBankAccountNote: 'Observação: contas bancárias pessoais não podem ser usadas para pagamentos em espaços de trabalho.',
    continueWithSetup: 'Continuar configuração',
    disconnectBankAccount: 'Desconectar conta bancária',
    // Tells the user that pending transactions still complete, so disconnecting is not presented
    // as a way to cancel them.
    disconnectYourBankAccount: ({bankName}) =>
        `Desconecte sua conta bancária de <strong>${bankName}</strong>. Quaisquer transações pendentes para esta conta ainda serão concluídas.`,
    finishInChat: 'Concluir no chat',
    letsFinishInChat: 'Vamos concluir no chat!',
    oneMoreThing: 'Só mais uma coisa!',
    startOver: 'Recomeçar',
    streamlinePayments: 'Simplifique os pagamentos',
    updateCurrencyPrompt: 'Parece que a moeda do seu espaço de trabalho não é USD. Clique no botão abaixo para mudar para USD agora.',
    updateDetails: 'Atualizar dados',
    updateToUSD: 'Mudar para USD',
    updateWorkspaceCurrency: 'Atualizar moeda do espaço de trabalho',
    workspaceCurrency: 'Moeda do espaço de trabalho',
    workspaceCurrencyNotSupported: 'Moeda do espaço de trabalho não suportada',
    yesDisconnectMyBankAccount: 'Sim, desconectar minha conta',
    yesStartOver: 'Sim, recomeçar',
    youAreAlmostDone:
        'Falta pouco para configurar sua conta bancária, com a qual você poderá emitir cartões corporativos, reembolsar despesas, receber faturas e pagar contas.',
    // Links to the list of supported currencies through a shared constant, so the address isn't
    // repeated in each translation.
    yourWorkspace: () =>
        `Seu espaço de trabalho usa uma moeda não suportada. Veja a <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lista de moedas suportadas</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
