/*
 * Shows a preview of the merged expense and sends the merge when the user confirms. The saved
 * draft is first brought up to date with the values that need no choice, and the same refreshed
 * draft feeds the preview, the last check and the request. The target's thread is fetched or
 * created along the way, since the preview needs it as its report and the workspace data is looked
 * up by its policy. After sending, the modal closes, either onto a report or back to what lay
 * beneath it.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {ExpenseDetailsView} from '@src/components/expenses/ExpenseDetailsView';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {sendTransactionMerge} from '@src/libs/actions/expenses/mergeTransaction';
import {createTransactionThreadReport, openReport} from '@src/libs/actions/reports/ReportChatActions';
import {getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {buildMergedTransactionPreview, getMergeConflicts, isMergeDecided} from '@src/libs/expenses/merge';
import Navigation from '@src/libs/Navigation/Navigation';
import {announceDone} from '@src/libs/platform/announce';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {useMerge} from './useMerge';
import type {MergePageProps} from './useMerge';

const {POLICY_CATEGORIES, POLICY_TAGS, REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** The thread of an expense, which is fetched or begun when it is not there. */
function useThread(expense: Transaction | undefined) {
    const consult = useRule();
    const placeID = consult(() => getMoneyRequestActionsReportID(expense));
    // The selector narrows the report's actions to the one that belongs to this expense. It closes
    // over the transaction ID, which is why that ID is also given as a dependency.
    const [entry, entryState] = useLodex(
        placeID ? `${REPORT_ACTIONS}${placeID}` : undefined,
        {selector: (actions) => findTransactionMoneyRequestAction(actions, expense?.transactionID)},
        [expense?.transactionID],
    );
    const [thread, threadState] = useLodex(entry?.childReportID ? `${REPORT}${entry.childReportID}` : undefined);
    // Becomes true only when there is a place to look and both lookups have finished, so nothing
    // is requested for a thread that is still being read.
    const isMissing = !!placeID && !thread?.reportID && entryState.status !== 'loading' && threadState.status !== 'loading';
    // An effect event sees the latest `entry` and `placeID` without making them dependencies, so
    // the effect does not run again at each change of those objects.
    const obtain = useEffectEvent(() => {
        // There are three cases. An entry without a child report gets a new thread; an entry whose
        // child report is not at hand has that report opened; and without an entry the report that
        // should contain it is opened.
        if (entry && !entry.childReportID) {
            createTransactionThreadReport(getReport(placeID), entry);
        } else {
            openReport(entry?.childReportID ?? placeID);
        }
    });
    // The entry's ID is a dependency because one round may not be enough. If the entry is unknown
    // at first, `placeID` is opened; when the entry then arrives while the thread is still absent,
    // `isMissing` may stay true, and the changed ID starts the second round.
    useEffect(() => {
        if (isMissing) {
            obtain();
        }
    }, [isMissing, entry?.reportActionID]);
    return thread;
}

/** The one expense that the two will be. */
export default function MergeConfirmationPage({route}: MergePageProps) {
    const {transactionID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {draft: begun, pair, isLoading} = useMerge(transactionID);
    // What needs no choice may have changed since
    const draft = pair && begun && consult(() => ({...begun, ...getMergeConflicts(pair.target, pair.source).mergeableData}));
    const thread = useThread(pair?.target);
    const policy = usePolicy(thread?.policyID);
    const [policyTags] = useLodex(`${POLICY_TAGS}${thread?.policyID}`);
    const [policyCategories] = useLodex(`${POLICY_CATEGORIES}${thread?.policyID}`);
    // Nothing here sets this back to false. It keeps the button disabled after sending, and it
    // keeps the pane from being reported as missing when the pair disappears because of the merge.
    const [isMerging, setIsMerging] = useState(false);

    const merge = () => {
        if (!draft || !pair) {
            return;
        }
        const {target, source} = pair;
        // An expense may have changed since the choice, and the draft may be from an earlier version.
        if (!isMergeDecided(draft, target, source)) {
            // The details page computes the conflicts afresh, so it shows what is still open.
            // Nothing has been sent at this point.
            Navigation.navigate(ROUTES.MERGE_TRANSACTION_DETAILS_PAGE.getRoute(transactionID, Navigation.getActiveRoute()));
            return;
        }
        setIsMerging(true);
        sendTransactionMerge({
            mergeTransactionID: transactionID,
            mergeTransaction: draft,
            targetTransaction: target,
            sourceTransaction: source,
            policy,
            policyTags,
            policyCategories,
        });
        // The default applies only when the draft has no `reportID` at all; the merged expense
        // then stays in the target's report.
        const {reportID = target.reportID} = draft;
        // An unreported result has no report to show, so its thread stands in. If the target is in
        // report A and the draft says B, then B is shown; if the draft also says A, the modal just
        // closes, unless the merge was begun from the source.
        const shownID = reportID === CONST.REPORT.UNREPORTED_REPORT_ID ? thread?.reportID : reportID;
        // What the merge was begun from is gone when that expense was the one to give way.
        if (shownID && (reportID !== target.reportID || source.transactionID === transactionID)) {
            Navigation.dismissModalWithReport({reportID: shownID});
        } else {
            Navigation.dismissModal();
        }
        announceDone();
    };
    // Offline the page does not wait for the thread, which could not be fetched, and the preview
    // may then be drawn without a report.
    return (
        <ExpensePane
            testID="MergeConfirmationPage"
            title={translate('transactionMerge.confirmationPage.header')}
            onBack={() => Navigation.goBack(backTo)}
            isLoading={isLoading || (!!pair && !thread?.reportID && !isOffline)}
            isMissing={!pair && !isMerging}
            footer={
                <Button
                    large
                    success
                    isDecisive
                    pressOnEnter
                    text={translate('transactionMerge.confirmationPage.confirmButton')}
                    isDisabled={isMerging}
                    onPress={merge}
                />
            }
        >
            <ScrollView>
                <Text style={[styles.textSupporting, styles.ph5, styles.pb4]}>
                    {translate('transactionMerge.confirmationPage.pageTitle')}
                </Text>
                {!!pair && !!draft && (
                    <ExpenseDetailsView
                        report={thread}
                        isReadOnly
                        updatedTransaction={consult(() => buildMergedTransactionPreview(pair.target, draft))}
                    />
                )}
            </ScrollView>
        </ExpensePane>
    );
}
