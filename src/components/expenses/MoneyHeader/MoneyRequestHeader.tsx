/*
 * Builds the header of one expense from its thread. The parent action of the thread yields the
 * transaction ID, and through it come the transaction, its violations and the original transaction
 * that its comment may name. Rules turn these into a status, a primary action and a list of
 * secondary ones, and the action names are looked up in the entries. While the transaction is
 * missing or being deleted, the status is worked out without it, there is no primary button, and
 * the menu offers just the details.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {AvatarWithDisplayName} from '@src/components/reports/AvatarWithDisplayName';
import {openDetails} from '@src/components/reports/openReportSubject';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useParentReport} from '@src/hooks/reports/useParentReport';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {keepDuplicate} from '@src/libs/actions/expenses/duplicates';
import {getExpenseStatus} from '@src/libs/expenses/getExpenseStatus';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getTransactionThreadPrimaryAction} from '@src/libs/reports/PrimaryReportActionUtils';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getSecondaryTransactionThreadActions} from '@src/libs/reports/SecondaryReportActionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {MoneyHeaderFrame} from './MoneyHeaderFrame';
import type {MoneyHeaderProps} from './MoneyHeaderFrame';
import {MoreMenu} from './MoreMenu';
import type {MenuEntries} from './MoreMenu';
import {MoneyRequestReportTransactionsNavigation} from './navigators';
import {ExpenseStatusBar} from './statusBars';
import {reviewDuplicates, useExpenseEntries} from './useExpenseEntries';

const {POLICY, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

interface MoneyRequestHeaderProps extends MoneyHeaderProps {
    /** The expense's thread. */
    report: Report;
    /**
     * The route the expense was opened from. It is handed on to the navigator and also inspected
     * below, to recognise the duplicate review and the expense's own report.
     */
    backTo: string | undefined;
}

/** The header of a single expense. */
export function MoneyRequestHeader({report: thread, backTo, ...frame}: MoneyRequestHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    const report = useParentReport(thread.reportID);
    const entry = useParentReportAction(thread);
    const transactionID = getLinkedTransactionID(entry);
    // Without an ID the hook is given undefined instead of a bare prefix, since a prefix alone
    // names a whole collection, which is how navigators.tsx reads the report metadata. The lookups
    // of the original and of the policy follow the same pattern.
    const [transaction] = useLodex(transactionID ? `${TRANSACTION}${transactionID}` : undefined);
    const originalID = transaction?.comment?.originalTransactionID;
    const [original] = useLodex(originalID ? `${TRANSACTION}${originalID}` : undefined);
    const [policy] = useLodex(report?.policyID ? `${POLICY}${report.policyID}` : undefined);
    const violations = useTransactionViolations(transactionID);
    // Who put the hold on stands among the thread's entries, which may come later than the expense.
    const holdID = transaction?.comment?.hold ?? '';
    // The selector narrows the thread's actions to the single one that placed the hold. It closes
    // over holdID, which is why holdID is also listed as a dependency: a new hold has to be looked
    // up under its new ID.
    const [holdEntry] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${thread.reportID}`, {selector: (actions) => actions?.[holdID]}, [
        holdID,
    ]);
    // Held back while a hold is known but its action is not. With hold 77 and no action 77 loaded,
    // this is undefined, and both action rules work without a thread; once 77 arrives, or if there
    // is no hold, it is the thread itself.
    const knownThread = holdID && !holdEntry ? undefined : thread;

    // Called when an action makes the expense go away from view. In the narrow pane without a
    // route it acts as the back button; otherwise it goes to the given route, or to the parent
    // report if there is none.
    const leave = (route: string | undefined) =>
        isInNarrowPaneModal && !route
            ? frame.onBackButtonPress()
            : Navigation.goBack(route ?? ROUTES.REPORT_WITH_ID.getRoute(thread.parentReportID ?? ''));
    const expense = useExpenseEntries({transaction, report, entry, policy}, leave);
    const entries: MenuEntries = {
        ...expense.entries,
        viewDetails: {text: translate('iou.viewDetails'), icon: icons.info, onSelected: () => openDetails(thread)},
        reviewDuplicates: {text: translate('iou.reviewDuplicates'), onSelected: () => void reviewDuplicates(transactionID)},
        keepThisOne: {
            text: translate('violations.keepThisOne'),
            // Does nothing until the transaction ID is known.
            onSelected: () => transactionID && keepDuplicate(transactionID, thread.reportID),
        },
    };
    // The query is cut off before the test, and the pattern must match at the end of the path:
    // "r/5/duplicates/review?x=1" passes, while "r/5/duplicates/review/merchant" does not.
    const isFromReviewDuplicates = /\/duplicates\/review(?:\?|$)/.test(backTo?.split('?')[0] ?? '');
    // An expense that is pending deletion is treated like one that has not loaded. The status, the
    // primary action and the menu below all go by this value and not by the raw transaction.
    const live = transaction && !isTransactionPendingDelete(transaction) ? transaction : undefined;
    const primaryAction =
        live &&
        consult(() =>
            getTransactionThreadPrimaryAction(live, {
                threadReportID: knownThread?.reportID,
                report,
                policy,
                violations,
                isFromReviewDuplicates,
            }),
        );
    // Undefined both when the rule names no action and when the name has no entry; in either case
    // the More menu gets the whole width on a narrow layout.
    const primary = primaryAction && entries[primaryAction];
    // The rule takes a list of transactions and violations keyed as in the store, so the single
    // expense is wrapped to fit that shape.
    const status = consult(() =>
        getExpenseStatus({
            report,
            transactions: live ? [live] : [],
            violations: {[`${TRANSACTION_VIOLATIONS}${transactionID}`]: violations},
        }),
    );
    const stretch = !frame.isWide && styles.flex1;
    // True when the pane was opened from the expense's own parent report. With parent 12,
    // "search/r/12?x=1" is cut to "search/r/12" and matches, while "r/123" does not. Pressing the
    // parent's name then goes back to the report already beneath instead of being left to
    // AvatarWithDisplayName.
    const isOverItsReport = isInNarrowPaneModal && !!backTo?.split('?')[0]?.endsWith(`r/${thread.parentReportID}`);

    return (
        <>
            <MoneyHeaderFrame
                {...frame}
                title={<AvatarWithDisplayName report={thread} onParentPress={isOverItsReport ? frame.onBackButtonPress : undefined} />}
                navigator={
                    isInNarrowPaneModal &&
                    !!transactionID && (
                        <MoneyRequestReportTransactionsNavigation
                            currentTransactionID={transactionID}
                            backTo={backTo}
                            shouldDisplayNarrowVersion={!frame.isWide}
                        />
                    )
                }
                status={status && <ExpenseStatusBar {...{status, report, policy, transactionID}} />}
            >
                <MoreMenu
                    actions={
                        live
                            ? consult(() => getSecondaryTransactionThreadActions(login, report, live, entry, original, policy, knownThread))
                            : ['viewDetails']
                    }
                    entries={entries}
                    style={!primary && stretch}
                />
                {!!primary && <Button success isDecisive text={primary.text} style={stretch} onPress={primary.onSelected} />}
            </MoneyHeaderFrame>
            {expense.lesson}
        </>
    );
}
