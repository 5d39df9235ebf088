/*
 * Builds the Polish entries of a report's activity log, together with failure messages and the
 * prompt about creating another empty report. Actions without data are fixed strings, and the
 * others are functions that insert names, values or links. Both custom field entries go through
 * customFieldMessage, which works out whether a value was set, changed or removed. Some sentences
 * are split over several keys, and the caller has to join the pieces in reading order.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Chooses the verb from which of the two values is empty. With previousValue "A" and newValue "B"
 * the text says "zmieniono" and quotes both; with "B" alone it says "ustawiono"; with "A" alone it
 * says "usunięto" and quotes the old value.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // Tested first, so two empty values also count as a removal, and the bracket with the earlier
    // value is then left out.
    if (!newValue) {
        return `usunięto ${fieldName} użytkownika ${email}${previousValue ? ` (wcześniej „${previousValue}”)` : ''}`;
    }
    // The new value is known to be non-empty here, so the previous one alone separates a change
    // from a first setting.
    return previousValue
        ? `zmieniono ${fieldName} użytkownika ${email} na „${newValue}” (wcześniej „${previousValue}”)`
        : `ustawiono ${fieldName} użytkownika ${email} na „${newValue}”`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Nieprawidłowe dane logowania. Sprawdź konfigurację połączenia.',
        },
        type: {
            addEmployee: ({email, role}) => `dodano ${email} (rola: ${role})`,
            // Expects an earlier value. changeFieldEmpty covers a field that had none, and the
            // caller must choose between them because oldValue is not tested here.
            changeField: ({fieldName, newValue, oldValue}) => `zmieniono pole ${fieldName} na „${newValue}” (wcześniej „${oldValue}”)`,
            changeFieldEmpty: ({fieldName, newValue}) => `ustawiono pole ${fieldName} na „${newValue}”`,
            exportedToCSV: 'wyeksportowano do CSV',
            exportedToIntegration: {
                automatic: ({label}) => `wyeksportowano do ${label}`,
                // First of three pieces. In reading order automaticActionTwo follows, then
                // automaticActionThree, although the keys are listed differently; "zgodnie z"
                // requires the case used in "ustawieniami księgowości".
                automaticActionOne: ({label}) => `wyeksportowano do ${label} zgodnie z`,
                automaticActionThree: 'i utworzono zapis:',
                automaticActionTwo: 'ustawieniami księgowości',
                manual: ({label}) => `oznaczono ten raport jako ręcznie wyeksportowany do ${label}.`,
                nonReimbursableLink: 'wydatki z kart firmowych',
                pending: ({label}) => `rozpoczęto eksport tego raportu do ${label}...`,
                reimburseableLink: 'wydatki z własnej kieszeni',
            },
            // Without errorMessage the bracketed quotation disappears and the full stop follows
            // the label directly. The link to the settings is present either way.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `wystąpił problem z synchronizacją z ${label}${errorMessage ? ` („${errorMessage}”)` : ''}. Rozwiąż go w <a href="${workspaceAccountingLink}">ustawieniach przestrzeni roboczej</a>.`,
            // linkText decides whether there is a link; when it is empty, linkURL is ignored. The
            // link stands inside the quotation marks after the error and brings its own leading
            // space.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `nie udało się wyeksportować tego raportu do ${label} („${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}”)`,
            leftTheChat: 'opuścił(a) czat',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} opuścił(a) przestrzeń roboczą`,
            managerAttachReceipt: 'dodano paragon',
            managerDetachReceipt: 'usunięto paragon',
            // The currency is joined to the amount without a space, so "$" and "12.00" read
            // "$12.00".
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `zapłacono ${currency}${amount} poza aplikacją, według zapisu w integracji księgowej`,
            outdatedBankAccount: 'nie udało się zrealizować płatności z powodu problemu z kontem bankowym płatnika',
            reimbursementACHBounce: 'nie udało się zrealizować płatności z powodu problemu z kontem bankowym',
            reimbursementACHCancelled: 'anulowano płatność',
            reimbursementAccountChanged: 'nie udało się zrealizować płatności, ponieważ płatnik zmienił konto bankowe',
            reimbursementDelayed: 'przetworzono płatność, ale potrwa ona jeszcze 1-2 dni robocze',
            removeMember: ({email, role}) => `usunięto ${email} (rola: ${role})`,
            selectedForRandomAudit: 'losowo wybrano do kontroli',
            share: ({to}) => `zaproszono członka ${to}`,
            takeControl: 'przejęto kontrolę',
            unshare: ({to}) => `usunięto członka ${to}`,
            updateRole: ({currentRole, email, newRole}) =>
                `zmieniono rolę użytkownika ${email} na „${newRole}” (wcześniej „${currentRole}”)`,
            // Omitted values become empty strings, which customFieldMessage reads as absent. The
            // field name is passed in a form that fits after all three of its verbs, and a
            // replacement should do so as well.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('pole niestandardowe 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('pole niestandardowe 2', email, newValue, previousValue),
            // Markdown version of selectedForRandomAudit, with the first two words as a link whose
            // target comes from CONST.
            selectedForRandomAuditMarkdown: () => `[losowo wybrano](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) do kontroli`,
        },
    },
    connectionSettings: 'Ustawienia połączenia',
    genericAddCommentFailureMessage: 'Nieoczekiwany błąd podczas dodawania komentarza. Spróbuj ponownie później.',
    genericCreateReportFailureMessage: 'Nieoczekiwany błąd podczas tworzenia tego czatu. Spróbuj ponownie później.',
    genericUpdateReportFieldFailureMessage: 'Nieoczekiwany błąd podczas aktualizacji pola. Spróbuj ponownie później.',
    genericUpdateReportNameEditFailureMessage: 'Nieoczekiwany błąd podczas zmiany nazwy raportu. Spróbuj ponownie później.',
    newReport: {
        createReport: 'Utwórz raport',
        // Has no closing punctuation because emptyReportConfirmationPromptLink supplies the last
        // word. genericWorkspaceName is already in the case required after "w", so it can be
        // passed as workspaceName: "kolejny raport w tej przestrzeni roboczej?"
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Czy na pewno chcesz utworzyć kolejny raport w ${workspaceName}? Puste raporty znajdziesz w sekcji`,
        emptyReportConfirmationPromptLink: 'Raporty',
        emptyReportConfirmationTitle: 'Masz już pusty raport',
        genericWorkspaceName: 'tej przestrzeni roboczej',
    },
} satisfies TranslationTable['report'];
