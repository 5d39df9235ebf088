/*
 * Draws a closing page from its props alone: a picture, a heading and an optional description in a
 * block that grows with the page, then a FixedFooter with one button below it. It keeps no state,
 * and a press goes straight to the caller's handler.
 */
import type {ReactNode} from 'react';
import type {Animation} from '@src/assets/animations';
import type {ImageAsset} from '@src/assets/icons';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {AnimationView} from '@src/components/media/AnimationView';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from './FixedFooter';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface ConfirmationPageProps {
    /**
     * Drawn only while no animation is given. With neither of the two, the heading comes first.
     */
    illustration?: ImageAsset;
    /** Plays in place of the illustration. */
    animation?: Animation;
    /**
     * Drawn as a heading of level 2, one below the level 1 that Header gives to a title.
     */
    heading: string;
    /** A text, or what is drawn in its place. */
    description?: ReactNode;
    /** Without a caption there is no button. */
    buttonText?: string;
    /**
     * Handed to the button, which also takes pressOnEnter. Without a caption nothing here can call
     * it.
     */
    onButtonPress?: () => void;
    /**
     * Comes after flexGrow1 on the outer box, so it can override how the page grows.
     */
    containerStyle?: StyleProp;
}

/** Tells how something has ended, and leads on. Fills the page. */
export function ConfirmationPage({
    illustration,
    animation,
    heading,
    description,
    buttonText,
    onButtonPress,
    containerStyle,
}: ConfirmationPageProps) {
    const styles = useThemeStyles();
    // The double negations turn an empty string into false, so that an empty description leaves no
    // empty Text and an empty caption leaves no footer.
    return (
        <View style={[styles.flexGrow1, containerStyle]}>
            <View style={[styles.blockingViewContainer, styles.flexGrow1, styles.flexShrink0, styles.flexBasisAuto]}>
                {animation ? (
                    <AnimationView source={animation} autoPlay style={{width: variables.modalTopIconWidth * 1.5}} />
                ) : (
                    illustration && (
                        <ImageSVG src={illustration} width={variables.modalTopIconWidth} height={variables.modalTopIconHeight} />
                    )
                )}
                <Text role="heading" aria-level={2} style={styles.notFoundTextHeader}>
                    {heading}
                </Text>
                {!!description && <Text style={[styles.textSupporting, styles.textAlignCenter, {maxWidth: 320}]}>{description}</Text>}
            </View>
            {!!buttonText && (
                <FixedFooter>
                    <Button large success pressOnEnter text={buttonText} onPress={onButtonPress} />
                </FixedFooter>
            )}
        </View>
    );
}
