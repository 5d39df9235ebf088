/*
 * Supplies the Italian wording for default report titles, with static labels and two functions
 * that build help text around the same link constant.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The braces in examples such as {report:id} have no dollar sign and sit in ordinary quotes, so
 * they reach the user literally as formula samples. Translate the words around them, not the
 * formula.
 */
export const reports = {
    // Returns markup, so it has to be rendered rather than shown as plain text. The link is read
    // from CONST when the function is called, not when the module loads.
    customNameDescription: () =>
        `<muted-text>Scegli un nome personalizzato per i report di spesa con le nostre <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">numerose formule</a>.</muted-text>`,
    customNameEmailPhoneExample: 'Email o telefono del membro: {report:submit:from}',
    customNameInputLabel: 'Nome',
    customNameReportIDExample: 'ID report: {report:id}',
    customNameStartDateExample: 'Data di inizio del report: {report:startdate}',
    customNameTitle: 'Titolo predefinito del report',
    customNameTotalExample: 'Totale: {report:total}.',
    customNameWorkspaceNameExample: 'Nome dello spazio di lavoro: {report:workspacename}',
    // Uses the same help link as customNameDescription, so changing that constant moves both.
    customReportNamesSubtitle: () =>
        `<muted-text>Personalizza i titoli dei report con le nostre <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">numerose formule</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Impedisci ai membri di cambiare i nomi personalizzati dei report',
    reportsCustomTitleExamples: 'Esempi:',
} satisfies TranslationTable['workspace']['reports'];
