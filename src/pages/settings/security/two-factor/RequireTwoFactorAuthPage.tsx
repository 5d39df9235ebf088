/*
 * Holds the user on a page that offers two ways on: setting up the second factor or signing out.
 * It watches the account record, and once the requirement is gone and the page is in focus, it
 * resets navigation to the home screen.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect} from 'react';
import {Button} from '@src/components/controls/Button';
import {SignOutModal} from '@src/components/people/SignOutModal';
import {Text} from '@src/components/controls/Text';
import {MessagePage} from '@src/components/screen/MessagePage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useSignOut} from '@src/hooks/people/useSignOut';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {mustSetUpTwoFactor} from '@src/libs/Navigation/helpers/twoFactorGate';
import Navigation from '@src/libs/Navigation/Navigation';
import {getStepRoute} from './steps';

/**
 * Passing this page as backTo brings the user here again when they quit the first step, since
 * CopyCodesPage returns to that route.
 */
const setUp = () => Navigation.navigate(getStepRoute(ROUTES.SETTINGS_2FA_ROOT, {backTo: ROUTES.REQUIRE_TWO_FACTOR_AUTH}));

/** Says why nothing else opens: the user's company, or an accounting connection, insists on a second factor. */
export default function RequireTwoFactorAuthPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The button calls signOut without an argument, and the modal calls it with true once the user
    // has confirmed.
    const {isAsking, cancel, signOut} = useSignOut();
    const [isRequired, {status}] = useLodex(LODEXKEYS.ACCOUNT, {selector: mustSetUpTwoFactor});
    // One policy with a Xero connection is enough. This only chooses the explanation; whether the
    // page applies is decided by isRequired.
    const [isForConnection] = useLodex(LODEXKEYS.DARUZUZION.POLICY, {
        selector: (policies) => Object.values(policies ?? {}).some((policy) => !!policy?.connections?.xero),
    });
    // The hook has to stand first: after the && it would be skipped in some renders, which React
    // does not allow. Requiring focus keeps the reset from interrupting set-up pages opened on top
    // of this one, and the status keeps an unloaded account from counting as done.
    const isDone = useIsFocused() && status === 'loaded' && !isRequired;
    useEffect(() => {
        if (isDone) {
            Navigation.resetToHome();
        }
    }, [isDone]);

    return (
        <MessagePage
            illustration="LockClosedOrange"
            title={translate('twoFactorAuth.twoFactorAuthIsRequiredForAdminsHeader')}
            buttons={
                <>
                    <Button success text={translate('twoFactorAuth.enableTwoFactorAuth')} onPress={setUp} />
                    <Button text={translate('initialSettingsPage.signOut')} onPress={() => signOut()} />
                </>
            }
        >
            <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                {translate(isForConnection ? 'twoFactorAuth.twoFactorAuthIsRequiredXero' : 'twoFactorAuth.twoFactorAuthIsRequiredCompany')}
            </Text>
            <SignOutModal isVisible={isAsking} onConfirm={() => signOut(true)} onCancel={cancel} />
        </MessagePage>
    );
}
