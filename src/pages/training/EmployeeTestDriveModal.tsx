/*
 * Asks for an email address and starts a test expense addressed to it. Confirming runs in a fixed
 * order: the address is checked here, then by verifyTestDriveRecipient, then the sample receipt is
 * read, and last the expense is started. A failure at one of the first three steps shows an error
 * under the field and stops the loader, so the user can try again.
 */
import {useEffect, useRef, useState} from 'react';
import {Str} from '@commonkit/str';
import testReceipt from '@src/assets/test-receipt.png?url';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {startTestDriveExpense} from '@src/libs/actions/expenses/flow';
import {verifyTestDriveRecipient} from '@src/libs/actions/onboarding/testDrive';
import {readTestReceipt} from '@src/libs/expenses/receipts/readTestReceipt';
import {BaseTestDriveModal} from './BaseTestDriveModal';

/**
 * Turns each verdict other than 'accepted' into its message. A new verdict needs an entry here, or
 * fail would get undefined.
 */
const REFUSALS = {ownsWorkspace: 'testDrive.modal.employee.error', failed: 'common.genericErrorMessage'} as const;

/** Offers to send the user's boss a test expense. */
export function EmployeeTestDriveModal() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [typed, setTyped] = useState('');
    const [error, setError] = useState<PlainTranslationPath>();
    const [isLoading, setIsLoading] = useState(false);
    // A ref and not state, because the receipt callback must see the present value and not that of
    // the render it was created in.
    const isOpen = useRef(true);
    useEffect(() => {
        // Set again on mount because React's Strict Mode runs the cleanup and then the effect once
        // more in development, which would otherwise leave it false.
        isOpen.current = true;
        return () => {
            isOpen.current = false;
        };
    }, []);

    // The common end of the failing paths: it shows the reason and frees the confirm button from
    // its loader.
    const fail = (text: PlainTranslationPath) => {
        setError(text);
        setIsLoading(false);
    };
    const start = async () => {
        const boss = typed.trim().toLowerCase();
        if (!Str.isValidEmail(boss) || boss === email.toLowerCase()) {
            fail('common.error.email');
            return;
        }
        // Not reset on success: the loader goes on while the receipt is read and the expense
        // starts.
        setIsLoading(true);
        const verdict = await verifyTestDriveRecipient(boss);
        if (verdict !== 'accepted') {
            fail(REFUSALS[verdict]);
            return;
        }
        readTestReceipt(
            testReceipt,
            'png',
            // Somebody who has skipped in the meantime is left where they are.
            (source, file) => isOpen.current && void startTestDriveExpense(boss, source, file),
            () => fail(REFUSALS.failed),
        );
    };
    return (
        <BaseTestDriveModal
            description={translate('testDrive.modal.employee.description')}
            shouldRenderHTMLDescription
            shouldCloseOnConfirm={false}
            shouldCallOnHelpWhenModalHidden
            shouldShowConfirmationLoader={isLoading}
            canConfirmWhileOffline={false}
            avoidKeyboard
            onConfirm={() => void start()}
        >
            <View style={styles.mt2}>
                <TextInput
                    label={translate('testDrive.modal.employee.email')}
                    value={typed}
                    errorText={error && translate(error)}
                    inputMode="email"
                    spellCheck={false}
                    onChangeText={(text) => {
                        setTyped(text);
                        // An error belongs to the text that was submitted, so the first change to
                        // the field removes it.
                        setError(undefined);
                    }}
                />
            </View>
        </BaseTestDriveModal>
    );
}
