/*
 * Shows the report's stored assistant status on one line. It draws nothing while there is no
 * status, while the user is offline, or while somebody is typing, as the typing line has
 * precedence.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Text} from '@src/components/controls/Text';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useTypingParticipants} from './useTypingParticipants';

/** Says what the assistant is busy with in this report. */
export function QuorixProcessingRequestIndicator({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const isSomebodyTyping = useTypingParticipants(reportID).length > 0;
    // The stored value is the text to show and not a flag, so it's printed as it stands, without a
    // translation.
    const [indicator] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_NAME_VALUE_PAIRS}${reportID}`, {
        selector: (pairs) => pairs?.quorixProcessingRequestIndicator,
    });
    if (isOffline || isSomebodyTyping || !indicator) {
        return null;
    }
    return (
        <Text numberOfLines={1} style={styles.textMicroSupporting}>
            {indicator}
        </Text>
    );
}
