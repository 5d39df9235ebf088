import type {ReactNode} from 'react';
import {Text} from '@src/components/Text';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

export function NoticeText({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return <Text style={[styles.textSupporting, styles.textAlignCenter, {textWrap: 'balance'}]}>{children}</Text>;
}
