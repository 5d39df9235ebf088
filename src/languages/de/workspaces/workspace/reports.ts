/*
 * Holds the German texts for naming expense reports: labels, example formulas and two descriptions
 * that link to the same help page.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Braces such as {report:id} sit in ordinary quotes, so they are shown literally as formula
 * samples; translating what is inside them would make the examples wrong.
 */
export const reports = {
    // The help address comes from the shared constant, so it is not repeated per language.
    customNameDescription: () =>
        `<muted-text>Wählen Sie mit unseren <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">umfangreichen Formeln</a> einen eigenen Namen für Spesenabrechnungen.</muted-text>`,
    customNameEmailPhoneExample: 'E-Mail oder Telefon des Mitglieds: {report:submit:from}',
    customNameInputLabel: 'Name',
    customNameReportIDExample: 'Report-ID: {report:id}',
    customNameStartDateExample: 'Berichtsstartdatum: {report:startdate}',
    customNameTitle: 'Standardberichtstitel',
    customNameTotalExample: 'Gesamt: {report:total}.',
    customNameWorkspaceNameExample: 'Name des Arbeitsbereichs: {report:workspacename}',
    // The separable verb "anpassen" ends inside the link, so "an" belongs to the anchor text.
    customReportNamesSubtitle: () =>
        `<muted-text>Passen Sie Berichtstitel mit unseren <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">umfangreichen Formeln an</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Mitglieder daran hindern, benutzerdefinierte Berichtsnamen zu ändern',
    reportsCustomTitleExamples: 'Beispiele:',
} satisfies TranslationTable['workspace']['reports'];
