/*
 * Puts the hero image before the hero copy in one centred box whose height is worked out from the
 * window and whose width is capped. Both custom texts go on to SignInHeroCopy as they came.
 */
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {variables} from '@src/styles';
import {SignInHeroCopy} from './SignInHeroCopy';
import type {SignInHeroCopyProps} from './SignInHeroCopy';
import {SignInHeroImage} from './SignInHeroImage';

/** The picture beside the form, as high as the window unless that is very low. */
export function SignInPageHero({customHeadline, customHeroBody}: SignInHeroCopyProps) {
    const styles = useThemeStyles();
    // The larger of this height and signInContentMinHeight counts, less 24: a window 900 high
    // gives 876 as long as the minimum is not above 900.
    const {height} = useWindowDimensions();
    return (
        <View
            style={[
                styles.alignSelfCenter,
                styles.justifyContentCenter,
                styles.w100,
                styles.gap8,
                styles.pv6,
                {
                    height: Math.max(height, variables.signInContentMinHeight) - 24,
                    maxWidth: variables.signInHeroContextMaxWidth,
                },
            ]}
        >
            <SignInHeroImage />
            <SignInHeroCopy customHeadline={customHeadline} customHeroBody={customHeroBody} />
        </View>
    );
}
