/*
 * Names the one person who is typing in the report, or says in general words that several are. It
 * draws nothing while the user is offline or nobody types.
 */
import {Text} from '@src/components/controls/Text';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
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
    // An entry is either an account ID as text or a name: '12' becomes 12 and is looked up, while
    // 'Ana' becomes NaN and is shown as it is. An empty list gives '', which would become 0, so
    // the check below asks for the text and not for the number.
    const accountID = Number(first);
    const consult = useRule();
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
    // Without the fallback the lookup may give an empty name, and then the word for someone takes
    // its place.
    const name = Number.isNaN(accountID) ? first : consult(() => getDisplayNameForParticipant({accountID, shouldFallbackToHidden: false}));
    return (
        <TextWithEllipsis
            leadingText={name || translate('common.someone')}
            trailingText={` ${translate('reportTypingIndicator.isTyping')}`}
            textStyle={styles.textMicroSupporting}
        />
    );
}
