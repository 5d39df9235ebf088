/*
 * Lays out a picture, a heading and a line of text, with the caller's rows below them. It keeps no
 * state and translates nothing, so title and text must arrive ready to show.
 */
import type {ReactNode} from 'react';
import type {IllustrationName} from '@src/assets/illustrations';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface NoticeSectionProps {
    illustration: IllustrationName;
    title: string;
    text: string;
    /** The rows that lead on. */
    children: ReactNode;
}

/**
 * Used for both width and height, so the picture gets a square box.
 */
const PICTURE_SIZE = 64;

/** Says how an account stands, and what can be done next. */
export function NoticeSection({illustration, title, text, children}: NoticeSectionProps) {
    const styles = useThemeStyles();
    // The picture is asked for and read back under the same name, so both places must use the one
    // prop.
    const illustrations = useMemoizedLazyIllustrations([illustration]);
    // The title also names the region for screen readers. The children stand outside the padded
    // block, so rows bring their own side padding.
    return (
        <View role="region" accessibilityLabel={title} style={styles.pv3}>
            <View style={[styles.ph5, styles.pb3, styles.gap2]}>
                <View style={{width: PICTURE_SIZE, height: PICTURE_SIZE}}>
                    <ImageSVG src={illustrations[illustration]} />
                </View>
                <Text role="heading" aria-level={2} style={styles.textHeadlineH2}>
                    {title}
                </Text>
                <Text style={styles.textSupporting}>{text}</Text>
            </View>
            {children}
        </View>
    );
}
