import {useDeferredValue, useState} from 'react';
import {noteReads} from '@commonkit/Sources';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCentralReportID} from '@src/hooks/reports/useCurrentReportID';
import {useLocalize} from '@src/hooks/useLocalize';
import type {DraftComments} from '@src/libs/reports/SidebarUtils';
import {InboxOrder} from './InboxOrder';

const {REPORT, REPORT_DRAFT_COMMENT, REPORT_NAME_VALUE_PAIRS, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** Which chats hold a draft. What it says doesn't matter for their order, so typing moves nothing. */
const markDrafts = (drafts: DraftComments | undefined): DraftComments =>
    Object.fromEntries(Object.entries(drafts ?? {}).flatMap(([key, draft]) => (draft ? [[key, 'draft']] : [])));

/** The chats of the inbox in the order in which they are listed, and the one that is open. */
export function useInboxOrderedReports() {
    const {localeCompare} = useLocalize();
    const currentReportID = useCentralReportID();
    const [reports] = useLodex(REPORT);
    const [priorityMode = CONST.PRIORITY_MODE.DEFAULT] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [transactionViolations] = useLodex(TRANSACTION_VIOLATIONS);
    const [reportNameValuePairs] = useLodex(REPORT_NAME_VALUE_PAIRS);
    const [attributes] = useLodex(LODEXKEYS.DERIVED.REPORT_ATTRIBUTES);
    const [draftComments] = useLodex(REPORT_DRAFT_COMMENT, {selector: markDrafts});

    const [order] = useState(() => new InboxOrder());
    // A message shows in its chat first; the inbox of thousands of chats follows a moment later.
    const records = {
        reports: useDeferredValue(reports) ?? {},
        currentReportID,
        priorityMode,
        betas,
        transactionViolations: useDeferredValue(transactionViolations),
        reportNameValuePairs: useDeferredValue(reportNameValuePairs),
        reportAttributes: useDeferredValue(attributes?.reports),
        draftComments,
    };
    // What the order depends on is all subscribed to above.
    const {result: orderedReportIDs} = noteReads(() => order.update(records, localeCompare));
    return {orderedReportIDs, currentReportID};
}
