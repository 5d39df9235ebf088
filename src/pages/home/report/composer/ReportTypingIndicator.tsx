import {useLodex} from '@src/hooks/useLodex';
import {Text} from '@src/components/controls/Text';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils';
import {TextWithEllipsis} from './TextWithEllipsis';
import {useTypingParticipants} from './useTypingParticipants';

/** Says who is typing. */
export function ReportTypingIndicator({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const participants = useTypingParticipants(reportID);
    const [first = ''] = participants;
    const accountID = Number(first);
    const [name] = useLodex(
        first && !Number.isNaN(accountID) ? LODEXKEYS.PERSONAL_DETAILS_LIST : undefined,
        {selector: (personalDetailsData) => getDisplayNameForParticipant({accountID, personalDetailsData, shouldFallbackToHidden: false})},
        [accountID],
    );
    if (isOffline || !first) {
        return null;
    }
    if (participants.length > 1) {
        return (
            <Text numberOfLines={1} style={styles.textMicroSupporting}>
                {`${translate('reportTypingIndicator.multipleMembers')} ${translate('reportTypingIndicator.areTyping')}`}
            </Text>
        );
    }
    return (
        <TextWithEllipsis
            leadingText={(Number.isNaN(accountID) ? first : name) || translate('common.someone')}
            trailingText={` ${translate('reportTypingIndicator.isTyping')}`}
            textStyle={styles.textMicroSupporting}
        />
    );
}
