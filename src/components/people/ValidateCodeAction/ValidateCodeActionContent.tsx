/*
 * Draws a whole screen around the magic code form and decides when a code has to be sent. Sending
 * waits for the stored record of the request and happens at most once for each time the page is
 * opened. Everything the page does not use for its own frame goes on to the form, which shares
 * sendValidateCode, clearError and validateError with it. Errors are cleared on the way out, by
 * the Back button or when the page is taken away.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {MagicCodeEntryForm} from './MagicCodeEntryForm';
import type {MagicCodeEntryFormProps} from './MagicCodeEntryForm';

export interface ValidateCodeActionContentProps extends Omit<MagicCodeEntryFormProps, 'buttonStyles' | 'hasMagicCodeBeenSent'> {
    title: string;
    descriptionPrimary: ReactNode;
    descriptionSecondary?: ReactNode;
    /**
     * Called by the Back button alone, not when the page goes away for another reason.
     */
    onClose?: () => void;
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    onThreeDotsButtonPress?: () => void;
}

/** A page that asks for a magic code. A code that was sent before, in the same flow, is good for it. */
export function ValidateCodeActionContent({
    title,
    descriptionPrimary,
    descriptionSecondary,
    onClose,
    threeDotsMenuItems,
    onThreeDotsButtonPress,
    ...entry
}: ValidateCodeActionContentProps) {
    const styles = useThemeStyles();
    const [request, {status}] = useLodex(LODEXKEYS.VALIDATE_ACTION_CODE);
    // A ref outlives redrawing and causes none. It is set even when no code was needed, so a
    // status that becomes loaded again sends nothing.
    const wasAsked = useRef(false);
    const askForCode = useEffectEvent(() => {
        if (!wasAsked.current && !request?.validateCodeSent) {
            entry.sendValidateCode();
        }
        wasAsked.current = true;
    });
    useEffect(() => {
        // Until then request is undefined, which would look like no code sent and bring the user a
        // second one.
        if (status === 'loaded') {
            askForCode();
        }
    }, [status]);

    // However the page is left: the next code has not been refused yet
    const cleanUp = useEffectEvent(() => {
        // Runs with the props of the last drawing. After Back, clearError can be called a second
        // time if the page goes before its props have lost the error, so it must bear repeating.
        if (getLatestErrorMessage(entry.validateError)) {
            entry.clearError();
        }
    });
    useEffect(() => () => cleanUp(), []);

    return (
        <ScreenWrapper
            testID="ValidateCodeActionContent"
            includePaddingTop
            includeSafeAreaPaddingBottom
            shouldEnableMaxHeight
            shouldShowOfflineIndicatorInWideScreen
        >
            <HeaderWithBackButton
                title={title}
                onBackButtonPress={() => {
                    // Clears without asking whether there is an error, and before onClose, which
                    // may remove the page.
                    entry.clearError();
                    onClose?.();
                }}
                threeDotsMenuItems={threeDotsMenuItems}
                onThreeDotsButtonPress={onThreeDotsButtonPress}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.flexGrow1}>
                <View style={[styles.flexGrow1, styles.ph5, styles.pb5]}>
                    <Text style={styles.mb5}>{descriptionPrimary}</Text>
                    {!!descriptionSecondary && <Text style={styles.mb5}>{descriptionSecondary}</Text>}
                    <MagicCodeEntryForm {...entry} buttonStyles={[styles.flexGrow1, styles.justifyContentEnd]} />
                </View>
            </ScrollView>
        </ScreenWrapper>
    );
}
