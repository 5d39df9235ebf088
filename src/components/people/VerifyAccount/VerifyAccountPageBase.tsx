/*
 * Lets an account through once it is validated, and until then shows the magic code page for its
 * login. The store drives it: submitting a code starts an action, and when the account there
 * becomes validated, an effect moves on to the wanted place or, without one, back. Errors and
 * pending state are read from the login list entry of the contact method being proved. Leaving
 * resets the record that a code was sent, so that the next visit starts afresh.
 */
import {useEffect, useEffectEvent} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {
    clearLoginErrorField,
    requestValidateCodeAction,
    resetActionCodeSentState,
    validateSecondaryLogin,
} from '@src/libs/actions/people/UserAccountActions';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {emailSelector} from '@src/libs/store/selectors/account';
import {ValidateCodeActionContent} from '../ValidateCodeAction';
import {View} from '@src/components/controls/View';

export interface VerifyAccountPageBaseProps {
    /** Where closing the page leads. */
    navigateBackTo?: string;
    /** Where the user wanted to go, which only a validated account may. */
    navigateForwardTo?: string;
    /** `Navigation.goOn` where the user's own button has named that place, and no address. */
    navigate?: typeof Navigation.navigate;
}

/** Stands before what only a validated account may do: the user proves the login with a magic code, and goes on. */
export function VerifyAccountPageBase({navigateBackTo, navigateForwardTo, navigate = Navigation.navigate}: VerifyAccountPageBaseProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    const [loginList] = useLodex(LODEXKEYS.LOGIN_LIST);
    const isValidated = !!account?.validated;
    // An empty primaryLogin falls back to the session's email too, which ?? would not do. The
    // unformatted value is the key into the login list; the formatted one is for display only.
    const contactMethod = account?.primaryLogin || email;
    const login = loginList?.[contactMethod];
    // A refused code takes precedence over a failure to send one. Showing and clearing both go by
    // this flag, so the error cleared is the one on screen. If both exist, clearing the refusal
    // brings the other into view.
    const hasRefusal = !!getLatestErrorMessage(login?.errorFields?.validateLogin);

    const close = () => Navigation.goBack(navigateBackTo);
    // As an effect event it reads the current addresses and navigate, while the effect below
    // depends on the validation alone. Otherwise a changed prop could navigate a second time.
    const moveOn = useEffectEvent(() => {
        if (navigateForwardTo) {
            navigate(navigateForwardTo, {forceReplace: true});
        } else {
            close();
        }
    });
    // Covers both an account validated on this page and one that was validated before it opened.
    useEffect(() => {
        if (isValidated) {
            moveOn();
        }
    }, [isValidated]);
    // The action is returned, not called: React runs it as the cleanup when the page goes away.
    useEffect(() => resetActionCodeSentState, []);

    // An empty page stands here until the navigation has happened. It also takes the code page
    // away, whose cleanup clears an error still showing. The hooks have to stay above this return,
    // so that their order is the same in both cases.
    if (isValidated) {
        return (
            <ScreenWrapper testID="VerifyAccountPageBase" includeSafeAreaPaddingBottom>
                <HeaderWithBackButton title={translate('contacts.validateAccount')} onBackButtonPress={close} />
                <View style={styles.flex1} />
            </ScreenWrapper>
        );
    }
    return (
        <ValidateCodeActionContent
            title={translate('contacts.validateAccount')}
            descriptionPrimary={translate('contacts.featureRequiresValidate')}
            descriptionSecondary={translate('contacts.enterMagicCode', {contactMethod: formatPhoneNumber(contactMethod)})}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField="validateLogin"
            validatePendingAction={login?.pendingFields?.validateCodeSent}
            handleSubmitForm={(code) => validateSecondaryLogin(loginList, contactMethod, code, formatPhoneNumber, true)}
            validateError={hasRefusal ? login?.errorFields?.validateLogin : login?.errorFields?.validateCodeSent}
            clearError={() => clearLoginErrorField(contactMethod, hasRefusal ? 'validateLogin' : 'validateCodeSent')}
            isLoading={account?.isLoading}
            onClose={close}
        />
    );
}
