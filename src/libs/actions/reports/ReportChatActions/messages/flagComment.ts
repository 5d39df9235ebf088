/*
 * Flags a message for moderation, and the chosen severity decides how much changes locally. A
 * pending decision only annotates the message, while any other one also blanks it and recalculates
 * the report's last message. That same distinction governs the failure data, so the report's
 * fields are put back only if they were changed. The error left by a refusal is the one that the
 * next flag clears.
 */
import {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {getReportActionMessage} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, optimisticReportLastData} from '@src/libs/reports/ReportUtils';
import {isDevelopment} from '@src/libs/platform/Environment';
import {write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getLastMessageFields} from './lastMessageFields';
import {forgetRefusals, REFUSED} from './refusals';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {MODERATOR_DECISION_PENDING: PENDING} = CONST.MODERATION;

export type FlagSeverity = keyof typeof CONST.MODERATION.DECISION_BY_SEVERITY;

/** Reports a message to the moderators. For all but the mildest reasons it is hidden at once. */
export function flagComment(reportAction: ReportAction, severity: FlagSeverity, report: Report, isReportArchived = false) {
    const {reportID} = report;
    const {reportActionID} = reportAction;
    const fragment = getReportActionMessage(reportAction);
    if (!fragment) {
        return;
    }
    const decision = CONST.MODERATION.DECISION_BY_SEVERITY[severity];
    const isHidden = decision !== PENDING;
    // Hiding empties the content but keeps the remaining fields of the fragment. In the pending
    // case a decision already on the message is kept: with one present, the new pending decision
    // is not written over it.
    const flagged = isHidden
        ? {...fragment, moderationDecision: {decision}, translationKey: undefined, html: '', text: '', type: 'COMMENT', isEdited: true}
        : {...fragment, moderationDecision: fragment.moderationDecision ?? {decision}};
    // Serves as the stored update and as input for recalculating the last message, so both start
    // from the same state.
    const change = {[reportActionID]: {pendingAction: 'update' as const, message: [flagged], ...forgetRefusals(reportAction)}};
    const actionsKey = `${REPORT_ACTIONS}${reportID}` as const;
    const reportKey = `${REPORT}${reportID}` as const;
    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    // Must be this text, because `forgetRefusals` finds its errors by comparing with it.
    const errors = errorWithTranslationKey(REFUSED);
    void write(
        WRITE_COMMANDS.FLAG_COMMENT,
        {severity, reportActionID, isDevRequest: isDevelopment()},
        {
            optimisticData: [
                mergeUpdate(actionsKey, change),
                ...(isHidden ? [mergeUpdate(reportKey, optimisticReportLastData(reportID, change, canWrite))] : []),
            ],
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null}})],
            failureData: [
                mergeUpdate(actionsKey, {[reportActionID]: {message: reportAction.message, pendingAction: null, errors}}),
                ...(isHidden ? [mergeUpdate(reportKey, getLastMessageFields(report))] : []),
            ],
        },
    );
}
