/*
 * Sums the space to keep free at the foot and lays it over the caller's style. The sum comes from
 * the caller's extra, the window's inset and the height of the offline line, each under its own
 * condition. What the style already had in that property is added to it, not replaced.
 */
import {use} from 'react';
import CONST from '@src/constants/CONST';
import {flattenStyle} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {SafeAreaPaddingContext} from './SafeAreaPaddingContext';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useStyledSafeAreaInsets} from './useStyledSafeAreaInsets';

interface BottomPaddingOptions {
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    style?: StyleProp;
    styleProperty?: 'paddingBottom' | 'marginBottom' | 'bottom';
    additionalPaddingBottom?: number;
}

/** Adds to a style what its foot must keep free: the window's unsafe edge and, while it shows, the offline line. */
export function useBottomSafeAreaPaddingStyle({
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    style,
    styleProperty = 'paddingBottom',
    additionalPaddingBottom = 0,
}: BottomPaddingOptions = {}): StyleProp {
    const {isOffline} = useNetwork();
    const {unmodifiedPaddings} = useStyledSafeAreaInsets();
    const {addSafeAreaPadding = false} = use(SafeAreaPaddingContext);

    let total = additionalPaddingBottom;
    if (addBottomSafeAreaPadding) {
        total += unmodifiedPaddings.bottom ?? 0;
    }
    // The line counts only while offline and where the surrounding context asks content to pad
    // itself.
    if (addOfflineIndicatorBottomSafeAreaPadding && isOffline && addSafeAreaPadding) {
        total += CONST.OFFLINE_INDICATOR_HEIGHT;
    }
    if (!total) {
        return style;
    }
    const own = flattenStyle(style)[styleProperty];
    // Text such as '5%' cannot be added as a number, so CSS does the sum.
    if (typeof own === 'string') {
        return [style, {[styleProperty]: `calc(${total}px + ${own})`}];
    }
    // The later entry wins: a total of 34 over an own 16 gives 50.
    return style ? [style, {[styleProperty]: total + (own ?? 0)}] : {[styleProperty]: total};
}
