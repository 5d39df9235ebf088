/*
 * Fills the screen with a header, a looping animation and a line of explanation.
 * ReimbursementAccountPage renders it while it has no account and one is still being loaded. It
 * keeps no timer and no state of its own, so it goes away only when its parent renders something
 * else.
 */
import {LottieAnimations} from '@src/assets/animations';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AnimationView} from '@src/components/media/AnimationView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Stands in while the service looks at the account. */
export function ReimbursementAccountLoadingIndicator({onBackButtonPress}: {onBackButtonPress: () => void}) {
    // The animation loops because nothing here knows how long the wait will be. Leaving is up to
    // the parent too: the header's back button only calls the callback it was given.
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID="ReimbursementAccountLoadingIndicator" shouldShowOfflineIndicator={false}>
            <HeaderWithBackButton
                title={translate('reimbursementAccountLoadingAnimation.oneMoment')}
                onBackButtonPress={onBackButtonPress}
            />
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4, styles.ph5]}>
                <AnimationView source={LottieAnimations.ReviewingBankInfo} autoPlay loop style={{width: 180}} />
                <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                    {translate('reimbursementAccountLoadingAnimation.explanationLine')}
                </Text>
            </View>
        </ScreenWrapper>
    );
}
