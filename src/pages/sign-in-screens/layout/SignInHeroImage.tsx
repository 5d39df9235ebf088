import {useState} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {AnimationView} from '@src/components/AnimationView';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {isAnonymousUser} from '@src/libs/actions/Session';
import {variables} from '@src/styles';

export function SignInHeroImage() {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // A visitor opens this over a room: what moves there comes first
    const [shouldWait] = useState(() => isAnonymousUser());
    const width =
        (shouldUseNarrowLayout && variables.signInHeroImageMobileWidth) ||
        (isMediumScreenWidth && variables.signInHeroImageTabletWidth) ||
        variables.signInHeroImageDesktopWidth;
    return (
        <AnimationView
            source={LottieAnimations.Hands}
            loop
            autoPlay
            shouldLoadAfterInteractions={shouldWait}
            // Leaves room for the words in a low window
            style={[styles.alignSelfCenter, {width: `min(100%, ${width}px, 55vh)`}]}
        />
    );
}
