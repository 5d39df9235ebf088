import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {buildOptimisticMovedTrackedExpenseAction, getSelfDMReport, isExpenseReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getMoneyRequestInformation} from '../create/getMoneyRequestInformation';
import type {MoneyRequestParams} from '../create/getMoneyRequestInformation';
import {addEntry} from '../create/newRecords';
import {getDeleteTrackExpenseInformation, getTrackExpenseActionableWhisper} from './getDeleteTrackExpenseInformation';

export type Resolution = 'submit' | 'categorize' | 'share';

/** Takes a tracked expense out of the user's own chat, and says in its thread where it went. */
// oxlint-disable-next-line eslint/max-params -- hands the removal its values one by one
function getConvertTrackedExpenseInformation(
    transactionID: string,
    whisperActionID: string | undefined,
    targetReportID: string | undefined,
    trackedAction: ReportAction,
    selfDMReportID: string,
    threadReportID: string | undefined,
    resolution: Resolution,
    isSelfDMArchived = false,
) {
    const removal = getDeleteTrackExpenseInformation(
        selfDMReportID,
        transactionID,
        trackedAction,
        isSelfDMArchived,
        false,
        true,
        whisperActionID,
        resolution,
    );
    const moved = buildOptimisticMovedTrackedExpenseAction(threadReportID, targetReportID ?? CONST.REPORT.UNREPORTED_REPORT_ID);
    // A thread that begins with the move goes with it when it is refused.
    const errors = trackedAction.childReportID ? errorWithTranslationKey('iou.error.genericEditFailureMessage') : undefined;
    const told = threadReportID ? addEntry(threadReportID, moved, errors) : {};
    return {lodexData: joinUpdates(removal, told), modifiedExpenseReportActionID: moved.reportActionID};
}

/**
 * The lists and parameters with which the tracked expense that the fields link to goes onto a report. A refusal leaves nothing there:
 * the expense is back in the user's own chat, with the error.
 */
export function buildTrackedMove(params: MoneyRequestParams, resolution: Resolution) {
    const fields = params.transactionParams;
    const {linkedTrackedExpenseReportAction: trackedAction, linkedTrackedExpenseReportID: selfDMID = getSelfDMReport()?.reportID} = fields;
    const tracked = getTransaction(getLinkedTransactionID(trackedAction));
    if (!trackedAction || !tracked || !selfDMID) {
        return undefined;
    }
    const {transactionID} = tracked;
    const whisperID = fields.actionableWhisperReportActionID ?? getTrackExpenseActionableWhisper(transactionID, selfDMID)?.reportActionID;
    const information = getMoneyRequestInformation({
        ...params,
        existingTransaction: tracked,
        existingTransactionID: transactionID,
        errors: null,
    });
    const {ids} = information;
    const {lodexData, modifiedExpenseReportActionID} = getConvertTrackedExpenseInformation(
        transactionID,
        whisperID,
        ids.moneyRequestReportID,
        trackedAction,
        selfDMID,
        ids.transactionThreadReportID,
        resolution,
        fields.isLinkedTrackedExpenseReportArchived,
    );
    return {
        ...information,
        parameters: {
            ...information.parameters,
            actionableWhisperReportActionID: whisperID,
            modifiedExpenseReportActionID,
        },
        lodexData: joinUpdates({isUndoneWhole: true}, lodexData, information.lodexData),
    };
}

export type TrackedMove = NonNullable<ReturnType<typeof buildTrackedMove>>;

/** Submits a tracked expense to a person or a workspace. */
export function convertTrackedExpenseToRequest({iouReport, parameters, lodexData}: TrackedMove) {
    const command = isExpenseReport(iouReport)
        ? WRITE_COMMANDS.ADD_TRACKED_EXPENSE_TO_POLICY
        : WRITE_COMMANDS.CONVERT_TRACKED_EXPENSE_TO_REQUEST;
    void write(command, parameters, lodexData);
}
