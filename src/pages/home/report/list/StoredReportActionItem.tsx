/*
 * Looks up the draft, the reactions and the route error of the linked transaction for one entry,
 * and passes them on to ReportActionItem with the props it was given.
 */
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getOriginalReportID} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import {ReportActionItem} from '../item';
import type {ReportActionItemProps} from '../item';

const {REPORT_ACTIONS_DRAFTS, REPORT_ACTIONS_REACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** An entry with what is stored beside it: its reactions, and how the user is changing it. */
export function StoredReportActionItem(props: ReportActionItemProps) {
    const {action, report} = props;
    const {reportActionID} = action;
    const transactionID = getLinkedTransactionID(action);
    const consult = useRule();
    // Drafts are kept under the report that getOriginalReportID names, and within it by entry ID.
    // The selector closes over that ID, so it has to be in the dependency list, or a changed entry
    // could show the draft of another.
    const [draftMessage] = useLodex(
        `${REPORT_ACTIONS_DRAFTS}${consult(() => getOriginalReportID(report?.reportID, action))}`,
        {selector: (drafts) => drafts?.[reportActionID]?.message, allowDynamicKey: true},
        [reportActionID],
    );
    const [emojiReactions] = useLodex(`${REPORT_ACTIONS_REACTIONS}${reportActionID}`);
    // An entry without a transaction gives no key at all, rather than the bare prefix.
    const [linkedTransactionRouteError] = useLodex(transactionID ? `${TRANSACTION}${transactionID}` : undefined, {
        selector: (transaction) => transaction?.errorFields?.route ?? undefined,
    });
    // The stored values come after the spread and so win over props of the same name.
    return (
        <ReportActionItem
            {...props}
            draftMessage={draftMessage}
            emojiReactions={emojiReactions}
            linkedTransactionRouteError={linkedTransactionRouteError}
        />
    );
}
