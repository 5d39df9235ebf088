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
    const size = (shouldUseNarrowLayout && {width: variables.signInHeroImageMobileWidth, height: variables.signInHeroImageMobileHeight}) ||
        (isMediumScreenWidth && {width: variables.signInHeroImageTabletWidth, height: variables.signInHeroImageTabletHeight}) || {
            width: variables.signInHeroImageDesktopWidth,
            height: variables.signInHeroImageDesktopHeight,
        };
    return (
        <AnimationView
            source={LottieAnimations.Hands}
            loop
            autoPlay
            shouldLoadAfterInteractions={shouldWait}
            style={[styles.alignSelfCenter, styles.mw100, size]}
        />
    );
}
