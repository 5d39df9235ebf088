/*
 * Plays the looping sign-in animation at a width that suits the layout, without holding up the
 * form.
 */
import {LottieAnimations} from '@src/assets/animations';
import {AnimationView} from '@src/components/media/AnimationView';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

export function SignInHeroImage() {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // The narrow layout is asked first, then the medium screen; the desktop width is what remains.
    // This is only an upper bound: in a window 600 pixels high, 55vh is 330 pixels, so a larger
    // width shrinks to that.
    const width =
        (shouldUseNarrowLayout && variables.signInHeroImageMobileWidth) ||
        (isMediumScreenWidth && variables.signInHeroImageTabletWidth) ||
        variables.signInHeroImageDesktopWidth;
    return (
        <AnimationView
            source={LottieAnimations.Hands}
            loop
            autoPlay
            // The form beside it comes first
            shouldLoadAfterInteractions
            // Leaves room for the words in a low window
            style={[styles.alignSelfCenter, {width: `min(100%, ${width}px, 55vh)`}]}
        />
    );
}
