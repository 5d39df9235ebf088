/*
 * Provides the German texts for a report's history, its exports to accounting systems, and the
 * creation of new reports. History entries are mostly predicates beginning with a verb, meant to
 * follow the name of whoever acted. Role names pass through toStartCase before insertion, and the
 * two custom field entries share customFieldMessage so their wording stays the same.
 */
import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

/**
 * Chooses between removed, changed and set by which of the two values is empty. For field 1 of
 * "E", new "B" and old "A" give: hat das benutzerdefinierte Feld 1 von E auf "B" geändert (zuvor
 * "A").
 */
function customFieldMessage(fieldNumber: number, email: string, newValue: string, previousValue: string) {
    const field = `das benutzerdefinierte Feld ${fieldNumber} von ${email}`;
    // An empty new value means removal and is tested first, so two empty values also read as
    // "entfernt", just without the earlier value.
    if (!newValue) {
        return `hat ${field} entfernt${previousValue ? ` (zuvor "${previousValue}")` : ''}`;
    }
    // Without an earlier value the field counts as newly set, so the text says "gesetzt" and
    // leaves out the bracket.
    return previousValue ? `hat ${field} auf "${newValue}" geändert (zuvor "${previousValue}")` : `hat ${field} auf "${newValue}" gesetzt`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Ungültige Anmeldedaten. Bitte überprüfen Sie die Konfiguration Ihrer Verbindung.',
        },
        type: {
            addEmployee: ({email, role}) => `hat ${email} als ${toStartCase(role)} hinzugefügt`,
            // Always quotes the old value, so it suits a field that had one; changeFieldEmpty
            // words the case where nothing was there before.
            changeField: ({fieldName, newValue, oldValue}) => `hat ${fieldName} auf "${newValue}" geändert (zuvor "${oldValue}")`,
            changeFieldEmpty: ({fieldName, newValue}) => `hat ${fieldName} auf "${newValue}" gesetzt`,
            exportedToCSV: 'als CSV exportiert',
            exportedToIntegration: {
                automatic: ({label}) => `nach ${label} exportiert`,
                // The sentence is split into three parts that read in the order One, Two, Three.
                // This one stops at "über die", Two supplies the noun and Three continues the
                // sentence, so none can be reworded alone.
                automaticActionOne: ({label}) => `hat nach ${label} exportiert über die`,
                automaticActionThree: 'und einen Datensatz angelegt:',
                automaticActionTwo: 'Buchhaltungseinstellungen',
                manual: ({label}) => `hat diesen Bericht als manuell nach ${label} exportiert markiert.`,
                nonReimbursableLink: 'Firmenkartenausgaben',
                pending: ({label}) => `hat begonnen, diesen Bericht nach ${label} zu exportieren...`,
                reimburseableLink: 'Auslagen',
            },
            // The error detail is optional: with "X" the text contains ("X") after "aufgetreten",
            // and without it the bracket and its leading space disappear.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `bei der Synchronisierung mit ${label} ist ein Problem aufgetreten${errorMessage ? ` ("${errorMessage}")` : ''}. Bitte beheben Sie es in den <a href="${workspaceAccountingLink}">Arbeitsbereichseinstellungen</a>.`,
            // The link is added inside the quotation marks after the error, and only if linkText
            // is non-empty; linkURL alone has no effect.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `konnte diesen Bericht nicht nach ${label} exportieren ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'hat den Chat verlassen',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} hat den Arbeitsbereich verlassen`,
            managerAttachReceipt: 'hat einen Beleg hinzugefügt',
            managerDetachReceipt: 'hat einen Beleg entfernt',
            // Currency and amount are joined without a space, so any separator has to be part of
            // one of the values.
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `hat laut Buchhaltungsintegration ${currency}${amount} anderswo bezahlt`,
            outdatedBankAccount: 'konnte die Zahlung wegen eines Problems mit dem Bankkonto des Zahlers nicht verarbeiten',
            reimbursementACHBounce: 'konnte die Zahlung wegen eines Problems mit dem Bankkonto nicht verarbeiten',
            reimbursementACHCancelled: 'hat die Zahlung storniert',
            reimbursementAccountChanged: 'konnte die Zahlung nicht verarbeiten, weil der Zahler das Bankkonto gewechselt hat',
            reimbursementDelayed: 'hat die Zahlung verarbeitet; sie dauert noch 1-2 Werktage',
            removeMember: ({email, role}) => `hat ${toStartCase(role)} ${email} entfernt`,
            selectedForRandomAudit: 'wurde zufällig zur Prüfung ausgewählt',
            share: ({to}) => `hat das Mitglied ${to} eingeladen`,
            takeControl: 'hat die Kontrolle übernommen',
            unshare: ({to}) => `hat das Mitglied ${to} entfernt`,
            // The new role comes first in the sentence and the old one in brackets, for example
            // "auf Admin geändert (zuvor Member)".
            updateRole: ({currentRole, email, newRole}) =>
                `hat die Rolle von ${email} auf ${toStartCase(newRole)} geändert (zuvor ${toStartCase(currentRole)})`,
            // Missing values become empty strings, which customFieldMessage reads as "removed" or
            // "no earlier value".
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) => customFieldMessage(1, email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) => customFieldMessage(2, email, newValue, previousValue),
            // Uses Markdown link syntax, unlike the HTML links elsewhere in this object, so it
            // needs a Markdown-aware consumer.
            selectedForRandomAuditMarkdown: () =>
                `wurde [zufällig](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) zur Prüfung ausgewählt`,
        },
    },
    connectionSettings: 'Verbindungseinstellungen',
    genericAddCommentFailureMessage: 'Unerwarteter Fehler beim Senden des Kommentars. Bitte versuchen Sie es später erneut.',
    genericCreateReportFailureMessage: 'Unerwarteter Fehler beim Erstellen dieses Chats. Bitte versuchen Sie es später erneut.',
    genericUpdateReportFieldFailureMessage: 'Unerwarteter Fehler beim Aktualisieren des Felds. Bitte versuchen Sie es später erneut.',
    genericUpdateReportNameEditFailureMessage: 'Unerwarteter Fehler beim Umbenennen des Berichts. Bitte versuchen Sie es später erneut.',
    newReport: {
        createReport: 'Bericht erstellen',
        // Ends at "unter" on purpose of grammar: emptyReportConfirmationPromptLink completes the
        // sentence. The name follows "in", which is why genericWorkspaceName is in the dative and
        // can stand in for it.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Möchten Sie wirklich einen weiteren Bericht in ${workspaceName} erstellen? Ihre leeren Berichte finden Sie unter`,
        emptyReportConfirmationPromptLink: 'Berichte',
        emptyReportConfirmationTitle: 'Sie haben bereits einen leeren Bericht',
        genericWorkspaceName: 'diesem Arbeitsbereich',
    },
} satisfies TranslationTable['report'];
