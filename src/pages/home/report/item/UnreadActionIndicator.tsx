/*
 * Draws the marker between read and unread entries: a line that shares a row with the translated
 * word for "new". It keeps no state, so the caller decides where it stands and which entry it
 * belongs to.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface UnreadActionIndicatorProps {
    /**
     * Goes into the data set under actionId. The arrow keys look for data-report-action-id
     * instead, so they don't stop here.
     */
    reportActionID: string;
    /** It stands at the top of the list, where a line leads from already. */
    shouldHideThreadDividerLine?: boolean;
}

/** Everything below this line is new to the user. */
export function UnreadActionIndicator({reportActionID, shouldHideThreadDividerLine = false}: UnreadActionIndicatorProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The flag changes nothing but the top margin, mt0 instead of mt2Half. The line itself is
    // drawn either way.
    return (
        <View
            role="separator"
            accessibilityLabel={translate('accessibilityHints.newMessageLineIndicator')}
            dataSet={{actionId: reportActionID, [CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.mh5,
                shouldHideThreadDividerLine ? styles.mt0 : styles.mt2Half,
                styles.mb0Half,
                styles.userSelectNone,
                styles.pointerEventsNone,
            ]}
        >
            <View style={styles.unreadIndicatorLine} />
            <Text style={[styles.textLabel, styles.textStrong, {color: theme.iconMenu}]}>{translate('common.new')}</Text>
        </View>
    );
}
