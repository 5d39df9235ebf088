/*
 * Lays out one row of a training dialog, with an icon in the theme's colour beside whatever
 * content the caller passes.
 */
import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** One of the things that a training lists. */
export function TrainingPoint({icon, children}: {icon: ImageAsset; children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The content takes the width left over by the icon, so long text wraps beside it and not
    // below.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4, styles.mt2]}>
            <Icon src={icon} fill={theme.icon} />
            <View style={styles.flex1}>{children}</View>
        </View>
    );
}
