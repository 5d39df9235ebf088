/*
 * Draws a reply icon and a label in one row, followed by a line unless the caller leaves it out.
 * The list does so when its unread marker already sits at this place.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Stands between the message that a thread grew out of and its first reply. */
export function RepliesDivider({shouldHideThreadDividerLine}: {shouldHideThreadDividerLine: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The data attribute marks the row for the code that gathers selected text, and userSelectNone
    // stops the row from being selected; both keep the label out of copied messages.
    return (
        <View
            dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.mh5, styles.mv2, styles.userSelectNone]}
        >
            <Icon src={icons['chat-bubble-reply']} extraSmall fill={theme.icon} />
            <Text style={styles.textLabelSupporting}>{translate('threads.replies')}</Text>
            {!shouldHideThreadDividerLine && <View style={styles.threadDividerLine} />}
        </View>
    );
}
