/*
 * Holds the English text for default report titles, with sample formulas such as {report:total},
 * which are plain text here and are not evaluated.
 */
import CONST from '@src/constants/CONST';

export const reports = {
    // Called rather than read as a string, so the help URL is looked up from CONST on each call.
    customNameDescription: () =>
        `<muted-text>Choose a custom name for expense reports using our <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">extensive formulas</a>.</muted-text>`,
    customNameEmailPhoneExample: 'Member’s email or phone: {report:submit:from}',
    customNameInputLabel: 'Name',
    customNameReportIDExample: 'Report ID: {report:id}',
    customNameStartDateExample: 'Report start date: {report:startdate}',
    customNameTitle: 'Default report title',
    customNameTotalExample: 'Total: {report:total}.',
    customNameWorkspaceNameExample: 'Workspace name: {report:workspacename}',
    // Shares its link with customNameDescription; only the lead-in wording differs.
    customReportNamesSubtitle: () =>
        `<muted-text>Customize report titles using our <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">extensive formulas</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Prevent members from changing custom report names',
    reportsCustomTitleExamples: 'Examples:',
};
