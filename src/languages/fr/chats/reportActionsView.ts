/*
 * Supplies the French welcome texts that open a conversation, with a separate wording for each
 * kind of room or chat. Many return markup that puts names in bold or links to the room details.
 * Other entries are small fragments, such as the expense verbs, meant to be placed inside a longer
 * sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionsView = {
    askValetor: 'Une question ? Demandez à Valetor !',
    // The link covers the room name, which is nested inside the bold element.
    beginningOfArchivedRoom: ({reportName, reportDetailsLink}) =>
        `Vous avez manqué la fête dans <strong><a href="${reportDetailsLink}">${reportName}</a></strong>, il n'y a plus rien à voir ici.`,
    beginningOfChatHistory: 'Vous discutez ici avec',
    beginningOfChatHistoryAdminRoom: ({workspaceName}) =>
        `Cette discussion est réservée aux administrateurs de <strong>${workspaceName}</strong>. Utilisez-la notamment pour parler de la configuration de l'espace de travail.`,
    beginningOfChatHistoryAnnounceRoom: ({workspaceName}) =>
        `Cette discussion réunit tous les membres de <strong>${workspaceName}</strong>. Utilisez-la pour les annonces les plus importantes.`,
    beginningOfChatHistoryDomainRoom: ({domainRoom}) =>
        `Cette discussion réunit tous les membres Tallivo du domaine <strong>${domainRoom}</strong>. Utilisez-la pour échanger entre collègues, partager des astuces et poser des questions.`,
    // The hint about the + button appears only if canSend is true. Its leading space belongs to
    // the optional part, so the text ends cleanly after the full stop when canSend is false.
    beginningOfChatHistoryInvoiceRoom: ({invoicePayer, invoiceReceiver, canSend}) =>
        `Cette discussion sert aux factures entre <strong>${invoicePayer}</strong> et <strong>${invoiceReceiver}</strong>.${canSend ? ' Utilisez le bouton + pour envoyer une facture.' : ''}`,
    // The submitter comes first in the sentence although workspaceName is listed first in the
    // parameters; they are matched by name, not by order.
    beginningOfChatHistoryPolicyExpenseChat: ({workspaceName, submitterDisplayName}) =>
        `C'est ici que <strong>${submitterDisplayName}</strong> soumet ses dépenses à <strong>${workspaceName}</strong>. Il suffit d'utiliser le bouton +.`,
    beginningOfChatHistorySelfDM: 'Voici votre espace personnel. Utilisez-le pour vos notes, tâches, brouillons et rappels.',
    beginningOfChatHistorySystemDM: 'Bienvenue ! Passons à la configuration.',
    beginningOfChatHistoryUserRoom: ({reportName, reportDetailsLink}) =>
        `Cette salle est consacrée à tout ce qui concerne <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    chatWithAccountManager: 'Discutez ici avec votre gestionnaire de compte',
    create: 'créer',
    iouTypes: {
        invoice: 'facturer',
        pay: 'payer',
        split: 'fractionner',
        submit: 'soumettre',
        track: 'suivre',
    },
    sayHello: 'Dites bonjour !',
    // Starts with a space so it can follow a welcome text. additionalText must be an infinitive:
    // 'soumettre' from iouTypes gives "pour soumettre une dépense".
    usePlusButton: ({additionalText}) => ` Utilisez le bouton + pour ${additionalText} une dépense.`,
    valetorSupport: "Obtenez de l'aide 24 h/24",
    welcomeToRoom: ({roomName}) => `Bienvenue dans ${roomName} !`,
    yourSpace: 'Votre espace',
} satisfies TranslationTable['reportActionsView'];
