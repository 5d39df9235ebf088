/*
 * Stores the user's answer in a whisper and sends it to the service. The two mention resolvers
 * build the update for their question and pass it to a shared function, which adds the
 * recalculated last message of the report and the data for a refusal. Dismissing the expense offer
 * goes its own way and leaves the report's last message alone. A refusal sets the resolution back
 * to null, which leaves the question unanswered again.
 */
import {mergeUpdate} from '@lodex';
import type {LodexUpdate} from '@lodex/types';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, getReport, optimisticReportLastData} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getLastMessageFields} from './lastMessageFields';

/** Answers to what the client asks one person only. The question comes back when the service refuses. */

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

type AnswerCommand =
    | typeof WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER
    | typeof WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER;

/**
 * What differs between the callers. The resolution appears here and inside the update, and the two
 * have to be the same.
 */
interface Answer {
    resolution: string;
    /** Writes the resolution into the question. */
    answer: LodexUpdate;
    isReportArchived: boolean;
}

function answerWhisper(
    command: AnswerCommand,
    reportID: string | undefined,
    reportAction: ReportAction | undefined,
    {resolution, answer, isReportArchived}: Answer,
) {
    // Guards the callers as well, since they build their update before knowing whether the report
    // and the action exist.
    if (!reportID || !reportAction || !getReportActionMessage(reportAction)) {
        return;
    }
    const {reportActionID} = reportAction;
    // Read before the write, so that the failure data holds the last message as it was before the
    // answer.
    const report = getReport(reportID);
    // Only used to work out the last message as if the question were already answered; what gets
    // stored is `answer`.
    const change = {[reportActionID]: {originalMessage: {resolution}}};
    // There is no success data because the optimistic update sets no pending state that would need
    // clearing.
    void write(
        command,
        {reportActionID, resolution},
        {
            optimisticData: [
                answer,
                mergeUpdate(
                    `${REPORT}${reportID}`,
                    optimisticReportLastData(reportID, change, canUserPerformWriteAction(report, isReportArchived)),
                ),
            ],
            failureData: [
                mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {originalMessage: {resolution: null}}}),
                mergeUpdate(`${REPORT}${reportID}`, getLastMessageFields(report)),
            ],
        },
    );
}

/** Somebody was mentioned who is not in the room: invite them or leave it. */
export function resolveActionableMentionWhisper(
    reportID: string | undefined,
    reportAction: ReportAction | undefined,
    resolution: 'invited' | 'inviteToSubmitExpense' | 'nothing' | 'done',
    isReportArchived = false,
) {
    // With a missing action the key is an empty string, but `answerWhisper` returns before such an
    // update is used.
    const answer = mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportAction?.reportActionID ?? '']: {originalMessage: {resolution}}});
    answerWhisper(WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER, reportID, reportAction, {resolution, answer, isReportArchived});
}

/** A room was mentioned that does not exist: create it or leave it. */
export function resolveActionableReportMentionWhisper(
    reportID: string | undefined,
    reportAction: ReportAction | undefined,
    resolution: 'created' | 'nothing',
    isReportArchived = false,
) {
    // Like the mention above, this may be built from missing arguments and is then dropped by the
    // check in `answerWhisper`.
    const answer = mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportAction?.reportActionID ?? '']: {originalMessage: {resolution}}});
    answerWhisper(WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER, reportID, reportAction, {resolution, answer, isReportArchived});
}

/** The offer to do something with an expense that is only tracked is not taken. */
export function dismissTrackExpenseActionableWhisper(reportID: string | undefined, reportAction: ReportAction | undefined) {
    if (!reportID || !reportAction || !getReportActionMessage(reportAction)) {
        return;
    }
    const {reportActionID} = reportAction;
    const key = `${REPORT_ACTIONS}${reportID}` as const;
    // The resolution is written locally only; the request carries just the action's ID, as the
    // command itself says that the offer was dismissed.
    void write(
        WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER,
        {reportActionID},
        {
            optimisticData: [mergeUpdate(key, {[reportActionID]: {originalMessage: {resolution: 'nothing'}}})],
            failureData: [mergeUpdate(key, {[reportActionID]: {originalMessage: {resolution: null}}})],
        },
    );
}
