/*
 * Builds the entries that record a move: a report to another workspace, a change of workspace, or
 * an expense going from one report to another. It also turns a stored move entry back into a
 * sentence, reading its payload and checking which reports are in the store before it links to
 * them. Names of workspaces and reports are looked up when the entry is built and become part of
 * its text, so a later rename doesn't alter it.
 */
import CONST from '@src/constants/CONST';
import {markup} from '@src/languages/Markup';
import {translateLocalHTML} from '@src/libs/formats/Localize';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isOneOnOneChat} from '../kinds';
import {getReportURLForCurrentContext} from '../links';
import {getReport} from '../store';
import {build, comment, link} from './parts';

const {TYPE} = CONST.REPORT.ACTIONS;
const {TEXT} = CONST.REPORT.MESSAGE.TYPE;

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function buildOptimisticMovedReportAction(
    fromPolicyID: string | undefined,
    toPolicyID: string,
    newParentReportID: string,
    movedReportID: string,
    policyName: string,
    shouldLinkMovedReport = false,
): ReportAction<'MOVED'> {
    const report = shouldLinkMovedReport ? link(movedReportID, 'report') : 'report';
    const html = `moved this ${report} to the ${link(newParentReportID, policyName)} workspace`;
    // The message carries two forms of the same sentence: a plain one without links, and HTML in
    // which the workspace name links to the new parent report.
    return build(TYPE.MOVED, [comment(`moved this report to the ${policyName} workspace`, html)], {
        originalMessage: {fromPolicyID, toPolicyID, newParentReportID, movedReportID},
        isAttachmentOnly: false,
    });
}

/**
 * Gives an empty string for an action of another kind or one without a payload. The report passed
 * in decides whether a link to the moved report may show.
 */
export function getMovedActionMessage(action: ReportAction, report: Report | undefined): string {
    const payload = isActionOfType(action, TYPE.MOVED) ? getOriginalMessage(action) : undefined;
    if (!payload) {
        return '';
    }
    const {movedReportID, newParentReportID, toPolicyID} = payload;
    // Whoever owed a debt keeps neither its report nor the chat that it went to, unless they look after that workspace
    const canOpen = (reportID: string | undefined) => !!getReport(reportID)?.type;
    const toPolicyName = getPolicy(toPolicyID)?.name ?? '';
    // The moved report is linked only if the given report is a one-on-one chat and the store holds
    // the moved report with a type. The workspace name becomes a link on the second condition
    // alone, tested on the new parent report; otherwise it stays plain text.
    return translateLocalHTML('iou.movedAction', {
        shouldHideMovedReportUrl: !isOneOnOneChat(report) || !canOpen(movedReportID),
        movedReportUrl: getReportURLForCurrentContext(movedReportID),
        toPolicyName: canOpen(newParentReportID)
            ? markup`<a href="${getReportURLForCurrentContext(newParentReportID)}">${toPolicyName}</a>`
            : toPolicyName,
    });
}

export function buildOptimisticChangePolicyReportAction(
    fromPolicyID: string | undefined,
    toPolicyID: string,
    automaticAction = false,
): ReportAction<'CHANGEPOLICY'> {
    const message = [{type: TEXT, text: `changed the workspace to ${getPolicy(toPolicyID)?.name ?? ''}`}];
    const formerName = getPolicy(fromPolicyID)?.name;
    // The former workspace is added as a second fragment, whose leading space separates it from
    // the first: "changed the workspace to B (previously A)". If its name can't be found, the
    // fragment is left out.
    if (formerName) {
        message.push({type: TEXT, text: ` (previously ${formerName})`});
    }
    return build(TYPE.CHANGE_POLICY, message, {
        originalMessage: {fromPolicy: fromPolicyID, toPolicy: toPolicyID, automaticAction},
        automatic: undefined,
    });
}

/** An expense that left its report, or came to another one. */
export function buildOptimisticTransactionAction(
    actionName: 'MOVEDTRANSACTION' | 'UNREPORTEDTRANSACTION',
    reportID: string,
    otherReportID: string,
): ReportAction<'MOVEDTRANSACTION' | 'UNREPORTEDTRANSACTION'> {
    // If the other report isn't in the store, its name is empty, but the HTML link is still built
    // from its ID.
    const name = getReport(otherReportID)?.reportName ?? '';
    const message = {type: TEXT, text: `moved this expense to ${name}`, html: `moved this expense to ${link(otherReportID, name)}`};
    // The payload key depends on the kind: MOVEDTRANSACTION stores the other report as toReportID,
    // and UNREPORTEDTRANSACTION as fromReportID.
    return build(actionName, [message], {
        reportID,
        originalMessage: actionName === TYPE.MOVED_TRANSACTION ? {toReportID: otherReportID} : {fromReportID: otherReportID},
        automatic: undefined,
    });
}

/** Says in the thread of a tracked expense that it has gone onto a report. */
export function buildOptimisticMovedTrackedExpenseAction(
    threadReportID: string | undefined,
    movedToReportID: string,
): ReportAction<'MODIFIEDEXPENSE'> {
    // Uses the same kind as an edited expense, but the payload holds just movedToReportID, with no
    // old and new values. Code that reads such entries has to allow for both shapes.
    return build(TYPE.MODIFIED_EXPENSE, [{type: TEXT, style: 'strong', text: 'You'}], {
        reportID: threadReportID,
        originalMessage: {movedToReportID},
    });
}
