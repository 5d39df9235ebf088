/*
 * Leads a phone number with failed SMS delivery through up to three views, chosen in getView from
 * the shared account and from whether the button has been pressed. It starts with the explanation
 * and a button that asks for a new check. After that press, the status in the account decides
 * between a refusal with time data and a success view that sends a new code. The link below the
 * views discards the sign-in.
 */
import {useState} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {discardSignInData, resendValidateCode, resetSMSDeliveryFailureStatus} from '@src/libs/actions/people/Session';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {StepHeader} from '../layout/StepHeader';
import {ChangeTallivoLoginLink} from './ChangeTallivoLoginLink';
import {readTimeData} from './readTimeData';

/** Says why no magic code comes by phone, and has the number tried again. */
export function SMSDeliveryFailurePage() {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    // Tells a failure known before the check from one that is still there after it. It is not
    // reset while the page stays mounted.
    const [wasValidatePressed, setWasValidatePressed] = useState(false);
    const status = account?.smsDeliveryFailureStatus;
    const login = Str.removeSMSDomain(credentials?.login ?? '');
    const error = getLatestErrorMessage(account?.errors);
    // Shared by both submit buttons. They stay enabled offline, and an account error shows as
    // their alert.
    const alert = {isAlertVisible: !!error, message: error, enabledWhenOffline: true};

    const getView = () => {
        // All four conditions count. While the check is loading, or when the request itself ended
        // in an error, the first view stays, with its spinner or its alert. A number still failing
        // with no error gets the refusal.
        if (status?.hasSMSDeliveryFailure && wasValidatePressed && !status.isLoading && !error) {
            return (
                <>
                    <StepHeader
                        title={translate('signInPage.phoneSuspendedTitle')}
                        description={translate('smsDeliveryFailurePage.validationFailed', {timeData: readTimeData(status.message)})}
                    />
                    <Button large success pressOnEnter text={translate('common.buttonConfirm')} onPress={discardSignInData} />
                </>
            );
        }
        // A missing status counts as no failure here, but without a press the explanation below is
        // shown instead.
        if (!status?.hasSMSDeliveryFailure && wasValidatePressed) {
            return (
                <>
                    <StepHeader
                        title={translate('signInPage.phoneValidatedTitle')}
                        description={translate('smsDeliveryFailurePage.validationSuccess')}
                    />
                    <FormSubmitWithAlert
                        {...alert}
                        buttonText={translate('common.send')}
                        isLoading={account?.isLoading}
                        onSubmit={() => resendValidateCode(login)}
                    />
                </>
            );
        }
        return (
            <>
                <StepHeader
                    title={translate('signInPage.phoneSuspendedTitle')}
                    description={translate('smsDeliveryFailurePage.smsDeliveryFailureMessage', {
                        login: formatPhoneNumber(credentials?.login),
                    })}
                />
                <FormSubmitWithAlert
                    {...alert}
                    buttonText={translate('common.validate')}
                    isLoading={status?.isLoading}
                    onSubmit={() => {
                        resetSMSDeliveryFailureStatus(login);
                        setWasValidatePressed(true);
                    }}
                />
            </>
        );
    };
    return (
        <View>
            {getView()}
            <ChangeTallivoLoginLink onPress={discardSignInData} />
        </View>
    );
}
