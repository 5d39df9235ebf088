/*
 * Asks for a code to turn the second factor off. The button in the footer submits the form through
 * a ref, and the outcome is read from the account record. When that record no longer requires a
 * second factor, the page is replaced by the confirmation; when it holds an error for that field,
 * a modal explains the refusal.
 */
import {useEffect, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearTwoFactorAuthRequirementError} from '@src/libs/actions/people/Session/twoFactorAuth';
import Navigation from '@src/libs/Navigation/Navigation';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {RequiredByConnectionModal} from './RequiredByConnectionModal';
import {TwoFactorAuthForm} from './TwoFactorAuthForm';
import type {TwoFactorAuthFormHandle} from './TwoFactorAuthForm';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

/** Turns the second factor off with one last code. */
function DisablePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account, {status}] = useLodex(LODEXKEYS.ACCOUNT);
    // The button stands outside the form, so it needs this handle to start validation and
    // submission.
    const form = useRef<TwoFactorAuthFormHandle>(null);
    // Until the record is loaded, account may be undefined, which would look like a factor that is
    // off. Waiting for the status prevents leaving too early.
    const isOff = status === 'loaded' && !account?.requiresTwoFactorAuth;

    // Also runs on mount, so a user whose factor is already off goes straight to the confirmation.
    useEffect(() => {
        if (isOff) {
            Navigation.navigate(ROUTES.SETTINGS_2FA_DISABLED, {forceReplace: true});
        }
    }, [isOff]);

    // The modal is visible for as long as the error is in the store, so the error has to be
    // cleared and not merely left behind with the page.
    const leave = () => {
        clearTwoFactorAuthRequirementError();
        Navigation.goBack();
    };
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.DISABLE} title={translate('twoFactorAuth.disableTwoFactorAuth')}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
                <TwoFactorAuthForm ref={form} validateInsteadOfDisable={false} />
            </ScrollView>
            <FixedFooter>
                <Button
                    large
                    success
                    text={translate('twoFactorAuth.disable')}
                    isLoading={account?.isLoading}
                    onPress={() => form.current?.validateAndSubmitForm()}
                />
            </FixedFooter>
            <RequiredByConnectionModal
                isVisible={Object.keys(account?.errorFields?.requiresTwoFactorAuth ?? {}).length > 0}
                onClose={leave}
            />
        </TwoFactorAuthWrapper>
    );
}

export default withAccountGuard(DisablePage);
