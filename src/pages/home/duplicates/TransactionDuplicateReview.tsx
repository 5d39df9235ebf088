/*
 * Lists an expense together with its duplicates and lets the user keep them all or open one in the
 * pane. The group comes from the thread report in the route and is sorted once per render; that
 * order serves the list, the arrows and the dismissal alike. The list of IDs behind the arrows is
 * shared through Lodex, so this screen replaces it when an expense is opened and restores it on
 * regaining focus. A group that shrinks to a single expense makes the screen leave.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {ShouldOpenReportInRHPContext} from '@src/components/reports/chatContexts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useDuplicateGroup} from '@src/hooks/expenses/useDuplicateGroup';
import {useLeaveOnceClosed} from '@src/hooks/navigation/useLeaveOnceClosed';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import {dismissDuplicateTransactionViolation} from '@src/libs/actions/expenses/duplicates';
import {setActiveTransactionIDs} from '@src/libs/actions/expenses/TransactionThreadNavigationActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isDuplicate} from '@src/libs/expenses/TransactionUtils';
import {getReport, isFinishedReport} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {DuplicateTransactionItem} from './DuplicateTransactionItem';

/**
 * A time that can't be parsed gives NaN, and so does subtracting it. NaN is falsy, so the sort
 * then falls through to comparing transaction IDs.
 */
const getTime = ({created}: Transaction) => Date.parse(created ?? '');

/** Expenses that look alike, side by side: the user keeps one of them, or all. */
export default function TransactionDuplicateReview({route}: {route: {params: {threadReportID: string; backTo?: string}}}) {
    const {threadReportID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const isFocused = useIsFocused();
    const user = useCurrentUserPersonalDetails();
    // Tells a group emptied by "keep all" from one that is empty for another reason. Once set, it
    // disables the button, and it stops the pane from counting as missing and the leaving hook
    // from acting.
    const [isKept, setIsKept] = useState(false);
    const {transaction, duplicates, isLoading} = useDuplicateGroup(threadReportID);
    // Until the main transaction is known the group is empty, whatever the duplicates hold.
    // Otherwise it includes that transaction as well, placed by time like the rest and not put
    // first.
    const group = (transaction ? [transaction, ...duplicates] : []).toSorted(
        // Expenses of one day often have the same time, and must not change places between two openings
        (one, other) => getTime(one) - getTime(other) || one.transactionID.localeCompare(other.transactionID),
    );
    const transactionIDs = group.map(({transactionID}) => transactionID);

    // One that is opened from here has arrows to the others, and the one beneath keeps those to its own neighbours
    const [listedIDs] = useLodex(LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS);
    // State takes its initial value from the first render only. That is what preserves the earlier
    // list after openInPane overwrites the stored one, which listedIDs goes on following.
    const [neighbourIDs] = useState(listedIDs ?? []);
    useEffect(() => {
        if (isFocused) {
            void setActiveTransactionIDs(neighbourIDs);
        }
    }, [isFocused, neighbourIDs]);
    // Stores the whole group before navigating, so that the opened expense has the others as
    // neighbours. The active route is passed as backTo to lead the user back here.
    const openInPane = (reportID: string) => {
        void setActiveTransactionIDs(transactionIDs);
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo: Navigation.getActiveRoute()}));
    };

    // What it looks like may be out of the approver's sight, such as in a draft
    const isAlone = duplicates.length === 0 && !consult(() => isDuplicate(transaction));

    // Shared by the back button, the leaving hook and keepAll, so each way out ends at the same
    // backTo route.
    const goBack = () => Navigation.goBack(backTo);
    // Once a duplicate was deleted from here, nothing may be left to review
    const isLeaving = useLeaveOnceClosed(!isAlone, isAlone && !isKept, goBack);
    // The flag is set before the dismissal on purpose. If the dismissal empties the group, isAlone
    // turns true, and without the flag the leaving hook would go back a second time on top of the
    // call here.
    const keepAll = () => {
        setIsKept(true);
        dismissDuplicateTransactionViolation(transactionIDs, user, getReport(transaction?.reportID));
        goBack();
    };
    // The pane counts as missing only if the expense is alone, nothing was kept and the screen
    // isn't already leaving, so a group that has just been resolved does not flash a "not found"
    // state. The extra notice needs just one expense in a finished report.
    return (
        <ExpensePane
            testID="TransactionDuplicateReview"
            title={translate('iou.reviewDuplicates')}
            onBack={goBack}
            isLoading={isLoading}
            isMissing={isAlone && !isKept && !isLeaving}
            footer={<Button large text={translate('iou.keepAll')} isDisabled={isKept} onPress={keepAll} />}
        >
            <ScrollView>
                <View style={[styles.ph5, styles.pb3, styles.gap2]}>
                    <Text style={styles.textSupporting}>{translate('violations.reviewDuplicatesInfo')}</Text>
                    {consult(() => group.some(({reportID}) => isFinishedReport(reportID))) && (
                        <Text style={styles.textSupporting}>{translate('iou.someDuplicatesArePaid')}</Text>
                    )}
                </View>
                <ShouldOpenReportInRHPContext value={{shouldOpenReportInRHP: true, onPreviewPressed: openInPane}}>
                    {group.map((expense) => (
                        <DuplicateTransactionItem key={expense.transactionID} transaction={expense} />
                    ))}
                </ShouldOpenReportInRHPContext>
            </ScrollView>
        </ExpensePane>
    );
}
