/*
 * Collects the magic code and, when the account asks for it, an authenticator or recovery code,
 * then signs in with them. One variable, kind, decides which input shows, which code and error
 * belong to it, and how it is checked. The magic code is submitted first and kept in state,
 * because the second submission has to send it again along with the second factor. Refusals and
 * loading come from the shared account. The form stays mounted while hidden, so it resets itself
 * when its visibility changes.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {MagicCodeInput} from '@src/components/forms/MagicCodeInput';
import type {MagicCodeInputHandle} from '@src/components/forms/MagicCodeInput';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {TextLink} from '@src/components/controls/TextLink';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {
    clearAccountMessages,
    discardSignInData,
    isValidateCodeFormSubmitting,
    signIn,
    signInWithValidateCode,
} from '@src/libs/actions/people/Session';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {StepHeader} from '../layout/StepHeader';
import {ChangeTallivoLoginLink} from './ChangeTallivoLoginLink';
import {getCodeError} from '@src/libs/validation/getCodeError';
import type {CodeKind} from '@src/libs/validation/getCodeError';
import {isSecondFactorNeeded} from './getSignInStep';
import {AnotherCode} from './AnotherCode';

/**
 * Also the value for a reset, so it must not be changed in place; the updates below copy it.
 */
const NO_CODES: Record<CodeKind, string> = {validateCode: '', twoFactorAuthCode: '', recoveryCode: ''};

/** Takes the magic code and, from those who have one, the second factor. */
export function ValidateCodeForm({isVisible}: {isVisible: boolean}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, preferredLocale, fullStop} = useLocalize();
    const {isOffline} = useNetwork();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [codes, setCodes] = useState(NO_CODES);
    const [isUsingRecoveryCode, setIsUsingRecoveryCode] = useState(false);
    const [formError, setFormError] = useState<Partial<Record<CodeKind, string>>>({});
    const [wasVisible, setWasVisible] = useState(isVisible);
    const codeInput = useRef<MagicCodeInputHandle>(null);
    const recoveryInput = useRef<TextInputElement>(null);

    const login = credentials?.login ?? '';
    const isSecondFactor = isSecondFactorNeeded(account, credentials);
    // Without a second factor the bracket is false and 'validateCode' remains. With one, the
    // recovery switch chooses between the other two kinds.
    const kind: CodeKind = (isSecondFactor && (isUsingRecoveryCode ? 'recoveryCode' : 'twoFactorAuthCode')) || 'validateCode';
    // An error found here comes before one from the account. Resetting formError to {} leaves
    // undefined for the kind, which lets the account's error through again.
    const errorText = formError[kind] ?? getLatestErrorMessage(account?.errors);
    const isSubmitting = isValidateCodeFormSubmitting(account);

    // Whoever comes back to this step has been sent another code.
    if (isVisible !== wasVisible) {
        // Set during render, so React starts over with the empty state before the old code can
        // show. It runs on hiding as well as on showing.
        setWasVisible(isVisible);
        setCodes(NO_CODES);
        setIsUsingRecoveryCode(false);
        setFormError({});
    }

    // The two inputs replace each other, so one of these refs is normally null and its call does
    // nothing.
    const focusInput = () => {
        recoveryInput.current?.focus();
        codeInput.current?.resetFocus();
    };
    // An effect event reads the latest isVisible without being a dependency. The effect on
    // errorText can therefore test visibility and still run for a changed error alone.
    const focusShownInput = useEffectEvent(() => {
        if (isVisible) {
            focusInput();
        }
    });
    useEffect(() => focusShownInput(), [isVisible, kind]);
    // A refused code is there to be typed over. The first digit takes the refusal away, and must not move the caret back.
    useEffect(() => {
        if (errorText) {
            focusShownInput();
        }
    }, [errorText]);

    // Drops the errors of all kinds, not just this one, since an answer to the old input says
    // nothing about the new.
    const change = (code: string) => {
        setCodes({...codes, [kind]: code});
        setFormError({});
        if (account?.errors) {
            clearAccountMessages();
        }
    };
    const switchSecondFactor = () => {
        // change still works with the kind of this render, so the field being left is the one that
        // gets emptied. Its error goes too.
        change('');
        setIsUsingRecoveryCode(!isUsingRecoveryCode);
    };
    // A code passed in wins over the stored one, which in this render may not have the last digit
    // yet. The button passes nothing and so submits what is in state.
    const submit = (code = codes[kind]) => {
        // Any loading on the account stops a submission, even where the button shows no spinner.
        if (account?.isLoading) {
            return;
        }
        if (account?.errors) {
            clearAccountMessages();
        }
        // Checked before anything is sent. A failed check leaves the codes as they are and puts
        // the caret back.
        const error = getCodeError(kind, code);
        if (error) {
            setFormError({[kind]: error});
            // The same error a second time changes nothing that would bring the caret back
            focusInput();
            return;
        }
        codeInput.current?.blur();
        recoveryInput.current?.blur();
        setFormError({});
        // Another magic code may be needed after the second factor was asked for, and that one has changed by then
        setCodes({...codes, twoFactorAuthCode: '', recoveryCode: '', [kind]: code});
        // Say 123456 was sent as the magic code and a second factor is then asked for. When 654321
        // is entered, code is 654321 and the magic code is taken from state, so both go out
        // together. In the first round the second factor is an empty string.
        const validateCode = isSecondFactor ? codes.validateCode : code;
        const secondFactor = isSecondFactor ? code : '';
        // With an account ID the code is checked against that account; without one, signIn is
        // called and gets no ID.
        if (credentials?.accountID) {
            void signInWithValidateCode(credentials.accountID, validateCode, preferredLocale, secondFactor);
        } else {
            void signIn(validateCode, preferredLocale, secondFactor);
        }
    };

    // The second factor has one title and two descriptions. For the magic code, the title depends
    // on whether the login is an SMS login.
    const getHeader = () => {
        if (isSecondFactor) {
            const description = isUsingRecoveryCode ? 'validateCodeForm.enterRecoveryCode' : 'validateCodeForm.enterAuthenticatorCode';
            return {
                title: translate('validateCodeModal.tfaRequiredTitle'),
                description: `${translate(description)}${fullStop}`,
            };
        }
        return {
            title: translate(Str.isSMSLogin(login) ? 'signInPage.titleCodeByPhone' : 'signInPage.titleCodeByEmail'),
            description: translate('signInPage.codeSentTo', {login: formatPhoneNumber(login)}),
        };
    };
    return (
        <View>
            <StepHeader {...getHeader()} />
            {kind === 'recoveryCode' ? (
                <TextInput
                    key={kind}
                    ref={recoveryInput}
                    label={translate('recoveryCodeForm.recoveryCode')}
                    value={codes.recoveryCode}
                    onChangeText={change}
                    errorText={errorText}
                    autoCapitalize="none"
                    spellCheck={false}
                />
            ) : (
                <MagicCodeInput
                    key={kind}
                    ref={codeInput}
                    accessibilityLabel={isSecondFactor ? translate('validateCodeForm.enterAuthenticatorCode') : undefined}
                    autoFocus={false}
                    value={codes[kind]}
                    onChangeText={change}
                    onFulfill={submit}
                    errorText={errorText}
                />
            )}
            {isSecondFactor ? (
                <Text style={[styles.textLabel, styles.mt3]}>
                    <TextLink style={styles.textLabel} onPress={switchSecondFactor}>
                        {translate(isUsingRecoveryCode ? 'recoveryCodeForm.use2fa' : 'recoveryCodeForm.useRecoveryCode')}
                    </TextLink>
                </Text>
            ) : (
                <AnotherCode key={login} isRefused={!!errorText} onResend={() => codeInput.current?.clear()} />
            )}
            <Button
                large
                success
                pressOnEnter={isVisible}
                text={translate('common.signIn')}
                isLoading={isSubmitting}
                style={styles.mt4}
                onPress={() => submit()}
            />
            <View role="status" style={{display: 'contents'}}>
                {isOffline && <Text style={[styles.textLabelSupporting, styles.mt3]}>{translate('common.youAppearToBeOffline')}</Text>}
            </View>
            {!isSecondFactor && account?.isSAMLEnabled && (
                <Text style={styles.mt4}>
                    <TextLink onPress={() => Navigation.navigate(ROUTES.SAML_SIGN_IN)}>{translate('signInPage.singleSignOn')}</TextLink>
                </Text>
            )}
            <ChangeTallivoLoginLink onPress={discardSignInData} />
        </View>
    );
}
