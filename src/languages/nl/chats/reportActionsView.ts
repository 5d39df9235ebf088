/*
 * Holds the Dutch texts for the start of a chat: who a room is for, what to use it for and how to
 * begin. Fixed texts are plain strings, while texts that depend on a room, workspace or person are
 * functions that build the sentence when called. Several results carry link or bold tags, so they
 * must be rendered as markup. The satisfies check compares the object with the translation table
 * at compile time but keeps its own narrower type.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Een vraag? Stel hem aan Valetor!',
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Je hebt het feest in <strong><a href="${reportDetailsLink}">${reportName}</a></strong> gemist, hier is niets meer te zien.`,
    beginningOfChatHistory: 'Deze chat is met',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Deze chat is voor de beheerders van <strong>${workspaceName}</strong>. Bespreek hier de inrichting van de werkruimte en meer.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Deze chat is met iedereen in <strong>${workspaceName}</strong>. Gebruik hem voor het belangrijkste nieuws.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Deze chat is met alle Tallivo-leden op het domein <strong>${domainRoom}</strong>. Chat hier met collega's, deel tips en stel vragen.`,
    // The hint about the + button is added when canSend is true and brings its own leading space,
    // so without it the text ends cleanly after the receiver's name and full stop.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Deze chat is voor facturen tussen <strong>${invoicePayer}</strong> en <strong>${invoiceReceiver}</strong>.${canSend ? ' Gebruik de knop + om een factuur te versturen.' : ''}`,
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `Hier dient <strong>${submitterDisplayName}</strong> uitgaven in bij <strong>${workspaceName}</strong>. Gebruik daarvoor de knop +.`,
    beginningOfChatHistorySelfDM: 'Dit is je persoonlijke ruimte. Gebruik die voor notities, taken, concepten en herinneringen.',
    beginningOfChatHistorySystemDM: 'Welkom! Laten we je op weg helpen.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Deze kamer is voor alles wat met <strong><a href="${reportDetailsLink}">${reportName}</a></strong> te maken heeft.`,
    chatWithAccountManager: 'Chat hier met je accountmanager',
    create: 'aanmaken',
    iouTypes: {
        invoice: 'factureren',
        pay: 'betalen',
        split: 'splitsen',
        submit: 'indienen',
        track: 'bijhouden',
    },
    sayHello: 'Zeg hallo!',
    // The leading space lets this follow another sentence directly. additionalText must be a Dutch
    // infinitive, the form used in iouTypes: "splitsen" gives " Met de knop + kun je een uitgave
    // splitsen."
    usePlusButton: ({additionalText}) => ` Met de knop + kun je een uitgave ${additionalText}.`,
    valetorSupport: 'Dag en nacht ondersteuning',
    welcomeToRoom: ({roomName}) => `Welkom in ${roomName}!`,
    yourSpace: 'Jouw ruimte',
} satisfies TranslationTable['reportActionsView'];
