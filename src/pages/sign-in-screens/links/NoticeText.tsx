/*
 * Sets the explanation of a notice in centred supporting text, with its lines balanced in length
 * by textWrap.
 */
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

export function NoticeText({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return <Text style={[styles.textSupporting, styles.textAlignCenter, {textWrap: 'balance'}]}>{children}</Text>;
}
