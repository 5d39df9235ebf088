/*
 * Supplies the German opening texts of a chat, with one version for each kind of room. Most of the
 * room texts return markup with names in bold or linked, so they need HTML rendering. The invoice
 * text varies with a flag, and a few entries are fragments meant to be joined to other text.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Sie haben eine Frage? Fragen Sie Valetor!',
    // Takes both a name and a link, and tells the reader that the archived room has ended.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Die Party in <strong><a href="${reportDetailsLink}">${reportName}</a></strong> ist vorbei, hier gibt es nichts mehr zu sehen.`,
    beginningOfChatHistory: 'Dies ist Ihr Chat mit',
    // Addresses the admins of the workspace only, while the announce text below addresses everyone
    // in it.
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Dieser Chat ist für die Admins von <strong>${workspaceName}</strong>. Besprechen Sie hier die Einrichtung des Arbeitsbereichs und mehr.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Dieser Chat erreicht alle in <strong>${workspaceName}</strong>. Nutzen Sie ihn für die wichtigsten Neuigkeiten.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Dieser Chat erreicht alle Tallivo-Mitglieder der Domain <strong>${domainRoom}</strong>. Chatten Sie hier mit Kollegen, teilen Sie Tipps und stellen Sie Fragen.`,
    // The hint about the + button is added only when canSend is true, so people who cannot send
    // invoices do not see it. Its leading space separates it from the sentence before.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Dieser Chat ist für Rechnungen zwischen <strong>${invoicePayer}</strong> und <strong>${invoiceReceiver}</strong>.${canSend ? ' Mit der Schaltfläche + senden Sie eine Rechnung.' : ''}`,
    // The submitter comes first and the workspace receiving the expenses second; swapping them
    // reverses who submits to whom.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `Hier reicht <strong>${submitterDisplayName}</strong> Ausgaben bei <strong>${workspaceName}</strong> ein. Verwenden Sie dazu einfach die Schaltfläche +.`,
    beginningOfChatHistorySelfDM: 'Dies ist Ihr persönlicher Bereich. Nutzen Sie ihn für Notizen, Aufgaben, Entwürfe und Erinnerungen.',
    beginningOfChatHistorySystemDM: 'Willkommen! Richten wir alles für Sie ein.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Dieser Chatraum ist für alles rund um <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Chatten Sie hier mit Ihrem Kundenbetreuer',
    create: 'erstellen',
    iouTypes: {
        invoice: 'in Rechnung stellen',
        pay: 'bezahlen',
        split: 'aufteilen',
        submit: 'einreichen',
        track: 'verfolgen',
    },
    sayHello: 'Sagen Sie Hallo!',
    // Starts with a space so it can follow another sentence directly. The inserted text closes the
    // sentence and must be an infinitive, like those in iouTypes: "einreichen" gives "können Sie
    // eine Ausgabe einreichen."
    usePlusButton: ({additionalText}) => ` Mit der Schaltfläche + können Sie eine Ausgabe ${additionalText}.`,
    valetorSupport: 'Unterstützung rund um die Uhr',
    welcomeToRoom: ({roomName}) => `Willkommen in ${roomName}!`,
    yourSpace: 'Ihr Bereich',
} satisfies TranslationTable['reportActionsView'];
