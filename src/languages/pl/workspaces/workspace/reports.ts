/*
 * Supplies the Polish wording for setting a default report title from formulas, combining fixed
 * example strings with two functions that build a help link.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The brace parts in the examples, such as {report:id}, are literal formula text inside ordinary
 * quotes, not template substitutions. Translate only the words before them; a translated token
 * would show users a formula that differs from the real one.
 */
export const reports = {
    // Being a function, this reads the help address from CONST when called rather than while the
    // module loads. The result is HTML-style markup, so it needs a renderer that understands the
    // muted-text and anchor tags.
    customNameDescription: () =>
        `<muted-text>Wybierz własną nazwę raportów wydatków, korzystając z naszych <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">rozbudowanych formuł</a>.</muted-text>`,
    customNameEmailPhoneExample: 'Email lub telefon członka: {report:submit:from}',
    customNameInputLabel: 'Nazwa',
    customNameReportIDExample: 'ID raportu: {report:id}',
    customNameStartDateExample: 'Data rozpoczęcia raportu: {report:startdate}',
    customNameTitle: 'Domyślny tytuł raportu',
    customNameTotalExample: 'Suma: {report:total}.',
    customNameWorkspaceNameExample: 'Nazwa przestrzeni roboczej: {report:workspacename}',
    // Links to the same CONST address as customNameDescription but talks about adjusting report
    // titles, so a changed address reaches both while a wording change must be made in each.
    customReportNamesSubtitle: () =>
        `<muted-text>Dostosuj tytuły raportów, korzystając z naszych <a href="${CONST.CUSTOM_REPORT_NAME_HELP_URL}">rozbudowanych formuł</a>.</muted-text>`,
    preventMembersFromChangingCustomNamesTitle: 'Nie pozwalaj członkom zmieniać nazw raportów',
    reportsCustomTitleExamples: 'Przykłady:',
} satisfies TranslationTable['workspace']['reports'];
