/*
 * Puts the magic code form with its descriptions into a page that has its own header. Unlike the
 * full page, it does not look up whether a code was sent before: opening it calls sendValidateCode
 * unless the caller says otherwise, and removing it calls clearError in every case. The caller
 * owns the errors and the requests; nothing is kept here.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ReactNode} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {MagicCodeEntryForm} from './MagicCodeEntryForm';
import type {MagicCodeEntryFormProps} from './MagicCodeEntryForm';

/**
 * The error field is left out because the form below is given a fixed one. Callers may still pass
 * hasMagicCodeBeenSent, which the full page does not accept.
 */
export interface ValidateCodeActionFormProps extends Omit<MagicCodeEntryFormProps, 'validateCodeActionErrorField' | 'buttonStyles'> {
    descriptionPrimary: ReactNode;
    descriptionSecondary?: ReactNode;
    descriptionPrimaryStyles?: StyleProp;
    descriptionSecondaryStyles?: StyleProp;
    /** A code is on its way already. */
    shouldSkipInitialValidation?: boolean;
}

/** Asks for a magic code inside a page. Each time it opens it sends a fresh one. */
export function ValidateCodeActionForm({
    descriptionPrimary,
    descriptionSecondary,
    descriptionPrimaryStyles,
    descriptionSecondaryStyles,
    shouldSkipInitialValidation = false,
    ...entry
}: ValidateCodeActionFormProps) {
    const styles = useThemeStyles();
    // As effect events, these two use the caller's latest functions, so new ones on each drawing
    // neither send another code nor clear an error early.
    const send = useEffectEvent(() => entry.sendValidateCode());
    const cleanUp = useEffectEvent(() => entry.clearError());
    useEffect(() => {
        // If the flag turns from true to false while the block is open, a code is sent at that
        // moment.
        if (!shouldSkipInitialValidation) {
            send();
        }
    }, [shouldSkipInitialValidation]);
    useEffect(() => () => cleanUp(), []);

    return (
        <View style={[styles.flex1, styles.ph5, styles.pb5]}>
            <Text style={[styles.mb5, descriptionPrimaryStyles]}>{descriptionPrimary}</Text>
            {!!descriptionSecondary && <Text style={[styles.mb5, descriptionSecondaryStyles]}>{descriptionSecondary}</Text>}
            <MagicCodeEntryForm
                {...entry}
                validateCodeActionErrorField="validateLogin"
                buttonStyles={[styles.flex1, styles.justifyContentEnd]}
            />
        </View>
    );
}
