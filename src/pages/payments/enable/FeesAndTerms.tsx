/*
 * Splits the final step into two screens, first the fees and then the agreements, with one local
 * flag between them. Next sets the flag and the back button clears it before it leaves the step.
 * Once Agreements has sent the acceptance, its callback clears the bank account flow and returns
 * to the wallet settings.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearPersonalBankAccount} from '@src/libs/actions/payments/personalBankAccount';
import {updateCurrentStep} from '@src/libs/actions/payments/WalletActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {Agreements} from './Agreements';
import {Fees} from './Fees';

/** The last of the four steps. It leaves the outcome to the wallet's page. */
export function FeesAndTerms() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Local only, so opening the step again starts with the fees. Agreements is unmounted when
    // this turns false, which also discards its ticks.
    const [hasSeenFees, setHasSeenFees] = useState(false);
    // Runs as onSent, thus after the acceptance has been sent but without knowing its result.
    const leave = () => {
        clearPersonalBankAccount();
        Navigation.goBack(ROUTES.SETTINGS_WALLET);
    };
    // The key of the ScrollView changes from "false" to "true" along with the flag. React then
    // mounts a new one, so the agreements begin at the top and not at the position where the fees
    // were left. The index 3 counts from zero and marks the fourth step.
    return (
        <InteractiveStepWrapper
            wrapperID="FeesAndTerms"
            headerTitle={translate('termsStep.headerTitleRefactor')}
            stepNames={CONST.WALLET.STEP_NAMES}
            startStepIndex={3}
            handleBackButtonPress={() => (hasSeenFees ? setHasSeenFees(false) : updateCurrentStep(CONST.WALLET.STEP.ONFIDO))}
            shouldShowOfflineIndicatorInWideScreen
        >
            <ScrollView key={String(hasSeenFees)} style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.ph5, styles.pb5]}>
                <StepHeading>{translate(hasSeenFees ? 'termsStep.checkTheBoxes' : 'termsStep.reviewTheFees')}</StepHeading>
                {hasSeenFees ? (
                    <>
                        <Text style={styles.textSupporting}>{translate('termsStep.agreeToTerms')}</Text>
                        <Agreements onSent={leave} />
                    </>
                ) : (
                    <Fees />
                )}
            </ScrollView>
            {!hasSeenFees && (
                <FixedFooter>
                    <Button success large pressOnEnter text={translate('common.next')} onPress={() => setHasSeenFees(true)} />
                </FixedFooter>
            )}
        </InteractiveStepWrapper>
    );
}
