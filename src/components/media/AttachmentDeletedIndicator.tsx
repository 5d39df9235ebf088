/*
 * Covers a picture with a highlighted layer and a trashcan while the network is offline, and draws
 * nothing otherwise.
 */
import {icons} from '@src/assets/icons';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';

/** Marks a picture that goes away as soon as the service can be reached. */
export function AttachmentDeletedIndicator({containerStyles}: {containerStyles?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    if (!isOffline) {
        return null;
    }
    // Both layers share this list, so they cover the same area. They are absolute with no inset,
    // so they fill the nearest positioned ancestor, which the caller has to provide. The coloured
    // layer is a sibling of the icon's, not its parent, so the overlay style doesn't reach the
    // icon.
    const layer = [styles.pAbsolute, styles.alignItemsCenter, styles.justifyContentCenter, {inset: 0}, containerStyles];
    return (
        <>
            <View style={[layer, styles.highlightBG, styles.deletedIndicatorOverlay]} />
            <View style={layer}>
                <Icon src={icons.trashcan} fill={theme.icon} width={variables.iconSizeSuperLarge} height={variables.iconSizeSuperLarge} />
            </View>
        </>
    );
}
