import type {ReactNode} from 'react';
import {useBottomSafeAreaPaddingStyle} from '@src/hooks/layout/useBottomSafeAreaPaddingStyle';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {View} from '@src/components/controls/View';

export interface FixedFooterProps {
    children?: ReactNode;
    style?: StyleProp;
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    /** Whether the footer lies over the foot of the content in place of standing below it. */
    shouldStickToBottom?: boolean;
}

/** The strip below a screen's scrolling content that holds its main button. */
export function FixedFooter({
    children,
    style,
    addBottomSafeAreaPadding,
    addOfflineIndicatorBottomSafeAreaPadding,
    shouldStickToBottom = false,
}: FixedFooterProps) {
    const styles = useThemeStyles();
    const bottom = useBottomSafeAreaPaddingStyle({
        addBottomSafeAreaPadding,
        addOfflineIndicatorBottomSafeAreaPadding,
        additionalPaddingBottom: Number(styles.pb5.paddingBottom),
        styleProperty: shouldStickToBottom ? 'bottom' : 'paddingBottom',
    });
    if (!children) {
        return null;
    }
    return <View style={[styles.ph5, styles.flexShrink0, shouldStickToBottom && styles.stickToBottom, bottom, style]}>{children}</View>;
}
