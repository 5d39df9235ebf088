/*
 * Holds the Portuguese openings of a chat's history, worded by kind of room, plus greetings and
 * the verbs for expense actions. Several entries return HTML with bold text or links, so they have
 * to be rendered as markup. Others are fragments: beginningOfChatHistory stops at "é com" and
 * needs names after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Tem alguma dúvida? Pergunte ao Valetor!',
    // reportDetailsLink is the link target and reportName the visible text.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Você perdeu a festa em <strong><a href="${reportDetailsLink}">${reportName}</a></strong>; não há nada para ver aqui.`,
    beginningOfChatHistory: 'Este chat é com',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Este chat é dos administradores de <strong>${workspaceName}</strong>. Use-o para falar da configuração do espaço de trabalho e de outros assuntos.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Este chat é com todos de <strong>${workspaceName}</strong>. Use-o para os avisos mais importantes.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Este chat é com todos os membros do Tallivo no domínio <strong>${domainRoom}</strong>. Use-o para conversar com colegas, trocar dicas e tirar dúvidas.`,
    // canSend adds the hint about the plus button. Its leading space separates it from the full
    // stop before it; when canSend is false, the text ends at that full stop.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Este chat é para as faturas entre <strong>${invoicePayer}</strong> e <strong>${invoiceReceiver}</strong>.${canSend ? ' Use o botão + para enviar uma fatura.' : ''}`,
    // The submitter comes first in the sentence and the workspace second, the reverse of the
    // parameter list; this is harmless because the values are matched by name.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `É aqui que <strong>${submitterDisplayName}</strong> envia despesas para <strong>${workspaceName}</strong>. Basta usar o botão +.`,
    beginningOfChatHistorySelfDM: 'Este é seu espaço pessoal. Use-o para notas, tarefas, rascunhos e lembretes.',
    beginningOfChatHistorySystemDM: 'Boas-vindas! Vamos deixar tudo pronto.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Esta sala é para tudo relacionado a <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Converse aqui com seu gerente de conta',
    create: 'criar',
    iouTypes: {
        invoice: 'faturar',
        pay: 'pagar',
        split: 'dividir',
        submit: 'enviar',
        track: 'registrar',
    },
    sayHello: 'Diga olá!',
    // The leading space lets this follow another sentence directly. additionalText has to be an
    // infinitive, as in iouTypes: "dividir" gives "Use o botão + para dividir uma despesa."
    usePlusButton: ({additionalText}) => ` Use o botão + para ${additionalText} uma despesa.`,
    valetorSupport: 'Suporte 24 horas',
    welcomeToRoom: ({roomName}) => `Boas-vindas a ${roomName}!`,
    yourSpace: 'Seu espaço',
} satisfies TranslationTable['reportActionsView'];
