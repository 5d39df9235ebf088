/*
 * Holds the Dutch text for naming expense reports, including sample formulas. The samples are
 * plain quoted strings, so a part such as {report:id} stays in the output literally and must not
 * be translated or turned into a template expression.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const reports = {
    customNameDescription: () =>
        `<muted-text>Kies een aangepaste naam voor onkostendeclaraties met behulp van onze <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">uitgebreide formules</a>.</muted-text>`,
    customNameEmailPhoneExample: 'E-mail of telefoonnummer van lid: {report:submit:from}',
    customNameInputLabel: 'Naam',
    customNameReportIDExample: 'Rapport-ID: {report:id}',
    customNameStartDateExample: 'Rapport startdatum: {report:startdate}',
    customNameTitle: 'Standaard rapporttitel',
    customNameTotalExample: 'Totaal: {report:total}.',
    customNameWorkspaceNameExample: 'Werkruimte naam: {report:workspacename}',
    // Shares its link target with customNameDescription through the same constant, so a changed
    // help address reaches both sentences without touching the translations.
    customReportNamesSubtitle: () =>
        `<muted-text>Pas rapporttitels aan met behulp van onze <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">uitgebreide formules</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Voorkomen dat leden aangepaste rapportnamen wijzigen',
    reportsCustomTitleExamples: 'Voorbeelden:',
} satisfies TranslationTable['workspace']['reports'];
