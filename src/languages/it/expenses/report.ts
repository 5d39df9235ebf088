/*
 * Builds the Italian texts for report activity and for creating or editing reports. Many of the
 * action texts are predicates such as "ha aggiunto", meant to be read after the name of whoever
 * acted. Role names pass through nameOfRole, and both custom field messages share
 * customFieldMessage, so their wording stays the same across actions.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined, which forces callers to handle unknown roles. Both
 * member and user read as "membro".
 */
const ROLES: Partial<Record<string, string>> = {admin: 'amministratore', auditor: 'revisore dei conti', member: 'membro', user: 'membro'};

/**
 * Falls back to the raw role when there is no translation, so "auditor" gives "revisore dei conti"
 * while an unlisted role appears as received.
 */
function nameOfRole(role: string) {
    return ROLES[role] ?? role;
}

/**
 * Expects fieldName with its article, because it follows the verb directly. An empty string stands
 * for no value on either side, and the pair of values decides between removed, changed and set.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // Tested first, so an empty new value counts as a removal even when there was no previous
    // value; in that case the bracketed part is dropped.
    if (!newValue) {
        return `ha rimosso ${fieldName} di ${email}${previousValue ? ` (precedentemente "${previousValue}")` : ''}`;
    }
    // From "A" to "B" gives the "ha cambiato" text with both values; from empty to "B" gives "ha
    // impostato" with the new one alone.
    return previousValue
        ? `ha cambiato ${fieldName} di ${email} in "${newValue}" (precedentemente "${previousValue}")`
        : `ha impostato ${fieldName} di ${email} su "${newValue}"`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Credenziali non valide. Controlla la configurazione della connessione.',
        },
        type: {
            addEmployee: ({email, role}) => `ha aggiunto ${email} come ${nameOfRole(role)}`,
            changeField: ({fieldName, newValue, oldValue}) => `ha cambiato ${fieldName} in "${newValue}" (precedentemente "${oldValue}")`,
            // The counterpart of changeField for a field that had no value before, hence no old
            // value in the text.
            changeFieldEmpty: ({fieldName, newValue}) => `ha impostato ${fieldName} su "${newValue}"`,
            exportedToCSV: 'esportato in CSV',
            exportedToIntegration: {
                automatic: ({label}) => `ha esportato su ${label}`,
                // Stops at "tramite le" on purpose: automaticActionTwo, "impostazioni contabili",
                // completes the phrase, and automaticActionThree carries it on. Edit these pieces
                // together.
                automaticActionOne: ({label}) => `ha esportato su ${label} tramite le`,
                automaticActionThree: 'e creato una registrazione per',
                automaticActionTwo: 'impostazioni contabili',
                manual: ({label}) => `ha segnato questo report come esportato manualmente su ${label}.`,
                nonReimbursableLink: 'le spese con carta aziendale',
                pending: ({label}) => `ha avviato l'esportazione di questo report su ${label}...`,
                reimburseableLink: 'le spese anticipate',
            },
            // The quoted error appears only when there is one; otherwise the sentence goes
            // straight from the label to the full stop.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `c'è stato un problema di sincronizzazione con ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Risolvilo nelle <a href="${workspaceAccountingLink}">impostazioni dello spazio di lavoro</a>.`,
            // The link sits inside the brackets after the error. Whether it appears depends on
            // linkText, not on linkURL, so an address without a text is not shown.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `impossibile esportare questo report su ${label} ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'ha lasciato la chat',
            // Names its own subject, unlike leftTheChat, so no name should be put in front of it.
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} ha lasciato lo spazio di lavoro`,
            managerAttachReceipt: 'ha aggiunto una ricevuta',
            managerDetachReceipt: 'ha rimosso una ricevuta',
            // Currency and amount are joined without a space: "€" and "25" give "€25".
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `ha pagato ${currency}${amount} altrove, come registrato dall'integrazione contabile`,
            outdatedBankAccount: 'impossibile elaborare il pagamento per un problema con il conto bancario del pagatore',
            reimbursementACHBounce: 'impossibile elaborare il pagamento per un problema con il conto bancario',
            reimbursementACHCancelled: 'ha annullato il pagamento',
            reimbursementAccountChanged: 'impossibile elaborare il pagamento perché il pagatore ha cambiato conto bancario',
            reimbursementDelayed: 'ha elaborato il pagamento, che richiederà ancora 1-2 giorni lavorativi',
            removeMember: ({email, role}) => `ha rimosso ${email} (${nameOfRole(role)})`,
            selectedForRandomAudit: 'selezionato a campione per la revisione',
            share: ({to}) => `ha invitato il membro ${to}`,
            takeControl: 'ha preso il controllo',
            unshare: ({to}) => `ha rimosso il membro ${to}`,
            // The new role comes first in the sentence and the current one, about to be replaced,
            // goes in the brackets.
            updateRole: ({currentRole, email, newRole}) =>
                `ha cambiato il ruolo di ${email} in ${nameOfRole(newRole)} (precedentemente ${nameOfRole(currentRole)})`,
            // The defaults turn a missing value into the empty string, which is what
            // customFieldMessage tests for.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('il campo personalizzato 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('il campo personalizzato 2', email, newValue, previousValue),
            // Carries a Markdown link, unlike the HTML links above, so it needs a place that
            // renders Markdown.
            selectedForRandomAuditMarkdown: () =>
                `[selezionato a campione](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) per la revisione`,
        },
    },
    connectionSettings: 'Impostazioni della connessione',
    genericAddCommentFailureMessage: 'Errore imprevisto durante la pubblicazione del commento. Riprova più tardi.',
    genericCreateReportFailureMessage: 'Errore imprevisto durante la creazione della chat. Riprova più tardi.',
    genericUpdateReportFieldFailureMessage: "Errore imprevisto durante l'aggiornamento del campo. Riprova più tardi.",
    genericUpdateReportNameEditFailureMessage: 'Errore imprevisto nel rinominare il report. Riprova più tardi.',
    newReport: {
        createReport: 'Crea report',
        // Ends with "in" because emptyReportConfirmationPromptLink supplies the last word as a
        // separate link.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Sei sicuro di voler creare un altro report in ${workspaceName}? Trovi i tuoi report vuoti in`,
        emptyReportConfirmationPromptLink: 'Report',
        emptyReportConfirmationTitle: 'Hai già un report vuoto',
        genericWorkspaceName: 'questo spazio di lavoro',
    },
} satisfies TranslationTable['report'];
