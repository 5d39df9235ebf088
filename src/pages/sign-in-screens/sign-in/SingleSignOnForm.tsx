/*
 * Tells the person that this login has to use single sign-on and opens the SAML route when the
 * button is pressed. Nothing is requested from here: the button just navigates, and the link below
 * discards the sign-in data. The shared account supplies the errors and the shared credentials the
 * login.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {discardSignInData} from '@src/libs/actions/people/Session';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {StepHeader} from '../layout/StepHeader';
import {ChangeTallivoLoginLink} from './ChangeTallivoLoginLink';

/** Sends people on to their company's own page when that is the only way in. */
export function SingleSignOnForm() {
    const {translate} = useLocalize();
    // Disables the button and supplies the help text, but an account error takes precedence over
    // the offline notice.
    const {isOffline} = useNetwork();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // May be empty for a moment, for instance after the data is discarded; the description then
    // gets an empty login.
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    return (
        <View>
            <StepHeader
                title={translate('signInPage.singleSignOnTitle')}
                description={translate('signInPage.singleSignOnRequired', {login: credentials?.login ?? ''})}
            />
            <Button
                large
                success
                pressOnEnter
                isDisabled={isOffline}
                text={translate('signInPage.singleSignOn')}
                onPress={() => Navigation.navigate(ROUTES.SAML_SIGN_IN)}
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
