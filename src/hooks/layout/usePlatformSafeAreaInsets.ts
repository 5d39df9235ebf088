import {useSafeAreaInsets} from './useSafeAreaInsets';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';

/** The window's insets as styles take them into account. */
export function usePlatformSafeAreaInsets() {
    return useStyleUtils().getSafeAreaInsets(useSafeAreaInsets());
}
