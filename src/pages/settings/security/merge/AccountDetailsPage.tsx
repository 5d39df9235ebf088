/*
 * Asks for the login of the account to be merged into this one and requests a validation code for
 * it. The answer arrives in the store under getValidateCodeForAccountMerge, not as a result of the
 * call. An effect watches it and goes on to the result page for a refusal or to the magic code
 * page once a code was sent. Other errors stay here as a message above the button.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {CheckboxWithLabel} from '@src/components/forms/CheckboxWithLabel';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearGetValidateCodeForAccountMerge, requestValidationCodeForAccountMerge} from '@src/libs/actions/people/MergeAccounts';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {emailSelector} from '@src/libs/store/selectors/account';
import {getRefusal} from './results';
import {validatePhoneOrEmail} from './validatePhoneOrEmail';

/**
 * The provider and both inputs have to use the same form.
 */
const FORM_ID = LODEXKEYS.FORMS.MERGE_ACCOUNT_DETAILS_FORM;

/** Which other account becomes a part of this one. */
function AccountDetailsPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    const countryCode = useOwnCountryCode();
    // The login that was submitted last, in its normalized form. Empty until the first submit,
    // which goOn relies on.
    const [login, setLogin] = useState('');
    // An empty primary login also falls back to the email of the session. The form's validation
    // gets this login as the one to refuse, so that an account is not merged into itself.
    const ownLogin = account?.primaryLogin || email;
    const {isLoading = false, validateCodeSent = false, errors} = account?.getValidateCodeForAccountMerge ?? {};
    const refusal = getRefusal(errors);
    // A refusal has a page of its own, so its text is not shown here as well.
    const errorText = refusal ? '' : getLatestErrorMessage(errors);

    // The answer in the store outlives the page. Without clearing it, the outcome of an earlier
    // attempt could be taken for that of the next one.
    useEffect(() => {
        clearGetValidateCodeForAccountMerge();
    }, []);
    // An effect event, so it reads the current login without the effect running again when the
    // login changes. A refusal goes before a sent code. With an empty login nothing happens, which
    // also covers an old answer that is still in the store on the first render.
    const goOn = useEffectEvent(() => {
        if (login && refusal) {
            Navigation.goOn(ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(login, refusal));
        } else if (login && validateCodeSent) {
            Navigation.goOn(ROUTES.SETTINGS_MERGE_ACCOUNTS_MAGIC_CODE.getRoute(login));
        }
    });
    // Runs when the answer changes, not on each render, so one answer leads on once.
    useEffect(() => {
        if (refusal || validateCodeSent) {
            goOn();
        }
    }, [refusal, validateCodeSent]);

    return (
        <ScreenWrapper testID="AccountDetailsPage" includeSafeAreaPaddingBottom shouldShowOfflineIndicator>
            <HeaderWithBackButton title={translate('mergeAccountsPage.mergeAccount')} />
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.next')}
                isLoading={isLoading}
                validate={(values) => validatePhoneOrEmail(values, {countryCode, refusedLogin: ownLogin, translate})}
                onSubmit={({phoneOrEmail}) => {
                    // A phone number is tried first, completed with the user's own country code.
                    // If that gives no valid number, the entry is taken as an email, without outer
                    // spaces and in lower case, so different spellings of one address become the
                    // same login.
                    const other = validateNumber(getPhoneLogin(phoneOrEmail, countryCode)) || phoneOrEmail.trim().toLowerCase();
                    // Set along with the request, because goOn needs the login for the route when
                    // the answer comes.
                    setLogin(other);
                    requestValidationCodeForAccountMerge(other);
                }}
            >
                <View style={styles.gap4}>
                    <RenderHTML
                        html={translateHTML('mergeAccountsPage.accountDetails.accountToMergeInto', {login: formatPhoneNumber(ownLogin)})}
                    />
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="phoneOrEmail"
                        label={translate('loginForm.phoneOrEmail')}
                        autoFocus
                        autoCapitalize="none"
                        spellCheck={false}
                    />
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={CheckboxWithLabel}
                        inputID="consent"
                        label={translate('mergeAccountsPage.accountDetails.notReversibleConsent')}
                    />
                    {!!errorText && <DotMessageList type="error" messages={{0: errorText}} />}
                </View>
            </FormProvider>
        </ScreenWrapper>
    );
}

/**
 * Merging is kept from somebody who acts in the account as a delegate.
 */
export default withAccountGuard(AccountDetailsPage, {isForOwnerOnly: true});
