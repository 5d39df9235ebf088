/*
 * Turns the window's insets into paddings and sets to zero the top or bottom that the surrounding
 * frame reports as applied. Without a frame nothing is taken off.
 */
import {use} from 'react';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {usePlatformSafeAreaInsets} from './usePlatformSafeAreaInsets';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';

/** Paddings that keep clear of the window's unsafe edges, without those that the frame around has applied already. */
export function useStyledSafeAreaInsets(isEdgeToEdge = false) {
    const StyleUtils = useStyleUtils();
    const insets = usePlatformSafeAreaInsets();
    const {paddingTop, paddingBottom} = StyleUtils.getPlatformSafeAreaPadding(insets);
    const frame = use(ScreenWrapperStatusContext);

    // Edge to edge, the frame's report is ignored and the full values are returned.
    if (isEdgeToEdge) {
        return {paddingTop, paddingBottom, unmodifiedPaddings: {}, insets, safeAreaPaddingBottomStyle: {paddingBottom}};
    }
    const isTopApplied = !!frame?.isSafeAreaTopPaddingApplied;
    const isBottomApplied = !!frame?.isSafeAreaBottomPaddingApplied;
    const ownPaddingBottom = isBottomApplied ? 0 : paddingBottom;
    // With paddings of 20 and 10 and only the top applied, this gives 0 and 10, while
    // unmodifiedPaddings keeps 20 and 10.
    return {
        paddingTop: isTopApplied ? 0 : paddingTop,
        paddingBottom: ownPaddingBottom,
        unmodifiedPaddings: {top: paddingTop, bottom: paddingBottom},
        insets: {...insets, top: isTopApplied ? 0 : insets.top, bottom: isBottomApplied ? 0 : insets.bottom},
        safeAreaPaddingBottomStyle: {paddingBottom: ownPaddingBottom},
    };
}
