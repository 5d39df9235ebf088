/*
 * Greets a new login and creates its account when the button is pressed. The login comes from the
 * shared credentials, while loading, errors and messages come from the shared account, so the
 * outcome of the request reaches the form through there. The link at the end discards the sign-in
 * data.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {setReadyToShowAuthScreens} from '@src/libs/actions/platform/HybridApp';
import {discardSignInData, signUpUser} from '@src/libs/actions/people/Session';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {StepHeader} from '../layout/StepHeader';
import {ChangeTallivoLoginLink} from './ChangeTallivoLoginLink';

/** Makes an account for a login that has none. */
export function SignUpWelcomeForm() {
    const {translate, formatPhoneNumber, preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    // Neither call is waited for: the auth screens are marked as ready right after the sign-up is
    // started, not after it has succeeded. The button is disabled offline and once the account
    // carries a message. If there is an account error, it is shown in place of the offline notice.
    const join = () => {
        signUpUser(preferredLocale);
        void setReadyToShowAuthScreens(true);
    };
    return (
        <View>
            <StepHeader
                title={translate('signInPage.newHereTitle')}
                description={translate('signInPage.newHere', {login: formatPhoneNumber(credentials?.login)})}
            />
            <Button
                large
                success
                pressOnEnter
                text={translate('welcomeSignUpForm.join')}
                isLoading={account?.isLoading}
                isDisabled={isOffline || !!account?.message}
                onPress={join}
            />
            <FormHelpMessage
                isAnswer
                message={getLatestErrorMessage(account?.errors) || (isOffline ? translate('common.youAppearToBeOffline') : '')}
                isError={!!account?.errors}
            />
            <ChangeTallivoLoginLink onPress={discardSignInData} />
        </View>
    );
}
