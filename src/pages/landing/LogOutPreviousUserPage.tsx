import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {useConsent} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useInitialURL} from '@src/hooks/navigation/InitialURLContext';
import {useSignOut} from '@src/hooks/people/useSignOut';
import {useLocalize} from '@src/hooks/useLocalize';
import {navigateToExitTo} from '@src/libs/actions/platform/App';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastShortAuthToken} from '@src/libs/server/Network/NetworkStore';
import {getSession, isAnonymousUser, isLoggingInAsNewUser} from '@src/libs/people/SessionUtils';
import {SignOutModal} from '@src/components/people/SignOutModal';
import {getHandOverToken} from '@src/libs/platform/desktop/getHandOverToken';
import {useHasUnsentChanges} from '@src/hooks/basics/useHasUnsentChanges';

/**
 * Another client hands over a user. Whoever is signed in already as that user needs nothing but the page that the link leads to. For anybody
 * else the sign-in page takes over once the user has agreed to sign out: the token in a link opens whatever account its writer likes.
 */
export default function LogOutPreviousUserPage() {
    const route = useRoute();
    const {translate, formatPhoneNumber} = useLocalize();
    const {initialURL} = useInitialURL();
    const agree = useConsent();
    const [isLoadingAccount = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.isLoading});
    const hasUnsentChanges = useHasUnsentChanges();
    const [isSigningOut, setIsSigningOut] = useState(false);
    const wasAsked = useRef(false);
    const token = getParam(route, 'shortLivedAuthToken') ?? getHandOverToken();
    const exitTo = getParam(route, 'exitTo');

    const begin = useEffectEvent(async () => {
        const {email: own = ''} = getSession() ?? {};
        const isForSomebodyElse = isLoggingInAsNewUser(initialURL ?? window.location.href, own);
        if (!isForSomebodyElse || !token) {
            // A new workspace is made, and opened, by whoever follows a link of their own
            if (exitTo !== ROUTES.WORKSPACE_NEW || isForSomebodyElse) {
                await Navigation.isNavigationReady();
                Navigation.goBack();
                await (exitTo && navigateToExitTo(exitTo));
            }
            return;
        }
        // A "+" in an address is often left as it is, although it stands for a blank in a query.
        const other = formatPhoneNumber((getParam(route, 'email') ?? '').replaceAll(' ', '+'));
        const names = {own: formatPhoneNumber(own), other};
        // This very link has just opened the session, and it is not the one that it promised
        const isMisled = token === getLastShortAuthToken();
        const question = other ? translate('consent.asOther', names) : translate('consent.asAnother', names);
        if (isMisled || isAnonymousUser() || (await agree(question))) {
            setIsSigningOut(true);
        } else {
            Navigation.resetToHome();
        }
    });
    useEffect(() => {
        if (!isLoadingAccount && !wasAsked.current) {
            wasAsked.current = true;
            void begin();
        }
    }, [isLoadingAccount]);

    const isSupport = getParam(route, 'authTokenType') === CONST.AUTH_TOKEN_TYPES.SUPPORT;
    const {isAsking, signOut} = useSignOut(() => signOutAndRedirectToSignIn(false, isSupport));
    // What waits to be sent is the present user's, and must leave before any other session begins.
    const canSignOut = isSigningOut && hasUnsentChanges === false;
    const goOn = useEffectEvent(() => signOut());
    useEffect(() => {
        if (canSignOut) {
            goOn();
        }
    }, [canSignOut]);

    return (
        <>
            <FullScreenLoadingIndicator />
            <SignOutModal
                isVisible={isAsking || (isSigningOut && !!hasUnsentChanges)}
                onConfirm={() => signOut(true)}
                onCancel={Navigation.resetToHome}
            />
        </>
    );
}
