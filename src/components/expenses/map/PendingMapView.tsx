/*
 * Centres a route icon in the place of a map, with a title and a subtitle below it when these are
 * given. The caller's style comes last and so wins over the view's own.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';

interface PendingMapViewProps {
    title?: string;
    subtitle?: string;
    style?: StyleProp;
    /**
     * Takes the smaller icon even where there are no words to make room for.
     */
    isSmallerIcon?: boolean;
}

/** Stands where a map can't be shown yet. */
export function PendingMapView({title = '', subtitle = '', style, isSmallerIcon = false}: PendingMapViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Words below the icon make it smaller too: a title alone is enough, while an empty title and
    // subtitle without isSmallerIcon leave it at the largest size.
    const size = isSmallerIcon || title || subtitle ? variables.iconSizeSuperLarge : variables.iconSizeUltraLarge;
    return (
        <View
            style={[
                styles.mapPendingView,
                styles.flex1,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.gap1,
                styles.ph5,
                style,
            ]}
        >
            <Icon src={icons.route} fill={theme.borderStrong} width={size} height={size} />
            {!!title && <Text style={styles.textHeadlineH2}>{title}</Text>}
            {!!subtitle && <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{subtitle}</Text>}
        </View>
    );
}
