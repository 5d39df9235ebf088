/*
 * Reads the window's insets, turns them into paddings and passes both to a render function, adding
 * no element of its own.
 */
import type {ReactNode} from 'react';
import {usePlatformSafeAreaInsets} from '@src/hooks/layout/usePlatformSafeAreaInsets';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';

interface SafeAreaChildrenProps {
    paddingTop: number;
    paddingBottom: number;
    insets: ReturnType<typeof usePlatformSafeAreaInsets>;
    /**
     * The same number as paddingBottom, wrapped as a style ready to be applied.
     */
    safeAreaPaddingBottomStyle: {paddingBottom: number};
}

/** Hands the window's insets to what it draws, whatever the frame around does about them. */
export function SafeAreaConsumer({children}: {children: (safeArea: SafeAreaChildrenProps) => ReactNode}) {
    const insets = usePlatformSafeAreaInsets();
    const {paddingTop, paddingBottom} = useStyleUtils().getPlatformSafeAreaPadding(insets);
    // Called during rendering, so the function must only return what to draw.
    return children({paddingTop, paddingBottom, insets, safeAreaPaddingBottomStyle: {paddingBottom}});
}
