/*
 * Introduces each kind of chat in Spanish, explaining who takes part and what it is for. Rooms,
 * workspaces and people are named by the caller and set in bold markup, sometimes inside a link. A
 * few entries are fragments: beginningOfChatHistory stops before the participants, and the
 * iouTypes verbs can complete usePlusButton.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: '¿Tienes alguna duda? ¡Pregunta a Valetor!',
    // Used for an archived room, so it says there is nothing left to see while still linking to
    // the room's details.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Te perdiste la fiesta en <strong><a href="${reportDetailsLink}">${reportName}</a></strong>, aquí no hay nada que ver.`,
    beginningOfChatHistory: 'Este chat es con',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Este chat es para los administradores de <strong>${workspaceName}</strong>. Úsalo para hablar de la configuración del espacio de trabajo y más.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Este chat es con todos los miembros de <strong>${workspaceName}</strong>. Úsalo para los anuncios más importantes.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Este chat es con todos los miembros de Tallivo del dominio <strong>${domainRoom}</strong>. Úsalo para chatear con tus compañeros, compartir consejos y hacer preguntas.`,
    // The hint about the + button is added just when canSend is true. Its leading space separates
    // it from the previous full stop, and without canSend the text ends cleanly at that stop.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Este chat es para las facturas entre <strong>${invoicePayer}</strong> y <strong>${invoiceReceiver}</strong>.${canSend ? ' Usa el botón + para enviar una factura.' : ''}`,
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `Aquí es donde <strong>${submitterDisplayName}</strong> envía sus gastos a <strong>${workspaceName}</strong>. Basta con usar el botón +.`,
    beginningOfChatHistorySelfDM: 'Este es tu espacio personal. Úsalo para notas, tareas, borradores y recordatorios.',
    beginningOfChatHistorySystemDM: '¡Bienvenido! Vamos a configurar tu cuenta.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Esta sala es para todo lo relacionado con <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Chatea aquí con tu gestor de cuenta',
    create: 'crear',
    iouTypes: {
        invoice: 'facturar',
        pay: 'pagar',
        split: 'dividir',
        submit: 'enviar',
        track: 'organizar',
    },
    sayHello: '¡Saluda!',
    // Needs an infinitive, as the iouTypes values are: "enviar" gives "Usa el botón + para enviar
    // un gasto." The leading space lets it follow another sentence.
    usePlusButton: ({additionalText}) => ` Usa el botón + para ${additionalText} un gasto.`,
    valetorSupport: 'Recibe ayuda a cualquier hora',
    welcomeToRoom: ({roomName}) => `¡Bienvenido a ${roomName}!`,
    yourSpace: 'Tu espacio',
} satisfies TranslationTable['reportActionsView'];
