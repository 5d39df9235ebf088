/*
 * Holds the Spanish texts for default report titles, including sample formulas the user can copy
 * and two descriptions that link to the formula help page.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Parts such as `{report:id}` sit in ordinary quotes with no dollar sign, so they are literal text
 * and not interpolation. They show formula syntax and must not be translated; only the words
 * before them are.
 */
export const reports = {
    customNameDescription: () =>
        `<muted-text>Elige un nombre personalizado para los informes de gastos con nuestras <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">fórmulas variadas</a>.</muted-text>`,
    customNameEmailPhoneExample: 'Correo electrónico o teléfono del miembro: {report:submit:from}',
    customNameInputLabel: 'Nombre',
    customNameReportIDExample: 'ID del informe: {report:id}',
    customNameStartDateExample: 'Fecha de inicio del informe: {report:startdate}',
    customNameTitle: 'Título de informe predeterminado',
    customNameTotalExample: 'Total: {report:total}.',
    customNameWorkspaceNameExample: 'Nombre del espacio de trabajo: {report:workspacename}',
    // Shares its help link with `customNameDescription`, so changing that one constant updates
    // both texts.
    customReportNamesSubtitle: () =>
        `<muted-text>Personaliza los títulos de los informes con nuestras <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">amplias fórmulas</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Impedir que los miembros cambien los nombres personalizados de los informes',
    reportsCustomTitleExamples: 'Ejemplos:',
} satisfies TranslationTable['workspace']['reports'];
