/*
 * Shows a notice first and, after its link is pressed, a password field with a confirm button. The
 * typed text and the missing-password error live here, while the wrong-password error and the
 * spinner come from the parent. A submit goes out through onSubmit; each edit is reported through
 * onPasswordUpdated, which lets the parent withdraw the error and so allow the next try.
 */
import {useEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getBrowser} from '@src/libs/platform/device/Browser';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {PDFInfoMessage} from './PDFInfoMessage';

export interface PDFPasswordFormProps {
    isFocused?: boolean;
    /**
     * Blocks submitting as well as showing an error, so a parent that sets it has to clear it in
     * onPasswordUpdated.
     */
    isPasswordInvalid?: boolean;
    shouldShowLoadingIndicator?: boolean;
    onSubmit: (password: string) => void;
    onPasswordUpdated?: (text: string) => void;
    onPasswordFieldFocused?: (isFocused: boolean) => void;
}

/** Asks for the password of a document. */
export function PDFPasswordForm({
    isFocused = true,
    isPasswordInvalid = false,
    shouldShowLoadingIndicator = false,
    onSubmit,
    onPasswordUpdated,
    onPasswordFieldFocused,
}: PDFPasswordFormProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const input = useRef<TextInputElement>(null);
    const [password, setPassword] = useState('');
    const [isMissing, setIsMissing] = useState(false);
    // PDFDocument keeps this form mounted between tries, so a wrong password leads back to the
    // field with its text, not to the notice.
    const [isFormShown, setIsFormShown] = useState(false);

    useEffect(() => {
        if (!isFocused) {
            return undefined;
        }
        // Waits for the length of a transition before taking the focus, and the cleanup cancels
        // that if the focus is lost sooner. While the notice is shown there is no input and
        // nothing happens; the field's autoFocus covers its first appearance.
        const timer = window.setTimeout(() => input.current?.focus(), CONST.ANIMATED_TRANSITION);
        return () => window.clearTimeout(timer);
    }, [isFocused]);

    // This return has to stay below all hooks, as React needs them to run in the same order on
    // each render.
    if (!isFormShown) {
        return (
            <View style={[styles.flex1, styles.justifyContentCenter]}>
                <PDFInfoMessage onShowForm={() => setIsFormShown(true)} />
            </View>
        );
    }
    // Serves both the enter key and the button.
    const submit = () => {
        // The same rejected password isn't sent twice: the text must be edited first.
        if (isPasswordInvalid) {
            return;
        }
        if (!password) {
            setIsMissing(true);
            return;
        }
        onSubmit(password);
    };
    // The wrong-password text takes precedence over this one where the two meet in errorText.
    const missingText = isMissing ? translate('attachmentView.passwordRequired') : '';
    return (
        <ScrollView
            style={styles.flex1}
            contentContainerStyle={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}
        >
            <View style={[StyleUtils.getPDFPasswordFormStyle(shouldUseNarrowLayout), styles.gap4]}>
                <Text>{translate('attachmentView.pdfPasswordForm.formLabel')}</Text>
                <TextInput
                    ref={input}
                    label={translate('common.password')}
                    accessibilityLabel={translate('common.password')}
                    // A browser that offers to keep passwords would offer the one of the account
                    autoComplete={getBrowser() === CONST.BROWSER.SAFARI ? 'username' : 'off'}
                    autoCorrect={false}
                    secureTextEntry
                    autoFocus
                    enterKeyHint="done"
                    value={password}
                    onChangeText={(text) => {
                        // Runs for an emptied field too, so clearing the text also ends the
                        // wrong-password state.
                        onPasswordUpdated?.(text);
                        // Emptying the field brings up no error by itself; that waits for a
                        // submit.
                        if (text) {
                            setIsMissing(false);
                        }
                        setPassword(text);
                    }}
                    onSubmitEditing={submit}
                    onFocus={() => onPasswordFieldFocused?.(true)}
                    onBlur={() => onPasswordFieldFocused?.(false)}
                    errorText={isPasswordInvalid ? translate('attachmentView.passwordIncorrect') : missingText}
                />
                <Button
                    large
                    success
                    text={translate('common.confirm')}
                    isLoading={shouldShowLoadingIndicator}
                    onPress={submit}
                    onMouseDown={(event) => event.preventDefault()}
                />
            </View>
        </ScrollView>
    );
}
