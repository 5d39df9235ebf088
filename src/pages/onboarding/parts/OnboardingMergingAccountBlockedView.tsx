/*
 * Tells the user that the work address was blocked and leads on to the next question. The text
 * under the title comes from the stored error key if there is one, else from a general sentence
 * that names the address. The way on is accounting for a VSB signup and purpose for the others.
 */
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {setOnboardingErrorMessage} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import {OnboardingStep} from './OnboardingStep';
import {Picture} from './Picture';

/** The work e-mail address was refused. The questions go on without it. */
export function OnboardingMergingAccountBlockedView({workEmail, isVsb, onBack}: {workEmail: string; isVsb: boolean; onBack?: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const getMessageText = useMessageText();
    const [errorKey] = useLodex(LODEXKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    // Passing a string as error keeps the step from falling back to the stored key, whose text
    // already stands in the subtitle.
    return (
        <OnboardingStep
            progress={15}
            title={translate('onboarding.mergeBlockScreen.title')}
            subtitle={errorKey ? getMessageText(errorKey) : translate('onboarding.mergeBlockScreen.subtitle', {workEmail})}
            error=""
            onBack={onBack}
            continueText={translate('common.buttonConfirm')}
            onContinue={() => {
                // Has to be cleared on leaving: the steps share this key, and the next one would
                // show the refusal again.
                setOnboardingErrorMessage(null);
                Navigation.navigate((isVsb ? ROUTES.ONBOARDING_ACCOUNTING : ROUTES.ONBOARDING_PURPOSE).getRoute());
            }}
        >
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                <Picture name="EmailBlocked" size={variables.emptyListIconWidth} />
            </View>
        </OnboardingStep>
    );
}
