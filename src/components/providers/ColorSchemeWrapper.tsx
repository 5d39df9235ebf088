import type {ReactNode} from 'react';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {View} from '@src/components/controls/View';

/** Gives scroll bars and everything else that the browser draws the colours of the theme. */
export function ColorSchemeWrapper({children}: {children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return <View style={[styles.flex1, styles.colorSchemeStyle(theme.colorScheme)]}>{children}</View>;
}
