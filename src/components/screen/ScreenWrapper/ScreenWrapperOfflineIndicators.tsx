/*
 * Draws what stands at the foot of a screen while the network is gone: a strip for narrow layouts,
 * an indicator for wide ones, and with either an imported-state indicator. One flag governs each
 * layout, and a caller that sets both gets both sets. The safe area insets tell which kind of
 * navigation bar there is, and that decides how the strip is spaced from the bottom and which of
 * its two elements carries the ground colour.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useStyledSafeAreaInsets} from '@src/hooks/layout/useStyledSafeAreaInsets';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {ImportedStateIndicator} from '@src/components/feedback/ImportedStateIndicator';
import {View} from '@src/components/controls/View';
import {OfflineIndicator} from './OfflineIndicator';

export interface ScreenWrapperOfflineIndicatorsProps {
    offlineIndicatorStyle?: StyleProp;
    /** Whether the strip of narrow layouts is drawn while offline. */
    shouldShowOfflineIndicator?: boolean;
    shouldShowOfflineIndicatorInWideScreen?: boolean;
    /** Whether the strip lies over the foot of the content in place of standing below it. */
    shouldMobileOfflineIndicatorStickToBottom?: boolean;
    isOfflineIndicatorTranslucent?: boolean;
    /** What else stands at the foot; it brings its own ground. */
    extraContent?: ReactNode;
    /**
     * Concerns the narrow strip alone; the wide indicator follows the next flag.
     */
    addBottomSafeAreaPadding?: boolean;
    /**
     * Left out, it is true exactly when there is `extraContent`.
     */
    addWideScreenBottomSafeAreaPadding?: boolean;
}

/** The foot of a screen, where it says that the network is gone. */
export function ScreenWrapperOfflineIndicators({
    offlineIndicatorStyle,
    shouldShowOfflineIndicator = true,
    shouldShowOfflineIndicatorInWideScreen = false,
    shouldMobileOfflineIndicatorStickToBottom = true,
    isOfflineIndicatorTranslucent = false,
    extraContent,
    addBottomSafeAreaPadding = true,
    addWideScreenBottomSafeAreaPadding = !!extraContent,
}: ScreenWrapperOfflineIndicatorsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {isOffline} = useNetwork();
    const {insets} = useStyledSafeAreaInsets(true);

    const navigationBarType: string = StyleUtils.getNavigationBarType(insets);
    const hasSoftKeys = navigationBarType === CONST.NAVIGATION_BAR_TYPE.SOFT_KEYS;
    const hasGround = !extraContent && (hasSoftKeys || isOffline);
    // Stays `false` without a ground, which the style lists below skip like their other
    // conditional entries.
    const ground = hasGround && {backgroundColor: isOfflineIndicatorTranslucent ? theme.translucentNavigationBarBG : theme.appBG};
    // With soft keys the spacing is asked for as `bottom`, which shifts the strip, and otherwise
    // as padding, which makes it taller. The ground therefore goes on the inner indicator in the
    // first case, and on the outer view, padding included, in the second.
    const spacing = useBottomSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding: false,
        styleProperty: hasSoftKeys ? 'bottom' : 'paddingBottom',
    });

    return (
        <>
            {shouldShowOfflineIndicator && isOffline && (
                <View style={[shouldMobileOfflineIndicatorStickToBottom && styles.stickToBottom, spacing, !hasSoftKeys && ground]}>
                    <OfflineIndicator style={[styles.pl5, hasSoftKeys && ground, offlineIndicatorStyle]} />
                </View>
            )}
            {shouldShowOfflineIndicator && <ImportedStateIndicator />}
            {shouldShowOfflineIndicatorInWideScreen && (
                <OfflineIndicator
                    style={[styles.pl5, offlineIndicatorStyle]}
                    addBottomSafeAreaPadding={addWideScreenBottomSafeAreaPadding}
                />
            )}
            {shouldShowOfflineIndicatorInWideScreen && <ImportedStateIndicator />}
        </>
    );
}
