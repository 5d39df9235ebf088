/*
 * Closes the survey with thanks, a tip and one button that leaves for the older product. The work
 * behind the button is in useExitSurvey, which sends the answers, opens the other product and
 * dismisses the modal.
 */
import {LottieAnimations} from '@src/assets/animations';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {ExitSurveyPane} from './ExitSurveyPane';
import {useExitSurvey} from './useExitSurvey';

/** Thanks the user, and leads to the older product. */
export default function ExitSurveyConfirmPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The button reacts to Enter as well as to a press, so leave may be called twice in quick
    // succession. The hook's guard lets just the first call through for as long as this page stays
    // mounted.
    const {leave} = useExitSurvey();
    return (
        <ExitSurveyPane testID="ExitSurveyConfirmPage">
            <ConfirmationPage
                animation={LottieAnimations.Fireworks}
                heading={translate('exitSurvey.thankYou')}
                description={translate('exitSurvey.thankYouSubtitle')}
            />
            <FixedFooter style={styles.gap5}>
                <View style={styles.gap1}>
                    <Text style={styles.textStrong}>{translate('exitSurvey.quickTip')}</Text>
                    <Text style={[styles.textSupporting, styles.userSelectText]}>{translate('exitSurvey.quickTipSubTitle')}</Text>
                </View>
                <Button large success pressOnEnter text={translate('exitSurvey.goToTallivoClassic')} onPress={leave} />
            </FixedFooter>
        </ExitSurveyPane>
    );
}
