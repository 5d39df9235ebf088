/*
 * Shows the time of an entry in calendar words and renews it when the stored current date changes.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Text} from '@src/components/controls/Text';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';

function Time({created, style}: {created: string; style?: StyleProp}) {
    const styles = useThemeStyles();
    const {datetimeToCalendarTime} = useLocalize();
    return (
        <Text numberOfLines={1} style={[styles.textMicroSupporting, styles.flexShrink0, style]}>
            {datetimeToCalendarTime(created, false, false)}
        </Text>
    );
}

/** When something was said. "Today" becomes "Yesterday" at midnight. */
export function ReportActionItemDate({created, style}: {created: string; style?: StyleProp}) {
    // Read for its change alone. As the `key` below, a new date makes React discard `Time` and
    // mount it afresh, so the words are worked out again although `created` is the same.
    const [currentDate] = useLodex(LODEXKEYS.CURRENT_DATE);
    return <Time key={currentDate} created={created} style={style} />;
}
