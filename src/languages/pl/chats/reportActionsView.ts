/*
 * Supplies the Polish welcome texts for the start of a chat, one for each kind of room, plus
 * greetings and the verbs for expense actions. Several welcome texts contain strong or anchor
 * elements, so they have to be rendered as HTML; shown as plain text, the tags would be visible.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Masz pytanie? Valetor odpowie!',
    // reportDetailsLink becomes the link target and reportName the visible link text, as in
    // beginningOfChatHistoryUserRoom.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Impreza w <strong><a href="${reportDetailsLink}">${reportName}</a></strong> już się skończyła, nic tu nie ma.`,
    beginningOfChatHistory: 'Na tym czacie rozmawiasz z:',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `To czat administratorów przestrzeni <strong>${workspaceName}</strong>. Rozmawiajcie tu o jej konfiguracji i nie tylko.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `To czat ze wszystkimi w przestrzeni <strong>${workspaceName}</strong>. Używaj go do najważniejszych ogłoszeń.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `To czat ze wszystkimi członkami Tallivo w domenie <strong>${domainRoom}</strong>. Rozmawiaj tu ze współpracownikami, dziel się wskazówkami i zadawaj pytania.`,
    // The plus button hint brings its own leading space, so when canSend is false the text simply
    // ends at the full stop after the receiver.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `To czat do faktur między <strong>${invoicePayer}</strong> a <strong>${invoiceReceiver}</strong>.${canSend ? ' Użyj przycisku +, aby wysłać fakturę.' : ''}`,
    // The sentence names the submitter before the workspace, the reverse of the parameter order.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `Tutaj <strong>${submitterDisplayName}</strong> przesyła wydatki do przestrzeni <strong>${workspaceName}</strong>. Wystarczy użyć przycisku +.`,
    beginningOfChatHistorySelfDM: 'To Twoja przestrzeń osobista. Trzymaj tu notatki, zadania, szkice i przypomnienia.',
    beginningOfChatHistorySystemDM: 'Witamy! Zacznijmy od konfiguracji.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Ten pokój służy do rozmów o wszystkim, co dotyczy <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Tutaj porozmawiasz ze swoim opiekunem klienta',
    create: 'utworzyć',
    iouTypes: {
        invoice: 'zafakturować',
        pay: 'opłacić',
        split: 'podzielić',
        submit: 'przesłać',
        track: 'śledzić',
    },
    sayHello: 'Przywitaj się!',
    // Starts with a space so that it can be appended to another sentence. The inserted word
    // follows "aby" and must therefore be an infinitive, the form used in iouTypes: "podzielić"
    // gives "Użyj przycisku +, aby podzielić wydatek."
    usePlusButton: ({additionalText}) => ` Użyj przycisku +, aby ${additionalText} wydatek.`,
    valetorSupport: 'Pomoc przez całą dobę',
    welcomeToRoom: ({roomName}) => `Witamy w ${roomName}!`,
    yourSpace: 'Twoja przestrzeń',
} satisfies TranslationTable['reportActionsView'];
