/*
 * Supplies the Brazilian Portuguese texts for naming expense reports in a workspace, with plain
 * strings for labels and functions where a help link from CONST is needed.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The braces in the example strings, as in {report:id}, sit inside ordinary quotes, so they are
 * shown literally as formula samples and are not filled in here. Translate only the words before
 * them.
 */
export const reports = {
    // Being a function, it reads the help address when called, not while the module loads.
    customNameDescription: () =>
        `<muted-text>Escolha um nome personalizado para relatórios de despesas usando nossas <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas abrangentes</a>.</muted-text>`,
    customNameEmailPhoneExample: 'Email ou telefone do membro: {report:submit:from}',
    customNameInputLabel: 'Nome',
    customNameReportIDExample: 'ID do Relatório: {report:id}',
    customNameStartDateExample: 'Data de início do relatório: {report:startdate}',
    customNameTitle: 'Título padrão do relatório',
    customNameTotalExample: 'Total: {report:total}.',
    customNameWorkspaceNameExample: 'Nome do espaço de trabalho: {report:workspacename}',
    customReportNamesSubtitle: () =>
        `<muted-text>Personalize os títulos dos relatórios utilizando nossas <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas abrangentes</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Impedir que os membros alterem os nomes personalizados dos relatórios',
    reportsCustomTitleExamples: 'Exemplos:',
} satisfies TranslationTable['workspace']['reports'];
