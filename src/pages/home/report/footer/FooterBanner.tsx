/*
 * Puts an icon beside whatever it is given, with smaller side padding on small screens. It knows
 * nothing of reports: the footers pass in the reason as children and may replace the info icon, as
 * the one for system messages does.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Stands in the place of the composer and says why nothing can be written. */
export function FooterBanner({icon = icons.info, children}: {icon?: ImageAsset; children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    return (
        <View style={[isSmallScreenWidth ? styles.ph3 : styles.ph5, styles.pb5]}>
            <View style={[styles.bannerContainer, styles.gap2]}>
                <Icon src={icon} fill={theme.icon} />
                <View style={styles.flex1}>{children}</View>
            </View>
        </View>
    );
}
