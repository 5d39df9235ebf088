import type {ReactNode} from 'react';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface SectionProps {
    title: string;
    subtitle?: ReactNode;
    children: ReactNode;
    /** Whether a line parts the section from the one before. */
    hasLine?: boolean;
    style?: StyleProp;
}

const TITLE_WIDTH = 256;

/** A part of a settings page: what it is about, and beside it, on a wide window, its rows. */
export function Section({title, subtitle, children, hasLine = false, style}: SectionProps) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    const isWide = isLargeScreenWidth && !isInNarrowPaneModal;
    return (
        <View role="region" accessibilityLabel={title} style={[styles.pv5, isWide && styles.flexRow, hasLine && styles.borderTop, style]}>
            <View style={[styles.pl5, isWide ? {width: TITLE_WIDTH} : [styles.pr5, styles.pb3]]}>
                <Text role="heading" aria-level={2} style={styles.textHeadlineH2}>
                    {title}
                </Text>
                {!!subtitle && <Text style={[styles.textLabelSupporting, styles.mt1]}>{subtitle}</Text>}
            </View>
            <View style={[isWide && styles.flex1, styles.mnw0]}>{children}</View>
        </View>
    );
}
