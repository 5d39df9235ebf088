/*
 * Runs the Onfido identity check and sends its result to the service. Success posts the result
 * together with the stored applicant ID, and a loading indicator takes over once the account says
 * the check is complete. An error or an exit by the user clears the token and goes back to the
 * personal questions, while any other exit starts the check afresh.
 */
import {useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {Onfido} from '@src/components/payments/Onfido';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearOnfidoToken, goToReimbursementAccountStep, verifyIdentityForBankAccount} from '@src/libs/actions/payments/businessBankAccount';
import {Growl} from '@src/libs/platform/Growl';
import {ReimbursementAccountLoadingIndicator} from '../ReimbursementAccountLoadingIndicator';
import type {StepProps} from './types';

const NOTICE_DURATION = 10_000;

/**
 * The token has to go as well as the step being set, because the requestor step shows this screen
 * for as long as a token is stored. Setting the step alone would lead straight back here.
 */
function backToPersonalInfo() {
    void clearOnfidoToken();
    void goToReimbursementAccountStep(CONST.BANK_ACCOUNT.STEP.REQUESTOR);
}

/** The admin shows a document and their face. */
export function VerifyIdentity({policyID, bankAccountID, account, token}: StepProps & {token: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [applicantID] = useLodex(LODEXKEYS.ONFIDO_APPLICANT_ID);
    // Serves as the key of Onfido. An exit the user did not ask for raises it, say from 0 to 1,
    // and React then discards the old instance and mounts a new one with the same token.
    const [attempt, setAttempt] = useState(0);
    // This return comes after the hooks so that their order is the same before and after
    // completion. The back button keeps working while the indicator shows.
    if (account.achData?.isOnfidoSetupComplete) {
        return <ReimbursementAccountLoadingIndicator onBackButtonPress={backToPersonalInfo} />;
    }
    // In the success handler the applicant ID is spread in last, so it replaces one that the
    // result may carry.
    return (
        <InteractiveStepWrapper
            wrapperID="VerifyIdentity"
            headerTitle={translate('onfidoStep.verifyIdentity')}
            stepNames={CONST.BANK_ACCOUNT.STEP_NAMES}
            startStepIndex={3}
            handleBackButtonPress={backToPersonalInfo}
        >
            <FullPageOfflineBlockingView>
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.ph5, styles.pb5]}>
                    <Onfido
                        key={attempt}
                        sdkToken={token}
                        onSuccess={(result) => verifyIdentityForBankAccount(bankAccountID, {...result, applicantID}, policyID)}
                        onError={() => {
                            // The message is raised before leaving, since going back takes this
                            // screen away.
                            Growl.error(translate('onfidoStep.genericError'), NOTICE_DURATION);
                            backToPersonalInfo();
                        }}
                        onUserExit={(isUserInitiated) => (isUserInitiated ? backToPersonalInfo() : setAttempt(attempt + 1))}
                    />
                </ScrollView>
            </FullPageOfflineBlockingView>
        </InteractiveStepWrapper>
    );
}
