/*
 * Tells the user that the account is locked and leads to the chat where unlocking is asked for.
 * The page also watches the lock in the store: once it is focused, everything is loaded and no
 * lock is found, it renders nothing and dismisses itself. It can therefore be opened at any time,
 * even for an account that is not locked.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect} from 'react';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {requestAccountUnlock} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {withAccountGuard} from '@src/components/people/AccountGuard';

/** Only the support team opens a locked account again. */
function UnlockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['LockClosedOrange']);
    // The default makes details that are not loaded look like an open account, so isLocked means
    // something only together with the status.
    const [isLocked = false, {status}] = useLodex(LODEXKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {selector: (details) => details?.isLocked});
    // Counts as loading until the store has a value, which keeps the page from closing too early.
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    // Somebody may come back here, or to another account, or by the address alone
    const isOver = useIsFocused() && status === 'loaded' && !isLoadingApp && !isLocked;

    // Navigation is a side effect and has to wait until after the render. As isOver includes the
    // focus, a page lying under another one does not dismiss what is on top of it.
    useEffect(() => {
        if (isOver) {
            Navigation.dismissModal();
        }
    }, [isOver]);
    // Keeps the message about a lock from showing in the moment before the page is gone. It has to
    // stand below the hooks, which must run in the same order on each render.
    if (isOver) {
        return null;
    }
    return (
        <ScreenWrapper testID="UnlockAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('unlockAccountPage.accountLocked')} onBackButtonPress={Navigation.dismissModal} />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.mnh100}>
                <ConfirmationPage
                    illustration={illustrations.LockClosedOrange}
                    heading={translate('unlockAccountPage.yourAccountIsLocked')}
                    description={translate('unlockAccountPage.chatToValetorToUnlock')}
                    buttonText={translate('unlockAccountPage.chatWithValetor')}
                    onButtonPress={() => {
                        // The request is not waited for; the chat opens right away.
                        requestAccountUnlock();
                        Navigation.navigate(ROUTES.VALETOR);
                    }}
                />
            </ScrollView>
        </ScreenWrapper>
    );
}

/**
 * Without this option the guard would be in the way of the very users this page is for.
 */
export default withAccountGuard(UnlockAccountPage, {isOpenWhenLocked: true});
