/*
 * Draws a header bar of fixed height with a round picture and two lines of text in skeleton form.
 * In the narrow layout a working back button precedes them, so that a user need not wait for the
 * content in order to leave. The button stands outside the animated drawing, which takes up the
 * remaining width.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {SkeletonViewContentLoader} from '../SkeletonViewContentLoader';
import {View} from '@src/components/controls/View';

/**
 * Sets both the bar and the drawing. The shapes are placed from its middle, so they stay centred
 * if the height changes.
 */
const HEIGHT = variables.contentHeaderHeight;

/** The header of a chat or report that is still on its way. The way back works already. */
export function ReportHeaderSkeletonView({
    shouldAnimate = true,
    onBackButtonPress = () => {},
}: {
    shouldAnimate?: boolean;
    /**
     * Called in the narrow layout alone, as the wide one has no button. Without a handler the
     * button still shows but does nothing.
     */
    onBackButtonPress?: () => void;
}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The circle ends at x = 40, which leaves 15 pixels before the bars at 55. The upper bar lies
    // from 12 to 4 above the middle and the lower one from 8 to 16 below it. Their percentages
    // refer to the width left beside the button, not to the whole header.
    return (
        <View
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.borderBottom,
                shouldUseNarrowLayout ? styles.pl2 : styles.pl5,
                {height: HEIGHT},
            ]}
        >
            {shouldUseNarrowLayout && (
                <PressableWithDimming
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.back')}
                    onPress={onBackButtonPress}
                    style={[styles.alignItemsCenter, styles.justifyContentCenter, styles.borderRadiusNormal, {width: 40, height: 40}]}
                >
                    <Icon src={icons['chevron-left']} fill={theme.icon} />
                </PressableWithDimming>
            )}
            <View style={styles.flex1}>
                <SkeletonViewContentLoader
                    animate={shouldAnimate}
                    height={HEIGHT}
                    backgroundColor={theme.skeletonLHNIn}
                    foregroundColor={theme.skeletonLHNOut}
                >
                    <circle cx={20} cy={HEIGHT / 2} r={20} />
                    <rect x={55} y={HEIGHT / 2 - 12} width="30%" height={8} rx={4} />
                    <rect x={55} y={HEIGHT / 2 + 8} width="40%" height={8} rx={4} />
                </SkeletonViewContentLoader>
            </View>
        </View>
    );
}
