import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useInitialURL} from '@src/hooks/navigation/InitialURLContext';
import {navigateToExitTo} from '@src/libs/actions/platform/App';
import {signInWithShortLivedToken, signInWithSupportToken, signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastShortAuthToken} from '@src/libs/server/Network/NetworkStore';
import {getSession, isLoggingInAsNewUser} from '@src/libs/people/SessionUtils';
import {SignOutModal} from '@src/components/people/SignOutModal';
import {getHandOverToken} from '@src/libs/platform/desktop/getHandOverToken';
import {useHasUnsentChanges} from '@src/hooks/basics/useHasUnsentChanges';

/** Takes over a user whom another client hands over, and signs out whoever was here before. */
export default function LogOutPreviousUserPage() {
    const route = useRoute();
    const {initialURL} = useInitialURL();
    const [isLoadingAccount = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.isLoading});
    const hasUnsentChanges = useHasUnsentChanges();
    const isQueueKnown = hasUnsentChanges !== undefined;
    const hasBegun = useRef(false);
    const token = getParam(route, 'shortLivedAuthToken') ?? getHandOverToken();
    const exitTo = getParam(route, 'exitTo');
    const isSupport = getParam(route, 'authTokenType') === CONST.AUTH_TOKEN_TYPES.SUPPORT;
    const isForSomebodyElse = () => isLoggingInAsNewUser(initialURL ?? window.location.href, getSession()?.email ?? '');

    const signOut = () => void signOutAndRedirectToSignIn(false, isSupport);

    // What waits to be sent is the present user's, and must leave before any other session begins.
    const takeOver = useEffectEvent(() => {
        if (hasBegun.current) {
            return;
        }
        hasBegun.current = true;
        if (isForSomebodyElse()) {
            signOut();
            return;
        }
        // The sign-in page has used this very token a moment ago.
        if (!token || token === getLastShortAuthToken()) {
            return;
        }
        if (isSupport) {
            signInWithSupportToken(token);
            void Navigation.isNavigationReady().then(() => {
                Navigation.goBack();
                Navigation.navigate(ROUTES.HOME);
            });
            return;
        }
        signInWithShortLivedToken(token);
    });
    useEffect(() => {
        if (hasUnsentChanges === false) {
            takeOver();
        }
    }, [hasUnsentChanges]);

    const leave = useEffectEvent(() => {
        // A new workspace is made, and opened, by whoever follows the link.
        if (!isQueueKnown || exitTo === ROUTES.WORKSPACE_NEW || isLoadingAccount || isForSomebodyElse()) {
            return;
        }
        void Navigation.isNavigationReady().then(() => {
            Navigation.goBack();
            return exitTo ? navigateToExitTo(exitTo) : undefined;
        });
    });
    useEffect(() => leave(), [initialURL, isLoadingAccount, isQueueKnown]);

    return (
        <>
            <FullScreenLoadingIndicator />
            <SignOutModal
                isVisible={!!hasUnsentChanges && isForSomebodyElse()}
                onConfirm={() => {
                    hasBegun.current = true;
                    signOut();
                }}
                onCancel={Navigation.resetToHome}
            />
        </>
    );
}
