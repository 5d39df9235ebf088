/*
 * Turns expenses into a CSV file, either as the direct reply to a download or as a file that
 * Valetor links to in a message. Both ways first settle which expenses are meant, from the named
 * IDs or else from the query. A template then decides whether a row stands for an expense or for a
 * report.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {canSeeReport, refuse} from '../../access';
import {fileAnswer} from '../../answers';
import {contactOf, dayToldTo, expensesOf, owedOn, partiesOf, reportOf, signOf, titleOf} from '../../books';
import {tellFromValetor} from '../../chats/tellFromValetor';
import type {Answer, Call} from '../../Command';
import {toCSV} from '../../files/csv';
import {findFiled} from '../expenses/changing/filed';
import {expensesToCSV, fieldColumnsOf} from '../expenses/exporting';
import {statusOf} from '../expenses/exporting/lines';
import {find} from './find';
import {readQuery} from './results';

const {EXPENSE_LEVEL, REPORT_LEVEL} = CONST.SEARCH.EXPORT_TEMPLATES;

/** The expenses that are named, by themselves or by their reports; with none named, all that the query finds. */
function expensesToExport(call: Call<'jsonQuery' | 'reportIDList' | 'transactionIDList'>): Transaction[] {
    const [reportIDs, transactionIDs] = [call.list('reportIDList'), call.list('transactionIDList')];
    // The query counts only when both lists are empty. As soon as one ID is named, the query is
    // not read.
    if (reportIDs.length + transactionIDs.length === 0) {
        return find(call, readQuery(call)).flatMap(({expenses}) => expenses);
    }
    // A named report that the account can't see refuses the whole export, rather than being left
    // out of the file without a word.
    const named = [
        ...reportIDs.flatMap((reportID) =>
            canSeeReport(call, reportID) ? expensesOf(call.service.world, reportID) : refuse('No such report'),
        ),
        ...transactionIDs.map((transactionID) => findFiled(call, transactionID).expense),
    ];
    // An expense that is named both by itself and through its report appears once, at the place
    // where it came first.
    return [...new Map(named.map((expense) => [expense.transactionID, expense])).values()];
}

function reportsToCSV({service: {world}, accountID, locale}: Call, expenses: Transaction[]): Answer {
    const headings = [
        'Report',
        'Report ID',
        'Workspace',
        'Status',
        'From',
        'To',
        'Expenses',
        'Total',
        'Reimbursable',
        'Currency',
        'Submitted',
        'Approved',
    ];
    // One expense is enough to bring in its report, and several of the same report bring it in
    // once. IDs for which no report is found drop out.
    const reports = [...new Set(expenses.map(({reportID}) => reportID))].flatMap((reportID) => reportOf(world, reportID) ?? []);
    const fields = fieldColumnsOf(world, reports);
    const rows = reports.map((report) => {
        // Cells must keep the order of the headings above. Count and sums come from the whole
        // report, even if only some of its expenses were chosen. Sums are divided by 100: a total
        // of 12345 with a sign of -1 shows as -123.45.
        const {fromID, toID} = partiesOf(world, report);
        return [
            titleOf(world, report),
            report.reportID,
            report.policyName,
            statusOf(report),
            contactOf(world, fromID),
            contactOf(world, toID),
            expensesOf(world, report.reportID).length,
            (signOf(report) * (report.total ?? 0)) / 100,
            owedOn(report) / 100,
            report.currency,
            dayToldTo(world, accountID, report.submitted),
            dayToldTo(world, accountID, report.approved),
            ...fields.cellsOf(report.reportID),
        ];
    });
    return fileAnswer('Tallivo.csv', 'text/csv; charset=utf-8', toCSV([[...headings, ...fields.headings], ...rows], locale));
}

/**
 * Templates share one signature, so sendExport can call whichever it finds by name.
 */
const TEMPLATES = new Map<string, typeof reportsToCSV>([
    [EXPENSE_LEVEL, expensesToCSV],
    [REPORT_LEVEL, reportsToCSV],
]);

export const downloadExport = (call: Call<'jsonQuery' | 'reportIDList' | 'transactionIDList'>) =>
    expensesToCSV(call, expensesToExport(call));

/** Valetor sends the file. Nobody waits for this reply, so Valetor also says when there is none. */
export function sendExport(call: Call<'jsonQuery' | 'reportIDList' | 'transactionIDList'>, templateName: string = EXPENSE_LEVEL) {
    const {service, accountID} = call;
    const expenses = expensesToExport(call);
    // An unknown template name leaves the file undefined. Then nothing is stored, and the message
    // names the template instead of giving a link.
    const file = TEMPLATES.get(templateName)?.(call, expenses).download;
    const address = file && service.files.add(file, {isPrivate: true});
    const html = file
        ? `Here is your export.<br /><br /><a href="${address}" data-tallivo-source="${address}">${file.name}</a>`
        : escapeText(`I have no template "${templateName}", so I could not make your export.`);
    tellFromValetor(call, accountID, html);
}
