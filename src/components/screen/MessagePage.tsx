/*
 * Fills the page with a picture, a title and a sentence in the middle, and puts optional buttons
 * below them and an optional footer at the foot. It keeps no state and leaves what the buttons do
 * to the caller.
 */
import type {ReactNode} from 'react';
import type {IllustrationName} from '@src/assets/illustrations';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface MessagePageProps {
    /**
     * A name, not the picture itself: the hook loads it and returns it under the same name.
     */
    illustration: IllustrationName;
    title: string;
    /** The sentence under the title. */
    children: ReactNode;
    /**
     * Laid out in one row with a gap, so several can be passed in a fragment.
     */
    buttons?: ReactNode;
    /**
     * Placed 20 above the lower edge and outside the flow, so it doesn't push the message off the
     * middle.
     */
    footer?: ReactNode;
}

/** A page with nothing but a message: what happened, and the way on. */
export function MessagePage({illustration, title, children, buttons, footer}: MessagePageProps) {
    const styles = useThemeStyles();
    const pictures = useMemoizedLazyIllustrations([illustration]);
    // The box is the page's main landmark and its title a level 1 heading, so it should not stand
    // inside another main region.
    return (
        <View role="main" style={[styles.flex1, styles.appBG, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}>
            <ImageSVG src={pictures[illustration]} width={120} height={120} />
            <Text role="heading" aria-level={1} style={[styles.textHeadline, styles.textAlignCenter, styles.mt4, styles.mb1]}>
                {title}
            </Text>
            <View style={[styles.alignItemsCenter, {maxWidth: 360}]}>{children}</View>
            {!!buttons && <View style={[styles.flexRow, styles.gap2, styles.mt5]}>{buttons}</View>}
            {!!footer && <View style={{position: 'absolute', bottom: 20}}>{footer}</View>}
        </View>
    );
}
