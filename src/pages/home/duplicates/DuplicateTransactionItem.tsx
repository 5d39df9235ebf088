/*
 * Renders one expense through the report action that belongs to it, both read from Lodex by the
 * report ID of the transaction. If that action isn't stored, an effect opens the report, and the
 * entry appears once the subscriptions deliver both values.
 */
import {useEffect} from 'react';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {StoredReportActionItem} from '../report/list/StoredReportActionItem';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** One expense of a group, as the entry that it has in its report. */
export function DuplicateTransactionItem({transaction: {transactionID, reportID}}: {transaction: Transaction}) {
    const styles = useThemeStyles();
    const [report] = useLodex(`${REPORT}${reportID}`);
    // The selector closes over transactionID, which is why the ID is listed as a dependency:
    // without it, a changed transaction could keep the action of the previous one.
    const [action, {status}] = useLodex(
        `${REPORT_ACTIONS}${reportID}`,
        {selector: (actions) => findTransactionMoneyRequestAction(actions, transactionID)},
        [transactionID],
    );
    // Waits for loading to end, since until then an absent action says nothing about what is
    // stored.
    const isMissing = status !== 'loading' && !action;
    useEffect(() => {
        if (isMissing) {
            openReport(reportID);
        }
    }, [isMissing, reportID]);

    return (
        report &&
        action && (
            <View style={styles.pb2}>
                <StoredReportActionItem action={action} report={report} displayAsGroup={false} shouldDisplayContextMenu={false} />
            </View>
        )
    );
}
