/*
 * Lays out the notices that a link can end in: picture, heading and the caller's content centred
 * in one block, with the wordmark in a footer. The pages built on it bring their own picture,
 * texts and buttons, so a change of layout here reaches them all.
 */
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Wordmark} from '../layout/Wordmark';

interface NoticePageProps {
    picture: ReactNode;
    title: string;
    /**
     * Rendered below the heading within the same gap, so a text and a button passed together are
     * spaced alike.
     */
    children: ReactNode;
}

/** A page that only says what has become of a link: a picture, a headline and the way on. */
export function NoticePage({picture, title, children}: NoticePageProps) {
    const styles = useThemeStyles();
    return (
        <View role="main" style={[styles.deeplinkWrapperContainer, styles.overflowAuto]}>
            <View style={[styles.deeplinkWrapperMessage, styles.alignItemsCenter, styles.gap3]}>
                {picture}
                <Text role="heading" aria-level={1} style={[styles.textXXLarge, styles.textAlignCenter, {textWrap: 'balance'}]}>
                    {title}
                </Text>
                {children}
            </View>
            <View style={styles.deeplinkWrapperFooter}>
                <Wordmark />
            </View>
        </View>
    );
}
