/*
 * Words report activity in Spanish, along with the failure messages and the prompt for a second
 * empty report. Texts under actions.type are mostly predicates such as "tomó el control", which
 * leave the actor to be shown before them. Some are fragments meant to be joined with links, so
 * their order and endings matter. The two custom-field messages share customFieldMessage and
 * differ only in the field's name.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Chooses between removing, changing and setting from which values are empty. New "B" and old "A"
 * read as a change, new "B" alone as a first setting, and an empty new value as a removal that
 * quotes the old value if there was one. fieldName must bring its article, since it directly
 * follows the verb.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    if (!newValue) {
        return `eliminó ${fieldName} de ${email}${previousValue ? ` (antes "${previousValue}")` : ''}`;
    }
    return previousValue
        ? `cambió ${fieldName} de ${email} a "${newValue}" (antes "${previousValue}")`
        : `estableció ${fieldName} de ${email} en "${newValue}"`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Credenciales no válidas. Por favor, revisa la configuración de tu conexión.',
        },
        type: {
            addEmployee: ({email, role}) => `añadió a ${email} como ${role}`,
            // Quotes both values, so it suits a field that had one; changeFieldEmpty words the
            // first setting.
            changeField: ({fieldName, newValue, oldValue}) => `cambió ${fieldName} a "${newValue}" (antes "${oldValue}")`,
            changeFieldEmpty: ({fieldName, newValue}) => `estableció ${fieldName} en "${newValue}"`,
            exportedToCSV: 'exportó a CSV',
            exportedToIntegration: {
                automatic: ({label}) => `exportó a ${label}`,
                // Ends in an article and is complete only when a noun follows, as
                // automaticActionTwo supplies.
                automaticActionOne: ({label}) => `exportó a ${label} mediante la`,
                automaticActionThree: 'y creó un registro para',
                automaticActionTwo: 'configuración de contabilidad',
                manual: ({label}) => `marcó este informe como exportado manualmente a ${label}.`,
                nonReimbursableLink: 'gastos de tarjetas de empresa',
                pending: ({label}) => `empezó a exportar este informe a ${label}...`,
                reimburseableLink: 'gastos por cuenta propia',
            },
            // The error is added in brackets and quotes only when there is one; the settings link
            // is always present.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `hubo un problema al sincronizar con ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Por favor, resuélvelo en la <a href="${workspaceAccountingLink}">configuración del espacio de trabajo</a>.`,
            // The optional link sits inside the quotes, after the error. linkURL is used only when
            // linkText is non-empty, so a URL alone changes nothing.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `no pudo exportar este informe a ${label} ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'salió del chat',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} salió del espacio de trabajo`,
            managerAttachReceipt: 'añadió un recibo',
            managerDetachReceipt: 'eliminó un recibo',
            // Currency and amount are joined without a space, so "$" and "25.00" give "$25.00".
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `pagó ${currency}${amount} por otro medio, según la integración contable`,
            outdatedBankAccount: 'no pudo procesar el pago por un problema con la cuenta bancaria del pagador',
            reimbursementACHBounce: 'no pudo procesar el pago por un problema con la cuenta bancaria',
            reimbursementACHCancelled: 'canceló el pago',
            reimbursementAccountChanged: 'no pudo procesar el pago porque el pagador cambió de cuenta bancaria',
            reimbursementDelayed: 'procesó el pago, que tardará 1-2 días laborables más',
            removeMember: ({email, role}) => `eliminó al ${role} ${email}`,
            selectedForRandomAudit: 'fue seleccionado al azar para su revisión',
            share: ({to}) => `invitó al miembro ${to}`,
            takeControl: 'tomó el control',
            unshare: ({to}) => `eliminó al miembro ${to}`,
            updateRole: ({currentRole, email, newRole}) => `cambió el rol de ${email} a ${newRole} (antes ${currentRole})`,
            // The empty defaults turn a missing value into the "no value" case of
            // customFieldMessage, so "undefined" is not printed.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('el campo personalizado 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('el campo personalizado 2', email, newValue, previousValue),
            // Same message as selectedForRandomAudit, but with a Markdown link; use it only where
            // Markdown is rendered.
            selectedForRandomAuditMarkdown: () =>
                `fue [seleccionado al azar](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) para su revisión`,
        },
    },
    connectionSettings: 'Configuración de la conexión',
    genericAddCommentFailureMessage: 'Error inesperado al publicar el comentario. Por favor, inténtalo más tarde.',
    genericCreateReportFailureMessage: 'Error inesperado al crear este chat. Por favor, inténtalo más tarde.',
    genericUpdateReportFieldFailureMessage: 'Error inesperado al actualizar el campo. Por favor, inténtalo más tarde.',
    genericUpdateReportNameEditFailureMessage: 'Error inesperado al renombrar el informe. Por favor, inténtalo más tarde.',
    newReport: {
        createReport: 'Crear informe',
        // Stops after "en" because emptyReportConfirmationPromptLink finishes the sentence.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `¿Estás seguro de que quieres crear otro informe en ${workspaceName}? Encontrarás tus informes vacíos en`,
        emptyReportConfirmationPromptLink: 'Informes',
        emptyReportConfirmationTitle: 'Ya tienes un informe vacío',
        genericWorkspaceName: 'este espacio de trabajo',
    },
} satisfies TranslationTable['report'];
