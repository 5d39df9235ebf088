/*
 * Closes the user's account after two checks. The form accepts a submit only when the user's own
 * login has been typed, and a submit merely stores the reason for leaving, which opens one of two
 * modals. If a reason to stay was found among the workspaces, the modal explains it and can only
 * be dismissed; otherwise it warns, and confirming sends the request. Success arrives through the
 * stored form, not as a return value: once its success flag is set, the page resets the form data
 * and signs the user out.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import {clearCloseAccountError, closeAccount, setDefaultCloseAccountData} from '@src/libs/actions/people/UserAccountActions';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import {findReasonToStay} from '@src/libs/workspaces/PolicyUtils';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {SettingsPane} from '../SettingsPane';

const FORM_ID = LODEXKEYS.FORMS.CLOSE_ACCOUNT_FORM;

/** Ends the account. Whoever means it types its default login and says so once more. */
function CloseAccountPage() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, wordSpace} = useLocalize();
    // The empty default covers a profile that has not loaded. The validation below has to keep an
    // empty input from matching it.
    const {email = ''} = useCurrentUserPersonalDetails();
    const [form] = useLodex(FORM_ID);
    const countryCode = useOwnCountryCode();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const consult = useRule();
    // Decides which modal a submit opens: a title and prompt here mean the account can't be closed
    // from this page for now, and undefined lets the final warning appear. It is worked out on
    // each render, so a change in the policies counts even while a modal is open.
    const reasonToStay = consult(() => findReasonToStay(Object.values(policies ?? {}), email));
    // Undefined means that no submit is waiting for an answer. An empty string is a real value,
    // since the reason field may be left blank, so the modals compare with undefined instead of
    // testing for truth.
    const [reason, setReason] = useState<string>();
    const isClosed = !!form?.success;

    useEffect(() => {
        setDefaultCloseAccountData();
        // Returned, not called: React runs it as the cleanup when the page unmounts.
        return clearCloseAccountError;
    }, []);
    // An effect event, so the effect below can call it without listing it as a dependency and runs
    // again only when isClosed changes.
    const leave = useEffectEvent(() => {
        setDefaultCloseAccountData();
        void signOutAndRedirectToSignIn();
    });
    useEffect(() => {
        if (isClosed) {
            leave();
        }
    }, [isClosed]);

    // The typed text matches either as it is, in lower case, or as a phone number completed with
    // the user's country code. Only the typed side is lowered; email is compared as stored.
    const isOwnLogin = (text: string) => text.toLowerCase() === email || validateNumber(getPhoneLogin(text, countryCode)) === email;
    return (
        <SettingsPane
            testID="CloseAccountPage"
            title={translate('closeAccountPage.closeAccount')}
            explanation={translate('closeAccountPage.reasonForLeavingPrompt')}
            isForOwnerOnly
        >
            <FormProvider
                formID={FORM_ID}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('closeAccountPage.closeAccount')}
                isSubmitActionDangerous
                shouldHideFixErrorsAlert
                validate={({phoneOrEmail}) => {
                    // Spaces around the login, such as those a paste or a keyboard suggestion
                    // leaves behind, don't count.
                    const login = phoneOrEmail.trim();
                    // The test for an empty login comes first for a reason: while email is still
                    // '', isOwnLogin('') would be true and a blank field would pass.
                    return login && isOwnLogin(login) ? {} : {phoneOrEmail: translate('closeAccountPage.enterYourDefaultContactMethod')};
                }}
                onSubmit={({reasonForLeaving}) => setReason(reasonForLeaving)}
            >
                <View style={styles.gap4}>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="reasonForLeaving"
                        label={translate('closeAccountPage.enterMessageHere')}
                        autoGrowHeight
                        autoFocus
                    />
                    <Text>
                        {translate('closeAccountPage.enterDefaultContactToConfirm')}
                        {wordSpace}
                        <Text style={styles.textStrong}>{formatPhoneNumber(email)}</Text>
                    </Text>
                    <InputWrapper
                        formID={FORM_ID}
                        InputComponent={TextInput}
                        inputID="phoneOrEmail"
                        label={translate('closeAccountPage.enterDefaultContact')}
                        inputMode="email"
                        autoCapitalize="none"
                        spellCheck={false}
                    />
                </View>
            </FormProvider>
            <ConfirmModal
                isVisible={reason !== undefined && !!reasonToStay}
                title={reasonToStay?.title}
                prompt={reasonToStay?.prompt}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={() => setReason(undefined)}
                onCancel={() => setReason(undefined)}
            />
            <ConfirmModal
                danger
                isVisible={reason !== undefined && !reasonToStay}
                title={translate('closeAccountPage.closeAccountWarning')}
                prompt={translate('closeAccountPage.closeAccountPermanentlyDeleteData')}
                confirmText={translate('closeAccountPage.closeAccount')}
                cancelText={translate('common.cancel')}
                shouldDisableConfirmButtonWhenOffline
                onConfirm={() => {
                    // This modal is visible only while reason is defined, so the fallback serves
                    // the type alone. A blank reason is sent as ''.
                    closeAccount(reason ?? '');
                    // Hides the modal without waiting for the answer. The page itself stays until
                    // the success flag arrives.
                    setReason(undefined);
                }}
                onCancel={() => setReason(undefined)}
            />
        </SettingsPane>
    );
}

export default withAccountGuard(CloseAccountPage);
