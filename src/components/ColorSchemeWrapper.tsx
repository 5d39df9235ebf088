import type {ReactNode} from 'react';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {View} from './View';

/** Gives scroll bars and everything else that the browser draws the colours of the theme. */
export function ColorSchemeWrapper({children}: {children: ReactNode}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return <View style={[styles.flex1, styles.colorSchemeStyle(theme.colorScheme)]}>{children}</View>;
}
