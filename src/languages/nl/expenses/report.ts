/*
 * Supplies the Dutch texts for a report: the entries in its history, error messages and the prompt
 * for creating another empty report. History entries are mostly phrases without a subject, meant
 * to follow the name of whoever acted. Roles pass through inDutch before they enter a sentence,
 * and both custom field entries share customFieldMessage. Some entries are only parts of a longer
 * sentence, so their wording and order depend on their neighbours.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';
import {inDutch} from '../shell/wording';

/**
 * Tells removal, change and first setting apart by which values are empty. From "A" to "B" reads
 * as changed with the old value in brackets, from "" to "B" as set, and from "A" to "" as removed.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // An empty new value means removal and is tested first. If the previous value is empty too,
    // the text still says removed, but without the bracketed part.
    if (!newValue) {
        return `heeft ${fieldName} van ${email} verwijderd${previousValue ? ` (voorheen "${previousValue}")` : ''}`;
    }
    return previousValue
        ? `heeft ${fieldName} van ${email} gewijzigd in "${newValue}" (voorheen "${previousValue}")`
        : `heeft ${fieldName} van ${email} ingesteld op "${newValue}"`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Ongeldige inloggegevens. Controleer de configuratie van je verbinding.',
        },
        type: {
            // role goes through inDutch, as in removeMember and updateRole, so a role is worded
            // the same way in each of them.
            addEmployee: ({email, role}) => `heeft ${email} toegevoegd als ${inDutch(role)}`,
            changeField: ({fieldName, newValue, oldValue}) => `heeft ${fieldName} gewijzigd in "${newValue}" (voorheen "${oldValue}")`,
            // For a field without an earlier value. changeField would print empty quotes after
            // "voorheen" in that case.
            changeFieldEmpty: ({fieldName, newValue}) => `heeft ${fieldName} ingesteld op "${newValue}"`,
            exportedToCSV: 'geëxporteerd naar CSV',
            exportedToIntegration: {
                automatic: ({label}) => `heeft geëxporteerd naar ${label}`,
                // Ends in "via" because the sentence reads on with automaticActionTwo and then
                // automaticActionThree. The keys are listed alphabetically, not in reading order.
                automaticActionOne: ({label}) => `heeft geëxporteerd naar ${label} via`,
                automaticActionThree: 'en een record aangemaakt voor',
                automaticActionTwo: 'boekhoudinstellingen',
                manual: ({label}) => `heeft dit rapport gemarkeerd als handmatig geëxporteerd naar ${label}.`,
                nonReimbursableLink: 'uitgaven op bedrijfskaarten',
                pending: ({label}) => `is begonnen dit rapport naar ${label} te exporteren...`,
                reimburseableLink: 'uit eigen zak gemaakte uitgaven',
            },
            // The quoted error is left out when errorMessage is empty, but the link to the
            // workspace settings stays, so the reader always gets a next step.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `er was een probleem bij het synchroniseren met ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Los het op in de <a href="${workspaceAccountingLink}">werkruimte-instellingen</a>.`,
            // The link sits inside the quotes, straight after the error, and brings its own space.
            // It depends on linkText alone: with an empty linkText, linkURL is ignored.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `kon dit rapport niet exporteren naar ${label} ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'heeft de chat verlaten',
            // Names the person itself, unlike leftTheChat, so no name should be placed before it.
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} heeft de werkruimte verlaten`,
            managerAttachReceipt: 'heeft een bon toegevoegd',
            managerDetachReceipt: 'heeft een bon verwijderd',
            // The currency is joined to the amount without a space, so "€" and "25.00" give
            // "€25.00".
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `heeft volgens de boekhoudintegratie ${currency}${amount} elders betaald`,
            outdatedBankAccount: 'kon de betaling niet verwerken door een probleem met de bankrekening van de betaler',
            reimbursementACHBounce: 'kon de betaling niet verwerken door een probleem met de bankrekening',
            reimbursementACHCancelled: 'heeft de betaling geannuleerd',
            reimbursementAccountChanged: 'kon de betaling niet verwerken omdat de betaler van bankrekening is gewisseld',
            reimbursementDelayed: 'heeft de betaling verwerkt; die duurt nog 1-2 werkdagen',
            removeMember: ({email, role}) => `heeft ${inDutch(role)} ${email} verwijderd`,
            selectedForRandomAudit: 'is willekeurig geselecteerd voor controle',
            share: ({to}) => `heeft lid ${to} uitgenodigd`,
            takeControl: 'heeft het overgenomen',
            unshare: ({to}) => `heeft lid ${to} verwijderd`,
            updateRole: ({currentRole, email, newRole}) =>
                `heeft de rol van ${email} gewijzigd in ${inDutch(newRole)} (voorheen ${inDutch(currentRole)})`,
            // The defaults turn missing values into empty strings, the form in which
            // customFieldMessage recognises a removed or newly set field.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('aangepast veld 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('aangepast veld 2', email, newValue, previousValue),
            // Uses Markdown link syntax, where the sync and export errors above use an HTML link,
            // so it needs a Markdown step before display. selectedForRandomAudit is the same
            // sentence without a link.
            selectedForRandomAuditMarkdown: () =>
                `is [willekeurig geselecteerd](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) voor controle`,
        },
    },
    connectionSettings: 'Verbindingsinstellingen',
    genericAddCommentFailureMessage: 'Onverwachte fout bij het plaatsen van de opmerking. Probeer het later opnieuw.',
    genericCreateReportFailureMessage: 'Onverwachte fout bij het aanmaken van deze chat. Probeer het later opnieuw.',
    genericUpdateReportFieldFailureMessage: 'Onverwachte fout bij het bijwerken van het veld. Probeer het later opnieuw.',
    genericUpdateReportNameEditFailureMessage: 'Onverwachte fout bij het hernoemen van het rapport. Probeer het later opnieuw.',
    newReport: {
        createReport: 'Rapport maken',
        // Ends in "in" because emptyReportConfirmationPromptLink completes it: "vind je in
        // Rapporten". genericWorkspaceName also fits the workspaceName slot.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Weet je zeker dat je nog een rapport wilt maken in ${workspaceName}? Je lege rapporten vind je in`,
        emptyReportConfirmationPromptLink: 'Rapporten',
        emptyReportConfirmationTitle: 'Je hebt al een leeg rapport',
        genericWorkspaceName: 'deze werkruimte',
    },
} satisfies TranslationTable['report'];
