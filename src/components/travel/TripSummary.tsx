/*
 * Decides what a chat shows for a trip: the full card when its report is in the store, the bare
 * word for a trip when there is just an ID, and nothing without an ID.
 */
import {Text} from '@src/components/controls/Text';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useTripTransactions} from '@src/hooks/travel/useTripTransactions';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {TripRoomCard} from './TripRoomCard';

/** A trip in a chat. Somebody who is not in its room learns only that there is one. */
export function TripSummary({reportID}: {reportID: string | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The hook has to run on every render, so a missing ID is passed on as an undefined key
    // instead of skipping the call.
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const transactions = useTripTransactions(reportID);
    if (!report) {
        return reportID ? <Text style={styles.textSupporting}>{translate('travel.trip')}</Text> : null;
    }
    return (
        <OfflineWithFeedback pendingAction={report.pendingAction}>
            <TripRoomCard tripRoomReport={report} tripTransactions={transactions} />
        </OfflineWithFeedback>
    );
}
