/*
 * Provides the Italian opening text of a conversation, with a separate welcome for each kind of
 * room. The functions place names, and in some cases a link, inside markup and return the whole
 * sentence. Other entries are fragments completed by the caller, such as the text that ends in
 * "con".
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Hai una domanda? Chiedi a Valetor!',
    // The link target is the details route and the room name is the visible text, so swapping the
    // two would break the link.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Ti sei perso la festa in <strong><a href="${reportDetailsLink}">${reportName}</a></strong>, qui non c'è più niente da vedere.`,
    beginningOfChatHistory: 'Questa chat è con',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Questa chat è per gli amministratori di <strong>${workspaceName}</strong>. Usala per parlare della configurazione dello spazio di lavoro e di altro.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Questa chat è con tutti i membri di <strong>${workspaceName}</strong>. Usala per gli annunci più importanti.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Questa chat è con tutti i membri di Tallivo del dominio <strong>${domainRoom}</strong>. Usala per parlare con i colleghi, scambiare consigli e fare domande.`,
    // The button hint is added only when canSend is true. It carries its own leading space, so
    // without it the text ends cleanly at the full stop.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Questa chat è per le fatture tra <strong>${invoicePayer}</strong> e <strong>${invoiceReceiver}</strong>.${canSend ? ' Usa il pulsante + per inviare una fattura.' : ''}`,
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `Qui <strong>${submitterDisplayName}</strong> invia le spese a <strong>${workspaceName}</strong>. Basta usare il pulsante +.`,
    beginningOfChatHistorySelfDM: 'Questo è il tuo spazio personale. Usalo per note, attività, bozze e promemoria.',
    beginningOfChatHistorySystemDM: 'Benvenuto! Configuriamo tutto.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Questa stanza è per tutto ciò che riguarda <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Chatta qui con il tuo account manager',
    create: 'creare',
    iouTypes: {
        invoice: 'fatturare',
        pay: 'pagare',
        split: 'dividere',
        submit: 'inviare',
        track: 'tracciare',
    },
    sayHello: 'Saluta!',
    // The leading space lets this follow another sentence. The inserted text must be an
    // infinitive, like the create and iouTypes values: "dividere" gives "per dividere una spesa".
    usePlusButton: ({additionalText}) => ` Usa il pulsante + per ${additionalText} una spesa.`,
    valetorSupport: 'Ricevi assistenza 24 ore su 24',
    welcomeToRoom: ({roomName}) => `Benvenuto in ${roomName}!`,
    yourSpace: 'Il tuo spazio',
} satisfies TranslationTable['reportActionsView'];
