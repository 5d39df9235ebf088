/*
 * Renders a fixed confirmation: an animation, a translated heading and text, and the wordmark
 * beneath them. It takes no props and reads neither route parameters nor a workspace, so the same
 * page can serve both screens that are mapped to it. It gives no button to go on with, and starts
 * no request.
 */
import {LottieAnimations} from '@src/assets/animations';
import {View} from '@src/components/controls/View';
import {TallivoWordmark} from '@src/components/media/TallivoWordmark';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Where the browser ends up once an accounting service or a bank has been connected there. */
export default function ConnectionCompletePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID="ConnectionCompletePage">
            <ConfirmationPage
                animation={LottieAnimations.Fireworks}
                heading={translate('connectionComplete.title')}
                description={translate('connectionComplete.supportingText')}
            />
            <View style={[styles.alignItemsCenter, styles.pb8]}>
                <TallivoWordmark />
            </View>
        </ScreenWrapper>
    );
}
