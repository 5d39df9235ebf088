/*
 * Collects a magic code and passes it to handleSubmitForm once it is long enough, either when the
 * input reports that it is full or when the button is pressed. Two sources of errors meet here:
 * validateError from the caller tells why the change was refused, and the stored request record
 * tells why no code could be sent. Typing or asking for another code clears the refusal through
 * the caller, while the digits, the incomplete flag and the resent flag are local state.
 */
import {useEffect, useRef, useState} from 'react';
import type {Ref} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import type {StyleProp} from '@src/styles';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import {DotMessageList} from '@src/components/feedback/DotMessageList';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import {MagicCodeInput} from '@src/components/forms/MagicCodeInput';
import type {MagicCodeInputHandle} from '@src/components/forms/MagicCodeInput';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {View} from '@src/components/controls/View';
import {ResendCode} from '@src/components/people/ResendCode';

export interface MagicCodeEntryFormProps {
    /** Gets a complete code, and sends with it the change that it unlocks. */
    handleSubmitForm: (code: string) => void;
    sendValidateCode: () => void;
    /** Puts away what `validateError` says. */
    clearError: () => void;
    /** Why the change did not go through. */
    validateError?: Errors | null;
    validatePendingAction?: PendingAction | null;
    /** The field of the record whose errors show here; it tells the code fields of a page apart. */
    validateCodeActionErrorField: string;
    /**
     * Lets the caller report a sent code itself; the stored request record counts just as well.
     */
    hasMagicCodeBeenSent?: boolean;
    isLoading?: boolean;
    submitButtonText?: string;
    buttonStyles?: StyleProp;
    ref?: Ref<MagicCodeInputHandle>;
}

/** Takes a magic code, and offers another one where none comes. */
export function MagicCodeEntryForm({
    handleSubmitForm,
    sendValidateCode,
    clearError,
    validateError,
    validatePendingAction,
    validateCodeActionErrorField,
    hasMagicCodeBeenSent = false,
    isLoading = false,
    submitButtonText,
    buttonStyles,
    ref,
}: MagicCodeEntryFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [request] = useLodex(LODEXKEYS.VALIDATE_ACTION_CODE);
    const [code, setCode] = useState('');
    const [isIncomplete, setIsIncomplete] = useState(false);
    const [wasResent, setWasResent] = useState(false);

    const refusal = getLatestErrorMessage(validateError);
    // Errors of asking for a code get a message of their own below the input, unless they read the
    // same as the refusal, which the input already shows.
    const requestError = getLatestErrorMessage(request?.errorFields?.actionVerified);
    // Confirms only a code that was asked for again in this form. A first code may have set
    // validateCodeSent already, but wasResent is still false then and nothing shows. After a
    // resend the message waits until loading ends, and a refusal hides it.
    const isSent = wasResent && (hasMagicCodeBeenSent || !!request?.validateCodeSent) && !request?.isLoading && !refusal;

    // A refused code is there to be typed over
    const input = useRef<MagicCodeInputHandle>(null);
    // Depends on the message text, so the same refusal moves the focus a second time only if it
    // was cleared in between. Typing asks for that through clearError.
    useEffect(() => {
        if (refusal) {
            input.current?.resetFocus();
        }
    }, [refusal]);

    const submit = (enteredCode: string) => {
        // Empty positions arrive as a placeholder character and have to go before counting. If a
        // code had 6 digits, 4 typed ones and 2 placeholders would count as 4 and not be sent.
        const digits = enteredCode.replaceAll(CONST.MAGIC_CODE_EMPTY_CHAR, '');
        // A full input and the button can both submit the same code, so whatever comes while the
        // first is loading is dropped.
        if (isLoading) {
            return;
        }
        // A short code sets the error and returns the focus to the input; handleSubmitForm is not
        // called. A complete one also removes an earlier complaint.
        const isShort = digits.length < CONST.MAGIC_CODE_LENGTH;
        setIsIncomplete(isShort);
        if (isShort) {
            input.current?.focus();
        } else {
            handleSubmitForm(digits);
        }
    };
    return (
        <>
            <OfflineWithFeedback pendingAction={validatePendingAction} contentContainerStyle={styles.gap3}>
                <MagicCodeInput
                    ref={mergeRefs(input, ref)}
                    name={validateCodeActionErrorField}
                    value={code}
                    errorText={isIncomplete ? 'validateCodeForm.error.pleaseFillMagicCode' : refusal}
                    onChangeText={(next) => {
                        // Both complaints are about the old digits, so they go with the first
                        // change. The caller is only asked to clear a refusal that exists, not at
                        // each keystroke.
                        setCode(next);
                        setIsIncomplete(false);
                        if (refusal) {
                            clearError();
                        }
                    }}
                    onFulfill={submit}
                />
                {!!requestError && requestError !== refusal && <DotMessageList type="error" messages={{0: requestError}} />}
                {isSent && <DotMessageList type="success" messages={{0: 'signInPage.newCodeSent'}} />}
                <ResendCode
                    isSending={!!request?.isLoading}
                    canSkipWait={!!refusal || !!requestError}
                    onPress={() => {
                        // Starts over with an empty input, as the digits belonged to the earlier
                        // code. clearError comes before the new request, so that it does not wipe
                        // what that request reports.
                        setWasResent(true);
                        setCode('');
                        clearError();
                        sendValidateCode();
                    }}
                />
            </OfflineWithFeedback>
            <View style={[styles.pt5, buttonStyles]}>
                <FormSubmitWithAlert
                    buttonText={submitButtonText ?? translate('common.confirm')}
                    isLoading={isLoading}
                    onSubmit={() => submit(code)}
                />
            </View>
        </>
    );
}
