/*
 * Gathers the handlers for changing saved expenses into one table from command to handler. The
 * handlers for edits and maps come ready made and are spread in first, and the others are wrapped
 * here in allow with the check that must pass before they run. Updating and reverting a split
 * share one handler, changeSplit, which is left to work from the call.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {allow, noLimitedDelegate, ownsReport, seesExpense} from '../../../access';
import type {Handlers} from '../../../Command';
import {editHandlers} from './edits';
import {mapHandlers} from './maps';
import {dismissDuplicates, markAsCash, mergeDuplicates, mergeExpenses, resolveDuplicates} from './merging';
import {deleteReport, moveExpenses} from './moving';
import {detachReceipt, replaceReceipt} from './receipts';
import {deleteExpense, restoreReport} from './removing';
import {changeSplit, splitExpense} from './splitting';

/** What may be done to an expense depends on its report's state, so each checks that as it finds the expense. */
export const changingHandlers: Handlers = {
    ...editHandlers,
    ...mapHandlers,
    [WRITE_COMMANDS.REPLACE_RECEIPT]: allow(seesExpense(), replaceReceipt),
    [WRITE_COMMANDS.DETACH_RECEIPT]: allow(seesExpense(), detachReceipt),
    [WRITE_COMMANDS.DELETE_MONEY_REQUEST]: allow(seesExpense(), (call) => {
        // The expense goes first, and what restoreReport returns for the report named as emptied
        // is the handler's answer.
        deleteExpense(call, call.text('transactionID'));
        return restoreReport(call, call.text('emptiedReportID'));
    }),
    [WRITE_COMMANDS.DELETE_APP_REPORT]: allow(ownsReport(), deleteReport),
    [WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT]: allow(seesExpense('transactionList'), moveExpenses),
    [WRITE_COMMANDS.SPLIT_TRANSACTION]: allow(seesExpense(), splitExpense),
    [WRITE_COMMANDS.UPDATE_SPLIT_TRANSACTION]: allow(seesExpense(), changeSplit),
    [WRITE_COMMANDS.REVERT_SPLIT_TRANSACTION]: allow(seesExpense(), changeSplit),
    [WRITE_COMMANDS.MERGE_TRANSACTION]: allow(seesExpense(), mergeExpenses),
    [WRITE_COMMANDS.MERGE_DUPLICATES]: allow(seesExpense(), mergeDuplicates),
    [WRITE_COMMANDS.RESOLVE_DUPLICATES]: allow(seesExpense(), noLimitedDelegate, resolveDuplicates),
    [WRITE_COMMANDS.DISMISS_VIOLATION]: allow(seesExpense('transactionIDList'), dismissDuplicates),
    [WRITE_COMMANDS.MARK_AS_CASH]: allow(seesExpense(), markAsCash),
};
