/*
 * Turns expenses into a CSV table that is the answer itself, and a report into a PDF whose address
 * is delivered later. For the CSV, COLUMNS describes the fixed columns, and expensesToCSV gathers
 * what they read into one line per expense, then appends the columns that the reports' own fields
 * need. Which expenses go in is settled beforehand by exportToCSV, which also checks that the
 * caller may see them. The PDF path only prepares the key for the address and leaves the drawing
 * to drawReport.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {PlainField, Transaction} from '@src/types/lodex/expenses/Transaction';
import {canSeeReport, refuse} from '../../../access';
import {fileAnswer} from '../../../answers';
import {codesFrom, contactOf, expenseFor, expenseOf, expensesOf, partiesOf, reportOf, taxNameOf, titleOf} from '../../../books';
import type {Answer, Call} from '../../../Command';
import {toCSV, type Cell} from '../../../files/csv';
import type {World} from '../../../store/World';
import {codesOf, fieldColumnsOf} from './bookings';
import {moneyReportOf} from '../deciding/shared';
import {offerPDF} from '../../../files/Sheets';
import {drawReport} from './drawReport';
import {attendeeNamesOf, byDay, lineOf, statusOf} from './lines';

/**
 * COLUMNS is a Record over this union, so a name added here, or a new plain field, does not
 * compile until it has a column.
 */
type ColumnName =
    | PlainField
    | `customField${1 | 2}`
    | 'card'
    | 'stops'
    | 'glCode'
    | 'payrollCode'
    | 'tagGLCode'
    | `report${'Amount' | 'Currency' | 'Name' | 'ID'}`
    | 'created'
    | 'amount'
    | 'currency'
    | 'taxAmount'
    | 'taxRate'
    | 'workspace'
    | 'status'
    | 'from'
    | 'to';
/**
 * What lineOf gives, plus three values that need the world to be worked out and are added in
 * expensesToCSV.
 */
type Line = ReturnType<typeof lineOf> & {codes: ReturnType<typeof codesOf>; attendees: string; taxRate: string | undefined};
type Column = [heading: string, read: (line: Line, report: Report | undefined, world: World) => Cell];

/**
 * The order of these entries is the order of the columns, as Object.values follows it. Amounts are
 * divided from hundredths, so 1250 becomes 12.5. Cells about the report stay undefined for an
 * expense without one; this goes for the report amount too, since there would be no report
 * currency for it to be in.
 */
const COLUMNS: Record<ColumnName, Column> = {
    created: ['Date', ({day}) => day],
    merchant: ['Merchant', ({merchant}) => merchant],
    comment: ['Description', ({description}) => description],
    category: ['Category', ({category}) => category],
    tag: ['Tag', ({tag}) => tag],
    amount: ['Amount', ({amount}) => amount / 100],
    currency: ['Currency', ({currency}) => currency],
    taxAmount: ['Tax', ({tax}) => tax / 100],
    taxRate: ['Tax rate', ({taxRate}) => taxRate],
    reimbursable: ['Reimbursable', ({isReimbursable}) => (isReimbursable ? 'yes' : 'no')],
    billable: ['Billable', ({isBillable}) => (isBillable ? 'yes' : 'no')],
    attendees: ['Attendees', ({attendees}) => attendees],
    stops: ['Stops', ({stops}) => stops],
    customField1: ['Custom field 1', ({codes}) => codes.customField1],
    customField2: ['Custom field 2', ({codes}) => codes.customField2],
    reportAmount: ['Report amount', ({worth}, report) => report && worth / 100],
    reportCurrency: ['Report currency', (_line, report) => report?.currency],
    reportName: ['Report', (_line, report, world) => report && titleOf(world, report)],
    reportID: ['Report ID', (_line, report) => report?.reportID],
    workspace: ['Workspace', (_line, report) => report?.policyName],
    status: ['Status', (_line, report) => report && statusOf(report)],
    from: ['From', (_line, report, world) => report && contactOf(world, partiesOf(world, report).fromID)],
    to: ['To', (_line, report, world) => report && contactOf(world, partiesOf(world, report).toID)],
    card: ['Card', ({card}) => card],
    glCode: ['GL code', ({codes}) => codes.glCode],
    payrollCode: ['Payroll code', ({codes}) => codes.payrollCode],
    tagGLCode: ['Tag GL code', ({codes}) => codes.tagGLCode],
};

export function expensesToCSV({service: {world}, accountID, locale}: Call, expenses: Transaction[]): Answer {
    const columns = Object.values(COLUMNS);
    // Keyed by ID, so ten expenses on two reports leave two entries and fieldColumnsOf meets each
    // report once. Expenses on no report share the undefined key.
    const reports = new Map(expenses.map(({reportID}) => [reportID, reportOf(world, reportID)]));
    const fields = fieldColumnsOf(world, [...reports.values()]);
    // Codes, attendees and tax rate are read from the expense as passed in, whereas the line
    // itself is made from expenseFor, which takes the caller's account into account.
    const rows = byDay(expenses).map((expense) => {
        const report = reports.get(expense.reportID);
        const codes = codesOf(world, expense, report);
        const attendees = attendeeNamesOf(world, report, expense).join(', ');
        const taxRate = taxNameOf(world, codesFrom(world, {report, expense}), expense);
        const line = {...lineOf(expenseFor(world, accountID, expense), report), codes, attendees, taxRate};
        return [...columns.map(([, read]) => read(line, report, world)), ...fields.cellsOf(report?.reportID)];
    });
    // Must keep the same order as the rows above, fixed columns first and report fields after
    // them, or the headings would stand over the wrong cells.
    const headings = [...columns.map(([heading]) => heading), ...fields.headings];
    return fileAnswer('Tallivo.csv', 'text/csv; charset=utf-8', toCSV([headings, ...rows], locale));
}

/** A whole report, or without one the expenses that are named. */
export function exportToCSV(call: Call<'reportID' | 'transactionIDList'>): Answer {
    const {world} = call.service;
    const reportID = call.text('reportID');
    // An expense that does not exist and one on a report hidden from the caller get the same
    // refusal, so the reply does not tell them apart.
    const readNamed = (transactionID: string) => {
        const expense = expenseOf(world, transactionID);
        return expense && canSeeReport(call, expense.reportID ?? '') ? expense : refuse('No such expense');
    };
    // A report that the caller can see wins, and any list of expenses is then ignored. Otherwise
    // every named expense has to pass readNamed.
    return expensesToCSV(call, canSeeReport(call, reportID) ? expensesOf(world, reportID) : call.list('transactionIDList').map(readNamed));
}

/** Drawing takes a moment, so the file's address follows the reply as an update of its own. */
export function exportToPDF(call: Call<'reportID'>) {
    const {service, change, accountID} = call;
    const report = moneyReportOf(call, call.text('reportID'));
    const key = `${LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME}${report.reportID}`;
    // Cleared first, so that an address from an earlier export is not taken for the one now being
    // drawn.
    change.setOwn(accountID, key, null);
    // The first callback draws, the second stores the address under the same key. It writes
    // through `later` and not through this call's `change`.
    offerPDF(
        call,
        `report-${report.reportID}.pdf`,
        () => drawReport(service.world, report, accountID),
        (later, address) => later.setOwn(accountID, key, address),
    );
}
