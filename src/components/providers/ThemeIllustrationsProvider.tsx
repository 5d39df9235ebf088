import type {ReactNode} from 'react';
import {themedIllustrations} from '@src/assets/illustrations/themed';
import {useTheme} from '@src/hooks/theme/useTheme';
import {ThemeIllustrationsContext} from '@src/hooks/theme/useThemeIllustrations';

/** Hands the illustrations of the theme in force to everything below. */
export function ThemeIllustrationsProvider({children}: {children: ReactNode}) {
    const {colorScheme} = useTheme();
    return <ThemeIllustrationsContext value={themedIllustrations[colorScheme]}>{children}</ThemeIllustrationsContext>;
}
