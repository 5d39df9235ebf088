/*
 * Covers the video's place with a crossed-out icon and, outside previews, a message that screen
 * readers announce.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** Stands in place of a video that can't be played. */
export function VideoErrorIndicator({isPreview = false}: {isPreview?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One value for both sides keeps the icon square.
    const size = variables.iconSizeSuperLarge;
    // Being absolute with an inset of 0, it fills the nearest positioned ancestor, so the parent
    // has to be positioned, like the frame in VideoPlayer. A preview gets the icon in the border
    // colour and no alert.
    return (
        <View style={[styles.pAbsolute, styles.alignItemsCenter, styles.justifyContentCenter, styles.ph5, {inset: 0}]}>
            <Icon src={icons['image-crossed-out']} width={size} height={size} fill={isPreview ? theme.border : theme.icon} />
            {!isPreview && (
                <Text role="alert" style={styles.notFoundTextHeader}>
                    {translate('common.errorOccurredWhileTryingToPlayVideo')}
                </Text>
            )}
        </View>
    );
}
