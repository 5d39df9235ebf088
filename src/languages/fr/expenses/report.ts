/*
 * Holds the French texts for reports: the action log entries, the error messages and the prompt
 * for creating another report. Most log entries start with a lower-case verb and no subject, so
 * they read on from the name of whoever acted. Entries with variable parts are functions, and the
 * two custom field entries share customFieldMessage, which decides between "set" and "removed"
 * wording. Some results contain an HTML link and one a Markdown link, so the two kinds need
 * different rendering.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The templates put the article "le" before fieldName, so it must be a masculine noun without an
 * article of its own, as 'champ personnalisé 1' is. Both values are plain strings in which empty
 * means "no value".
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // Built first because both outcomes below end with it. It brings its own leading space and is
    // empty when there was no earlier value, so the sentence closes cleanly either way.
    const before = previousValue ? ` (précédemment « ${previousValue} »)` : '';
    // An empty new value means the field was cleared. With previous value 'A1' the entry reads "a
    // supprimé le champ personnalisé 1 de" the email, then "(précédemment « A1 »)".
    if (!newValue) {
        return `a supprimé le ${fieldName} de ${email}${before}`;
    }
    // With new value 'B2' and previous value 'A1' the entry ends in "sur « B2 » (précédemment « A1
    // »)"; with no previous value it stops after "« B2 »".
    return `a défini le ${fieldName} de ${email} sur « ${newValue} »${before}`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Identifiants invalides. Veuillez vérifier la configuration de votre connexion.',
        },
        type: {
            addEmployee: ({email, role}) => `a ajouté ${email} comme ${role}`,
            // Prints the old value unconditionally, so an empty one would show as empty quotes.
            // changeFieldEmpty is the variant without that part.
            changeField: ({fieldName, newValue, oldValue}) => `a défini ${fieldName} sur « ${newValue} » (précédemment « ${oldValue} »)`,
            changeFieldEmpty: ({fieldName, newValue}) => `a défini ${fieldName} sur « ${newValue} »`,
            exportedToCSV: 'a exporté au format CSV',
            exportedToIntegration: {
                automatic: ({label}) => `a exporté vers ${label}`,
                // An open fragment, ending in "via les" with no space after it. It reads on into
                // automaticActionTwo and then automaticActionThree, so the pieces have to be
                // joined in that order with spaces between them.
                automaticActionOne: ({label}) => `a exporté vers ${label} via les`,
                automaticActionThree: 'et a créé un enregistrement pour',
                automaticActionTwo: 'paramètres de comptabilité',
                manual: ({label}) => `a marqué ce rapport comme exporté manuellement vers ${label}.`,
                nonReimbursableLink: "les dépenses par carte d'entreprise",
                pending: ({label}) => `a lancé l'exportation de ce rapport vers ${label}...`,
                reimburseableLink: 'les dépenses personnelles',
            },
            // The error detail is optional: label 'X' with error 'délai' gives "avec X (« délai
            // »).", and without an error the full stop follows the label. The link to the
            // workspace settings is part of the sentence in both cases.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `un problème est survenu lors de la synchronisation avec ${label}${errorMessage ? ` (« ${errorMessage} »)` : ''}. Veuillez le corriger dans les <a href="${workspaceAccountingLink}">paramètres de l'espace de travail</a>.`,
            // The link goes inside the closing quote, after the error text, and is left out when
            // linkText is empty. linkURL has no effect on its own, because linkText alone decides.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `n'a pas pu exporter ce rapport vers ${label} (« ${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''} »)`,
            leftTheChat: 'a quitté la discussion',
            // Names its own subject, unlike the neighbouring entries that start with a verb, so no
            // name should be put in front of it.
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} a quitté l'espace de travail`,
            managerAttachReceipt: 'a ajouté un reçu',
            managerDetachReceipt: 'a supprimé un reçu',
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `a payé ${amount} ${currency} ailleurs, d'après l'intégration comptable`,
            outdatedBankAccount: "n'a pas pu traiter le paiement en raison d'un problème avec le compte bancaire du payeur",
            reimbursementACHBounce: "n'a pas pu traiter le paiement en raison d'un problème avec le compte bancaire",
            reimbursementACHCancelled: 'a annulé le paiement',
            reimbursementAccountChanged: "n'a pas pu traiter le paiement, car le payeur a changé de compte bancaire",
            reimbursementDelayed: 'a traité le paiement, qui prendra encore 1 à 2 jours ouvrables',
            removeMember: ({email, role}) => `a retiré ${email} (${role})`,
            selectedForRandomAudit: 'a été sélectionné au hasard pour examen',
            share: ({to}) => `a invité le membre ${to}`,
            takeControl: 'a pris le contrôle',
            unshare: ({to}) => `a retiré le membre ${to}`,
            updateRole: ({currentRole, email, newRole}) => `a changé le rôle de ${email} en ${newRole} (précédemment ${currentRole})`,
            // The defaults turn missing values into empty strings, which customFieldMessage reads
            // as "cleared" for the new value and "nothing to mention" for the previous one.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('champ personnalisé 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('champ personnalisé 2', email, newValue, previousValue),
            // The link uses Markdown brackets, not an anchor tag, so this text needs a Markdown
            // parser. selectedForRandomAudit is the same statement without the link.
            selectedForRandomAuditMarkdown: () =>
                `a été [sélectionné au hasard](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) pour examen`,
        },
    },
    connectionSettings: 'Paramètres de connexion',
    genericAddCommentFailureMessage: 'Erreur inattendue lors de la publication du commentaire. Veuillez réessayer plus tard.',
    genericCreateReportFailureMessage: 'Erreur inattendue lors de la création de cette discussion. Veuillez réessayer plus tard.',
    genericUpdateReportFieldFailureMessage: 'Erreur inattendue lors de la mise à jour du champ. Veuillez réessayer plus tard.',
    genericUpdateReportNameEditFailureMessage: 'Erreur inattendue lors du changement de nom du rapport. Veuillez réessayer plus tard.',
    newReport: {
        createReport: 'Créer un rapport',
        // Ends open on "dans". The link label that completes the sentence, "Rapports", is the next
        // entry, so that it can be rendered as a separate link.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Êtes-vous sûr de vouloir créer un autre rapport dans ${workspaceName} ? Vous trouverez vos rapports vides dans`,
        emptyReportConfirmationPromptLink: 'Rapports',
        emptyReportConfirmationTitle: 'Vous avez déjà un rapport vide',
        genericWorkspaceName: 'cet espace de travail',
    },
} satisfies TranslationTable['report'];
