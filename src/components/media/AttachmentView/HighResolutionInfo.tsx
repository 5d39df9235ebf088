/*
 * Draws an info icon with one of two sentences: that the picture was resized, or that it is too
 * large.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** Says that a very large picture is not shown as it is. */
export function HighResolutionInfo({isUploaded}: {isUploaded: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    // The flag picks both the wrapper style and the sentence, so the two change together.
    // AttachmentView passes true beside a preview shown in place of the full picture, and false
    // under a file it only names.
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.gap2,
                StyleUtils.getHighResolutionInfoWrapperStyle(isUploaded),
            ]}
        >
            <Icon src={icons.info} extraSmall fill={theme.icon} />
            <Text style={styles.textLabelSupporting}>
                {translate(isUploaded ? 'attachmentPicker.attachmentImageResized' : 'attachmentPicker.attachmentImageTooLarge')}
            </Text>
        </View>
    );
}
