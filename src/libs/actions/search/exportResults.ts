/*
 * Asks the service for exports of search results or of a single report, and builds the list of
 * layouts to choose from. A selection passes through `toParameters`, which turns the query and the
 * chosen IDs into request fields. Those go either to a direct download or into a queued write. The
 * name, type and workspace ID of a chosen layout are sent along as `getExportTemplates` has set
 * them.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {translateLocal} from '@src/libs/formats/Localize';
import {downloadCSV} from '@src/libs/actions/expenses/exportReport';
import {getReportTransactions, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {readResults} from '@src/libs/search/SearchUIUtils/results';
import {write} from '@src/libs/server/API';
import type {ExportTemplate} from '@src/types/lodex/expenses/ExportTemplate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {SearchQueryJSON} from '@src/types/lodex/Search';

const {INTEGRATIONS, IN_APP} = CONST.EXPORT_TEMPLATE_TYPES;
const {EXPENSE_LEVEL, REPORT_LEVEL} = CONST.SEARCH.EXPORT_TEMPLATES;
/** The layout of the basic export, which has an entry of its own. */
const DEFAULT_LAYOUT = 'Default CSV';

/** With both lists empty, everything that the query finds. */
export interface ExportedItems {
    queryJSON: SearchQueryJSON;
    reportIDList: readonly string[];
    transactionIDList: readonly string[];
}

/** A report is named only when all of its expenses are, as far as the store or the results know them. */
function toParameters({queryJSON, reportIDList, transactionIDList}: ExportedItems) {
    // Expenses known only from the results count as well, so the snapshot has to be looked up
    // under this query's hash.
    const {expensesByReport} = readResults(Lodex.getCached(`${LODEXKEYS.DARUZUZION.SNAPSHOT}${queryJSON.hash}`)?.data);
    const named = new Set(transactionIDList);
    // With expenses A and B and only A named, the report is left out and A still goes by its own
    // ID. An expense that is being deleted need not be named. A report without known expenses
    // passes, as there is none to miss.
    const isWhole = (reportID: string) =>
        [...getReportTransactions(reportID), ...(expensesByReport.get(reportID) ?? [])].every(
            (expense) => isTransactionPendingDelete(expense) || named.has(expense.transactionID),
        );
    // Report IDs are sent once even if given twice. Empty lists become empty strings.
    return {
        query: queryJSON.inputQuery,
        jsonQuery: JSON.stringify(queryJSON),
        reportIDList: [...new Set(reportIDList)].filter(isWhole).join(','),
        transactionIDList: transactionIDList.join(','),
    };
}

export const exportSearchItemsToCSV = (items: ExportedItems, onDownloadFailed: () => void) =>
    downloadCSV(WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV, toParameters(items), onDownloadFailed);

/** The service makes the file, and Valetor sends it. */
export function queueExportSearchItemsToCSV(items: ExportedItems) {
    void write(WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_ITEMS_TO_CSV, toParameters(items));
}

export function queueExportSearchWithTemplate(items: ExportedItems, {templateName, type, policyID}: ExportTemplate) {
    void write(WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE, {...toParameters(items), templateName, templateType: type, policyID});
}

export function queueExportReportWithTemplate(reportID: string, {templateName, type, policyID}: ExportTemplate) {
    // One report is named directly, so the query is an empty object and the check for whole
    // reports is not made.
    void write(WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE, {
        jsonQuery: '{}',
        reportIDList: reportID,
        templateName,
        templateType: type,
        policyID,
    });
}

export function getExportTemplates(
    integrationTemplates: readonly ExportTemplate[],
    accountLayouts: Record<string, ExportTemplate>,
    translate: typeof translateLocal,
    policy?: Policy,
    shouldIncludeReportLevel = true,
): ExportTemplate[] {
    // Built-in layouts come first, then those of integrations, the account and the workspace. Name
    // and type are written after the spread, so they win over what a layout brings along.
    // Integration templates go by their name, the other custom ones by the key they are stored
    // under.
    const templates: ExportTemplate[] = [
        {templateName: EXPENSE_LEVEL, name: translate('export.expenseLevelExport'), type: INTEGRATIONS},
        ...(shouldIncludeReportLevel
            ? [{templateName: REPORT_LEVEL, name: translate('export.reportLevelExport'), type: INTEGRATIONS}]
            : []),
        ...integrationTemplates.map((template) => ({...template, templateName: template.name, type: INTEGRATIONS})),
        ...Object.entries(accountLayouts).flatMap(([templateName, layout]) =>
            layout.name === DEFAULT_LAYOUT ? [] : [{...layout, templateName, type: IN_APP}],
        ),
        ...Object.entries(policy?.exportLayouts ?? {}).map(([templateName, layout]) => ({
            ...layout,
            templateName,
            description: policy?.name,
            policyID: policy?.id,
            type: IN_APP,
        })),
    ];
    // The empty description comes before the spread, so a template's own one replaces it.
    return templates.map((template) => ({description: '', ...template}));
}
