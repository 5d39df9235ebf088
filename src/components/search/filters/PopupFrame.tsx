/*
 * Puts a filter's content above a row with two buttons. It keeps no state: Reset and Apply only
 * call the given functions, so changing the search and closing the popup are up to the caller.
 */
import type {ReactNode} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface PopupFrameProps {
    /**
     * Shown on small screens only. Elsewhere, or when it is missing or empty, the popup starts
     * with its content.
     */
    label?: string;
    children: ReactNode;
    onReset: () => void;
    onApply: () => void;
}

/** What every filter's popup has: its name where the button isn't in sight, and the ways to apply or drop the choice. */
export function PopupFrame({label, children, onReset, onApply}: PopupFrameProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    return (
        <View style={styles.pv2}>
            {isSmallScreenWidth && !!label && <Text style={[styles.textLabelSupporting, styles.ph5, styles.pv1]}>{label}</Text>}
            {children}
            <View style={[styles.flexRow, styles.gap2, styles.ph5, styles.pv2]}>
                <Button text={translate('common.reset')} style={styles.flex1} onPress={onReset} />
                <Button success text={translate('common.apply')} style={styles.flex1} onPress={onApply} />
            </View>
        </View>
    );
}
