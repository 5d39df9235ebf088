/*
 * Words a report's activity in Portuguese, along with errors and prompts for creating and updating
 * reports. Most entries under type start with a lower-case verb and no subject, so a name has to
 * precede them; leftWorkspace brings its own. Roles pass through roleName before they are shown,
 * and the two custom field entries share customFieldMessage.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';
import {roleName} from '../shell/wording';

/**
 * Picks the verb by which values are empty. A new "10" after "5" gives "alterou" with both values,
 * a new "10" after nothing gives "definiu", and an empty new value gives "removeu", with the
 * earlier value in brackets if there was one.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // Tested first, because an empty new value would otherwise be reported as a change to empty
    // quotation marks.
    if (!newValue) {
        return `removeu o ${fieldName} de ${email}${previousValue ? ` (antes "${previousValue}")` : ''}`;
    }
    return previousValue
        ? `alterou o ${fieldName} de ${email} para "${newValue}" (antes "${previousValue}")`
        : `definiu o ${fieldName} de ${email} como "${newValue}"`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: 'Credenciais inválidas. Por favor, verifique a configuração da sua conexão.',
        },
        type: {
            addEmployee: ({email, role}) => `adicionou ${email} como ${roleName(role)}`,
            changeField: ({fieldName, newValue, oldValue}) => `alterou ${fieldName} para "${newValue}" (antes "${oldValue}")`,
            // For a field that had no earlier value; changeField would end with an empty "antes"
            // there.
            changeFieldEmpty: ({fieldName, newValue}) => `definiu ${fieldName} como "${newValue}"`,
            exportedToCSV: 'exportou para CSV',
            exportedToIntegration: {
                automatic: ({label}) => `exportou para ${label}`,
                // Stops at "via" because it is the first of three pieces. In numbered order they
                // read "exportou para X via configurações de contabilidade e criou um registro
                // para", after which one of the two expense link labels fits.
                automaticActionOne: ({label}) => `exportou para ${label} via`,
                automaticActionThree: 'e criou um registro para',
                automaticActionTwo: 'configurações de contabilidade',
                manual: ({label}) => `marcou este relatório como exportado manualmente para ${label}.`,
                nonReimbursableLink: 'despesas de cartão corporativo',
                pending: ({label}) => `começou a exportar este relatório para ${label}...`,
                reimburseableLink: 'despesas do próprio bolso',
            },
            // The error is optional: "Timeout" appears quoted in brackets after the label, while
            // an empty or missing message leaves no empty brackets behind. The result is HTML with
            // a link to the settings.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `houve um problema ao sincronizar com ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Por favor, corrija-o nas <a href="${workspaceAccountingLink}">configurações do espaço de trabalho</a>.`,
            // The link goes inside the quotation marks, after errorMessage. Without linkText the
            // whole link is dropped, even when linkURL is given.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `não conseguiu exportar este relatório para ${label} ("${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}")`,
            leftTheChat: 'saiu do chat',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} saiu do espaço de trabalho`,
            managerAttachReceipt: 'adicionou um recibo',
            managerDetachReceipt: 'removeu um recibo',
            // Currency and amount are joined directly, so "R$" and "50" give "R$50"; any space has
            // to come with the values.
            markedReimbursedFromIntegration: ({amount, currency}) =>
                `pagou ${currency}${amount} em outro lugar, conforme registrado pela integração contábil`,
            outdatedBankAccount: 'não conseguiu processar o pagamento por um problema na conta bancária do pagador',
            reimbursementACHBounce: 'não conseguiu processar o pagamento por um problema na conta bancária',
            reimbursementACHCancelled: 'cancelou o pagamento',
            reimbursementAccountChanged: 'não conseguiu processar o pagamento porque o pagador trocou de conta bancária',
            reimbursementDelayed: 'processou o pagamento, que levará mais 1-2 dias úteis',
            removeMember: ({email, role}) => `removeu ${email} (${roleName(role)})`,
            selectedForRandomAudit: 'foi selecionado aleatoriamente para revisão',
            share: ({to}) => `convidou o membro ${to}`,
            takeControl: 'assumiu o controle',
            unshare: ({to}) => `removeu o membro ${to}`,
            // The new role is named first and the current one follows in brackets, both through
            // roleName.
            updateRole: ({currentRole, email, newRole}) =>
                `alterou a função de ${email} para ${roleName(newRole)} (antes ${roleName(currentRole)})`,
            // The defaults turn missing values into empty strings, which customFieldMessage reads
            // as "no value".
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('campo personalizado 1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('campo personalizado 2', email, newValue, previousValue),
            // Uses Markdown link syntax where selectedForRandomAudit is plain text, so it has to
            // go through a Markdown renderer.
            selectedForRandomAuditMarkdown: () =>
                `foi [selecionado aleatoriamente](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL}) para revisão`,
        },
    },
    connectionSettings: 'Configurações da conexão',
    genericAddCommentFailureMessage: 'Erro inesperado ao publicar o comentário. Por favor, tente novamente mais tarde.',
    genericCreateReportFailureMessage: 'Erro inesperado ao criar este chat. Por favor, tente novamente mais tarde.',
    genericUpdateReportFieldFailureMessage: 'Erro inesperado ao atualizar o campo. Por favor, tente novamente mais tarde.',
    genericUpdateReportNameEditFailureMessage: 'Erro inesperado ao renomear o relatório. Por favor, tente novamente mais tarde.',
    newReport: {
        createReport: 'Criar relatório',
        // Ends at "estão em" so that the link text "Relatórios" can complete the sentence.
        // genericWorkspaceName fits as workspaceName when there is no name to show, giving "em seu
        // espaço de trabalho".
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `Tem certeza de que deseja criar outro relatório em ${workspaceName}? Seus relatórios vazios estão em`,
        emptyReportConfirmationPromptLink: 'Relatórios',
        emptyReportConfirmationTitle: 'Você já tem um relatório vazio',
        genericWorkspaceName: 'seu espaço de trabalho',
    },
} satisfies TranslationTable['report'];
