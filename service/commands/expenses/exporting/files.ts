import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {canSeeReport, refuse} from '../../../access';
import {fileAnswer} from '../../../answers';
import {expenseOf, expensesOf, loginOf, reportOf} from '../../../books';
import type {Answer, Call} from '../../../Command';
import {toCSV} from '../../../files/csv';
import type {World} from '../../../store/World';
import {moneyReportOf} from '../deciding/shared';
import {offerPDF} from '../../../files/Sheets';
import {drawReport} from './drawReport';
import {byDay, lineOf, statusOf} from './lines';

const HEADINGS = [
    'Date',
    'Merchant',
    'Description',
    'Category',
    'Tag',
    'Amount',
    'Currency',
    'Tax',
    'Reimbursable',
    'Billable',
    'Report amount',
    'Report currency',
    'Report',
    'Report ID',
    'Status',
    'From',
];

export function expensesToCSV(world: World, expenses: Transaction[]): Answer {
    const rows = byDay(expenses).map((expense) => {
        const report = reportOf(world, expense.reportID);
        const {day, merchant, description, category, tag, amount, currency, tax, worth, isReimbursable, isBillable} = lineOf(
            expense,
            report,
        );
        const ofReport = report
            ? [worth / 100, report.currency, report.reportName, report.reportID, statusOf(report), loginOf(world, report.ownerAccountID)]
            : Array<string>(6).fill('');
        return [
            day,
            merchant,
            description,
            category,
            tag,
            amount / 100,
            currency,
            tax / 100,
            isReimbursable ? 'yes' : 'no',
            isBillable ? 'yes' : 'no',
            ...ofReport,
        ];
    });
    return fileAnswer('Tallivo.csv', 'text/csv; charset=utf-8', toCSV([HEADINGS, ...rows]));
}

/** A whole report, or without one the expenses that are named. */
export function exportToCSV(call: Call): Answer {
    const {world} = call.service;
    const reportID = call.text('reportID');
    const readNamed = (transactionID: string) => {
        const expense = expenseOf(world, transactionID);
        return expense && canSeeReport(call, expense.reportID ?? '') ? expense : refuse('No such expense');
    };
    return expensesToCSV(world, canSeeReport(call, reportID) ? expensesOf(world, reportID) : call.list('transactionIDList').map(readNamed));
}

/** Drawing takes a moment, so the file's address follows the reply as an update of its own. */
export function exportToPDF(call: Call) {
    const {service, change, accountID} = call;
    const report = moneyReportOf(call, call.text('reportID'));
    const key = `${LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME}${report.reportID}`;
    change.setOwn(accountID, key, null);
    offerPDF(
        call,
        `report-${report.reportID}.pdf`,
        () => drawReport(service.world, report),
        (later, address) => later.setOwn(accountID, key, address),
    );
}
