/*
 * Runs the identity check in two stages inside one wrapper: terms with a button, then the Onfido
 * component. The button starts the flow, and the stored reply supplies the token, the applicant
 * and the consent that the second stage needs. A successful check is passed to verifyIdentity
 * together with the applicant. An error in the store brings the first stage back, with the button
 * offering another try.
 */
import {useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {OnfidoTerms} from '@src/components/forms/StepForms/OnfidoTerms';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {Onfido} from '@src/components/payments/Onfido';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {openOnfidoFlow, updateCurrentStep, verifyIdentity} from '@src/libs/actions/payments/WalletActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {Growl} from '@src/libs/platform/Growl';

/**
 * 10,000 milliseconds are 10 seconds.
 */
const ERROR_NOTICE_MILLISECONDS = 10_000;
/**
 * Sets the wallet step instead of navigating, so the page above chooses the details screen. The
 * header's back button uses this even when the caller supplies its own onUserExit.
 */
const goBack = () => updateCurrentStep(CONST.WALLET.STEP.ADDITIONAL_DETAILS);

interface IdentityStepProps {
    stepNames?: readonly string[];
    /**
     * Called only for an exit that the user started; other exits reported by Onfido are ignored.
     */
    onUserExit?: () => void;
}

/** Asks for consent, then leads through the check of a document and a face. */
export function IdentityStep({stepNames, onUserExit = goBack}: IdentityStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [stored] = useLodex(LODEXKEYS.WALLET_ONFIDO);
    // A token or a consent of an earlier opening is never used.
    const [hasAsked, setHasAsked] = useState(false);
    // Before the button is pressed the expression gives an empty object, so every field is
    // undefined and the terms are shown, even if the store still holds a token. The same fallback
    // covers a store without a value.
    const {sdkToken, applicantID, hasAcceptedPrivacyPolicy, isLoading, errors, fixableErrors} = (hasAsked && stored) || {};
    const error = getLatestErrorMessage(errors);

    // Serves both the first attempt and a retry. On a retry hasAsked is already true, so it is the
    // stored state alone that moves the screen on.
    const start = () => {
        openOnfidoFlow();
        setHasAsked(true);
    };
    // Onfido appears only with consent, a token, no loading and no error; if one of these changes,
    // it is unmounted and the terms return. The applicantID is spread in last, so it wins over a
    // field of that name in the result. Several fixable errors are joined one per line, and an
    // empty list joins to an empty string, which lets the general error show instead.
    return (
        <InteractiveStepWrapper
            wrapperID="IdentityStep"
            headerTitle={translate('onfidoStep.verifyIdentity')}
            stepNames={stepNames}
            startStepIndex={2}
            handleBackButtonPress={goBack}
            shouldShowOfflineIndicator={false}
        >
            <FullPageOfflineBlockingView>
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.ph5, styles.pb5]}>
                    {hasAcceptedPrivacyPolicy && sdkToken && !isLoading && !error ? (
                        <Onfido
                            sdkToken={sdkToken}
                            onSuccess={(result) => verifyIdentity({onfidoData: JSON.stringify({...result, applicantID})})}
                            onError={() => Growl.error(translate('onfidoStep.genericError'), ERROR_NOTICE_MILLISECONDS)}
                            onUserExit={(isUserInitiated) => isUserInitiated && onUserExit()}
                        />
                    ) : (
                        <>
                            <StepHeading>{translate('onfidoStep.letsVerifyIdentity')}</StepHeading>
                            <OnfidoTerms intro={translate('onfidoStep.acceptTerms')} />
                            <FormSubmitWithAlert
                                buttonText={translate(error ? 'onfidoStep.tryAgain' : 'common.continue')}
                                isLoading={isLoading}
                                isAlertVisible={!!error}
                                message={fixableErrors?.join('\n') || error}
                                containerStyles={[styles.flexGrow1, styles.justifyContentEnd, styles.mt5]}
                                onSubmit={start}
                            />
                        </>
                    )}
                </ScrollView>
            </FullPageOfflineBlockingView>
        </InteractiveStepWrapper>
    );
}
