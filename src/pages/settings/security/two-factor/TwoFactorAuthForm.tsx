/*
 * Collects one code, from the authenticator app or the list of recovery codes, checks it locally
 * and hands it to the action that confirms the second factor or turns it off. Typing goes through
 * change, and every way of submitting ends in submit, the handle for a button outside the form
 * included. The outcome isn't returned to the form: it reads the loading state and the errors of
 * the service from the account record.
 */
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import type {Ref} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {MagicCodeInput} from '@src/components/forms/MagicCodeInput';
import type {MagicCodeInputHandle} from '@src/components/forms/MagicCodeInput';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {TextLink} from '@src/components/controls/TextLink';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearAccountMessages} from '@src/libs/actions/people/Session';
import {toggleTwoFactorAuth, validateTwoFactorAuth} from '@src/libs/actions/people/Session/twoFactorAuth';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getCodeError} from '@src/libs/validation/getCodeError';

export interface TwoFactorAuthFormHandle {
    /**
     * Takes no code, as the form keeps that to itself. The parent only says when to submit.
     */
    validateAndSubmitForm: () => void;
}

interface TwoFactorAuthFormProps {
    /** Whether the code proves that the app is set up. Otherwise it turns the second factor off. */
    validateInsteadOfDisable: boolean;
    ref?: Ref<TwoFactorAuthFormHandle>;
}

/** Takes a code of the authenticator app. Whoever has lost the app can turn it off with a recovery code. */
export function TwoFactorAuthForm({validateInsteadOfDisable, ref}: TwoFactorAuthFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // Both inputs share this one value, which is why switching between them has to empty it.
    const [code, setCode] = useState('');
    const [isRecoveryCode, setIsRecoveryCode] = useState(false);
    const [formError, setFormError] = useState('');
    const codeInput = useRef<MagicCodeInputHandle>(null);
    const recoveryInput = useRef<TextInputElement>(null);
    // A local error hides one from the service. Once formError is empty, whatever the account
    // record still holds shows through.
    const errorText = formError || getLatestErrorMessage(account?.errors);

    // What went wrong elsewhere says nothing about this code
    useEffect(() => {
        clearAccountMessages();
        // Runs again on leaving, so an error from this form isn't carried to the next page that
        // shows account errors.
        return clearAccountMessages;
    }, []);
    // Only one of the inputs is mounted at a time. The ref of the other is null, so the optional
    // calls reach just the one on screen.
    const focusInput = () => {
        recoveryInput.current?.focus();
        codeInput.current?.resetFocus();
    };
    // Catches errors of the service too, which arrive in the account record after submit has
    // returned.
    useEffect(() => {
        if (errorText) {
            focusInput();
        }
    }, [errorText]);

    const change = (next: string) => {
        setCode(next);
        setFormError('');
        // Emptying formError alone would bring an old service error back into view. The check
        // spares a write on each keystroke when there is nothing to clear.
        if (account?.errors) {
            clearAccountMessages();
        }
    };
    // The default is the code of the last render. onFulfill passes its own argument instead, while
    // the other callers use submit() without one, so that no event object is taken for a code.
    const submit = (enteredCode = code) => {
        // A full code submits itself, so a press of the button may follow while the first request
        // still runs. That second one is dropped.
        if (account?.isLoading) {
            return;
        }
        const error = getCodeError(isRecoveryCode ? 'recoveryCode' : 'twoFactorAuthCode', enteredCode);
        setFormError(error ?? '');
        if (error) {
            // The same error a second time changes nothing that would bring the caret back
            focusInput();
            return;
        }
        if (validateInsteadOfDisable) {
            void validateTwoFactorAuth(enteredCode, !!account?.needsTwoFactorAuthSetup);
        } else {
            toggleTwoFactorAuth(false, enteredCode);
        }
    };
    // Without a dependency list the handle is renewed on every render, so the parent always
    // submits the latest code and not the one from the first render.
    useImperativeHandle(ref, () => ({validateAndSubmitForm: () => submit()}));

    const switchInput = () => {
        setIsRecoveryCode(!isRecoveryCode);
        // Going through change drops the errors along with the text, as neither fits the other
        // kind of code.
        change('');
    };
    return (
        <>
            {!validateInsteadOfDisable && (
                <Text style={styles.mb5}>
                    {translate(
                        isRecoveryCode ? 'twoFactorAuth.explainProcessToRemoveWithRecovery' : 'twoFactorAuth.explainProcessToRemove',
                    )}
                </Text>
            )}
            {isRecoveryCode ? (
                <TextInput
                    ref={recoveryInput}
                    autoFocus
                    label={translate('recoveryCodeForm.recoveryCode')}
                    value={code}
                    onChangeText={change}
                    onSubmitEditing={() => submit()}
                    errorText={errorText}
                    autoCapitalize="none"
                    spellCheck={false}
                />
            ) : (
                <MagicCodeInput
                    ref={codeInput}
                    accessibilityLabel={translate('validateCodeForm.enterAuthenticatorCode')}
                    value={code}
                    onChangeText={change}
                    onFulfill={submit}
                    errorText={errorText}
                />
            )}
            {!validateInsteadOfDisable && (
                <Text style={[styles.textLabel, styles.mt3]}>
                    <TextLink style={styles.textLabel} onPress={switchInput}>
                        {translate(isRecoveryCode ? 'recoveryCodeForm.use2fa' : 'recoveryCodeForm.useRecoveryCode')}
                    </TextLink>
                </Text>
            )}
        </>
    );
}
