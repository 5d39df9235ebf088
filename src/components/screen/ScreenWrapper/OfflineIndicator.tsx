/*
 * Shows a short line with an icon while the network hook reports that the app is offline, and
 * nothing visible otherwise. The room at its foot comes from the shared safe area hook.
 */
import {icons} from '@src/assets/icons';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface OfflineIndicatorProps {
    style?: StyleProp;
    /**
     * Goes through the safe area hook together with the default style, whereas style is laid over
     * the finished row and has the last word.
     */
    containerStyles?: StyleProp;
    addBottomSafeAreaPadding?: boolean;
}

/** One line that says why nothing comes in. */
export function OfflineIndicator({style, containerStyles, addBottomSafeAreaPadding = false}: OfflineIndicatorProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // The room for an offline line is switched off here, because this is that line and needn't
    // keep clear of itself.
    const container = useBottomSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding: false,
        style: [styles.offlineIndicatorStyle, containerStyles],
    });
    // The status region stays in place while online, so that a screen reader already knows it when
    // the text appears and can announce the change. Its display of contents keeps the empty box
    // out of the layout.
    return (
        <View role="status" style={{display: 'contents'}}>
            {isOffline && (
                <View style={[container, styles.flexRow, styles.alignItemsCenter, styles.gap2, style]}>
                    <Icon src={icons['wifi-off']} small fill={theme.icon} />
                    <Text style={styles.textMicroSupporting}>{translate('common.youAppearToBeOffline')}</Text>
                </View>
            )}
        </View>
    );
}
