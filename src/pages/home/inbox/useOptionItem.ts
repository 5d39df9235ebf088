/*
 * Gathers what one row of the inbox shows. The hook subscribes to the records of the chat, works
 * out which further records they lead to (the thread of an only expense, the policy of an invoice
 * receiver), and subscribes to those too. It then picks the report that has the last word, takes
 * its newest entry, and hands everything to SidebarUtils.getOptionData. The steps build on each
 * other: the thread must be known before the speaker, and the speaker before the last entry.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDeepCompareRef} from '@src/hooks/basics/useDeepCompareRef';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getLastMessageTextForReport} from '@src/libs/reports/OptionListUtils';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {findOneTransactionThreadReportID, getLastVisibleAction} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, getReport, isArchivedReport} from '@src/libs/reports/ReportUtils';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {ReportAttributes} from '@src/types/lodex/Derived';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

/**
 * The records of one row, already looked up. The report is the chat of the row, while speaking is
 * whichever report supplies the last message: that same report or the thread of its only expense.
 */
interface RowRecords {
    report: Report;
    speaking: Report | undefined;
    lastAction: ReportAction | undefined;
    reportNameValuePairs: ReportNameValuePairs | undefined;
    reportAttributes: ReportAttributes | undefined;
    oneTransactionThreadReport: Report | undefined;
    parentReportAction: ReportAction | undefined;
    policy: Policy | undefined;
    invoiceReceiverPolicy: Policy | undefined;
    personalDetails: PersonalDetailsList;
    localeCompare: (a: string, b: string) => number;
}

/**
 * The message text is taken from the speaking report, but the rest of the row still describes the
 * report itself.
 */
function getOptionItem({report, speaking, lastAction, ...records}: RowRecords): OptionData | undefined {
    const isReportArchived = isArchivedReport(records.reportNameValuePairs);
    const lastMessageTextFromReport = getLastMessageTextForReport({report: speaking, policy: records.policy, isReportArchived});
    // An entry that merely marks the creation of a chat is passed on as no last entry at all.
    return SidebarUtils.getOptionData({
        ...records,
        report,
        lastAction: lastAction?.actionName === CONST.REPORT.ACTIONS.TYPE.CREATED ? undefined : lastAction,
        lastMessageTextFromReport,
        isReportArchived,
    });
}

/** The newest entry that may speak for its chat. */
function getLastAction(report: Report | undefined, nameValuePairs: ReportNameValuePairs | undefined) {
    // Whether the user may write, which an archived chat can change, is handed along to decide
    // which entries count as visible.
    return report && getLastVisibleAction(report.reportID, canUserPerformWriteAction(report, isArchivedReport(nameValuePairs)));
}

/** What is written in a report of one expense stands in the thread of that, so the newer of the two has the last word. */
function getSpeaking(report: Report | undefined, thread: Report | undefined, nameValuePairs: ReportNameValuePairs | undefined) {
    // Without a thread, or with no visible entry in it, created falls back to an empty string.
    // That is never greater than another string, so the report speaks.
    const {actionName, created = ''} = getLastAction(thread, nameValuePairs) ?? {};
    // The times are compared as text, which works because they run from year to milliseconds at
    // fixed widths: '2026-01-05 11:00:00.000' is greater than '2026-01-05 10:00:00.000', so the
    // thread speaks. At equal times the report keeps the word. A thread whose newest entry is its
    // creation has nothing to say yet.
    const isNewer = actionName !== CONST.REPORT.ACTIONS.TYPE.CREATED && created > (report?.lastVisibleActionCreated ?? '');
    return isNewer ? thread : report;
}

/**
 * Gives no ID unless the report has the thread of a single expense to show.
 */
const getThreadID = (report: Report | undefined, actions: ReportActions | undefined) =>
    findOneTransactionThreadReportID(report, getReport(report?.chatReportID), actions);

/** The workspace that an invoice room is with. */
const getReceiverPolicyID = (report: Report | undefined) => {
    // The receiver named by the parent comes first, then the report's own. Receivers of another
    // type drop out in flatMap, so the result is undefined when neither is a policy.
    const receivers = [getReport(report?.parentReportID)?.invoiceReceiver, report?.invoiceReceiver];
    return receivers.flatMap((receiver) => (receiver?.type === 'policy' ? receiver.policyID : []))[0];
};

const DYNAMIC = {allowDynamicKey: true};

/** All that the row shows of a draft, so that typing doesn't redraw it. */
const isWritten = (draft: string | undefined) => !CONST.REGEX.EMPTY_COMMENT.test(draft ?? '');

/** What the row of a chat shows. It is read from the records of this chat alone, so no other chat wakes the row. */
export function useOptionItem(reportID: string) {
    // Hooks must run in the same order at each render, so a record that doesn't apply is asked for
    // with an undefined key and not skipped by a condition.
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const [report] = useLodex(`${REPORT}${reportID}`, DYNAMIC);
    const [reportNameValuePairs] = useLodex(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, DYNAMIC);
    const [reportActions] = useLodex(`${REPORT_ACTIONS}${reportID}`, DYNAMIC);
    // The selector reduces the draft to a boolean, which changes when the first character is typed
    // or the last one removed, not at each key in between.
    const [hasDraftComment = false] = useLodex(`${REPORT_DRAFT_COMMENT}${reportID}`, {...DYNAMIC, selector: isWritten});
    const [policy] = useLodex(report?.policyID ? `${POLICY}${report.policyID}` : undefined, DYNAMIC);
    // The derived record holds the attributes of all reports. Selecting one entry keeps the others
    // out of this row, and the dependency renews the selector when the ID changes.
    const [reportAttributes] = useLodex(
        LODEXKEYS.DERIVED.REPORT_ATTRIBUTES,
        {selector: (attributes): ReportAttributes | undefined => attributes?.reports[reportID]},
        [reportID],
    );
    const [personalDetails = {}] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Only the one entry is selected from the parent's actions, so other messages in the parent
    // don't matter here.
    const [parentReportAction] = useLodex(
        report?.parentReportActionID ? `${REPORT_ACTIONS}${report.parentReportID}` : undefined,
        {...DYNAMIC, selector: (actions) => actions?.[report?.parentReportActionID ?? '']},
        [report?.parentReportActionID],
    );

    // These helpers call getReport for records that the hook has not subscribed to by key, and so
    // run through consult.
    const threadID = consult(() => getThreadID(report, reportActions));
    const receiverPolicyID = consult(() => getReceiverPolicyID(report));
    const [oneTransactionThreadReport] = useLodex(threadID ? `${REPORT}${threadID}` : undefined, DYNAMIC);
    const speaking = consult(() => getSpeaking(report, oneTransactionThreadReport, reportNameValuePairs));
    const lastAction = consult(() => getLastAction(speaking, reportNameValuePairs));
    const [invoiceReceiverPolicy] = useLodex(receiverPolicyID ? `${POLICY}${receiverPolicyID}` : undefined, DYNAMIC);

    // While the report is unknown this is undefined, and OptionRowLHNData then draws a blank of
    // the same height. Otherwise the result is built anew from the records, and the deep
    // comparison is what lets an equal result pass without a new drawing of the row.
    const optionItem = useDeepCompareRef(
        report &&
            consult(() =>
                getOptionItem({
                    report,
                    speaking,
                    lastAction,
                    reportNameValuePairs,
                    reportAttributes,
                    oneTransactionThreadReport,
                    parentReportAction: parentReportAction ?? undefined,
                    policy,
                    invoiceReceiverPolicy,
                    personalDetails,
                    localeCompare,
                }),
            ),
    );
    return {optionItem, hasDraftComment};
}
