/*
 * Binds four export commands to their handlers, each behind a check of what the caller may see.
 * The accounting commands go through several reports one by one, while CSV and PDF are handed over
 * whole.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {allow, either, seesExpense, seesReport} from '../../../access';
import type {Call, Handlers} from '../../../Command';
import {fieldsAt, listOf, textOf} from '../../../store/records';
import {exportToAccounting, markAsExported} from './accounting';
import {exportToCSV, exportToPDF} from './files';

export {fieldColumnsOf} from './bookings';
export {expensesToCSV} from './files';

/**
 * Both the access check and the handler read the entries through this, so the reports that are
 * checked are the ones that get marked.
 */
const marksOf = ({json}: Call<'data'>) => listOf(json('data'));

export const exportingHandlers: Handlers = {
    [WRITE_COMMANDS.REPORT_EXPORT]: allow(seesReport('reportIDList'), (call) => {
        // Maps a report's ID to the ID that the client chose for its new action.
        const entryIDs = fieldsAt(call.json('optimisticReportActions'));
        for (const reportID of call.list('reportIDList')) {
            exportToAccounting(call, reportID, call.text('connectionName'), textOf(entryIDs[reportID]));
        }
    }),
    [WRITE_COMMANDS.MARK_AS_EXPORTED]: allow(
        seesReport((call) => marksOf(call).map(({reportID}) => textOf(reportID))),
        (call) => {
            for (const {reportID, label, optimisticReportActionID} of marksOf(call)) {
                markAsExported(call, textOf(reportID), textOf(label), textOf(optimisticReportActionID));
            }
        },
    ),
    [WRITE_COMMANDS.EXPORT_REPORT_TO_CSV]: allow(either(seesReport(), seesExpense('transactionIDList')), exportToCSV),
    [WRITE_COMMANDS.EXPORT_REPORT_TO_PDF]: allow(seesReport(), exportToPDF),
};
