/*
 * Decides what a magic link does on the device where it is opened. It weighs the link's parameters
 * against the stored account, credentials and session, and an effect that runs once either goes
 * back, or prepares the auto-auth state and signs in if the conditions hold. After that the state
 * reported in the session chooses between loader, expired notice, success notice and the code
 * itself. A second effect goes back when a second factor is wanted, or else follows exitTo.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {navigateToExitTo, prepareAutoAuthState, signInWithValidateCode} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {isSignedInToAccount} from '@src/libs/people/SessionUtils';
import type {Session} from '@src/types/lodex/people/Session';
import {readParams} from '../links/readParams';
import {ExpiredValidateCodeModal} from './ExpiredValidateCodeModal';
import {JustSignedInModal} from './JustSignedInModal';
import {ValidateCodeModal} from './ValidateCodeModal';

const {NOT_STARTED, SIGNING_IN, JUST_SIGNED_IN, FAILED} = CONST.AUTO_AUTH_STATE;

const getAutoAuthState = (session?: Session) => session?.autoAuthState;

async function whenReady(navigate: () => void) {
    await Navigation.isNavigationReady();
    navigate();
}

/** Uses the code of a magic link where a sign-in has begun, and shows it elsewhere. */
export default function ValidateLoginPage() {
    const {accountID: accountText, validateCode = '', exitTo} = readParams(useRoute().params);
    // A missing or non-numeric accountID turns into NaN, and a zero into 0; both fall back to the
    // default ID.
    const accountID = Number(accountText) || CONST.DEFAULT_NUMBER_ID;
    const {preferredLocale} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [session] = useLodex(LODEXKEYS.SESSION);

    const isSignedIn = !!session && isSignedInToAccount(session);
    // What became of an earlier link says nothing about this one
    const [reportedState] = useLodex(LODEXKEYS.SESSION, {selector: getAutoAuthState, initWithStoredValues: isSignedIn});
    const state = reportedState ?? NOT_STARTED;

    const isSecondFactorRequired = !!account?.requiresTwoFactorAuth;
    const login = credentials?.login;
    const isSignedInByLink = !login && isSignedIn && (state === SIGNING_IN || state === JUST_SIGNED_IN);
    // With nobody signed in and a well-formed code, a stored login or an exitTo is enough to sign
    // in. The same link opened where neither is present gives false, and the code is shown
    // instead.
    const shouldSignIn = !isSignedInByLink && !isSignedIn && (!!login || !!exitTo) && CONST.VALIDATE_CODE_REGEX_STRING.test(validateCode);

    useEffect(() => {
        if (isSignedInByLink) {
            void whenReady(() => Navigation.goBack());
            return;
        }
        prepareAutoAuthState(state);
        if (shouldSignIn) {
            void signInWithValidateCode(accountID, validateCode, preferredLocale);
            if (state === NOT_STARTED || state === JUST_SIGNED_IN) {
                void whenReady(Navigation.resetToHome);
            }
        }
        // One link signs in once, whatever changes while its page is open
    }, []);

    // Unlike the effect above, this one runs again when its values change, so a second factor
    // demanded after the page has opened still leads back.
    useEffect(() => {
        if (!login && credentials?.accountID && isSecondFactorRequired) {
            void whenReady(() => Navigation.goBack());
        } else if (exitTo) {
            void navigateToExitTo(exitTo);
        }
    }, [login, credentials?.accountID, isSecondFactorRequired, exitTo]);

    // Until the session reports a state, shouldSignIn stands in for it: true shows the loader,
    // false the code. Once there is a report it takes over, so loader and code do not appear
    // together.
    const isLoading = reportedState ? reportedState === SIGNING_IN : shouldSignIn;
    // For somebody signed in, an exitTo keeps the code hidden under NOT_STARTED, as the effect
    // above is already leading to that target.
    const isCodeShown = reportedState ? reportedState === NOT_STARTED && !(isSignedIn && exitTo) : !shouldSignIn;
    return (
        <>
            {state === FAILED && <ExpiredValidateCodeModal />}
            {state === JUST_SIGNED_IN && isSecondFactorRequired && !isSignedIn && !!login && <JustSignedInModal is2FARequired />}
            {state === JUST_SIGNED_IN && isSignedIn && !exitTo && !!login && <JustSignedInModal is2FARequired={false} />}
            {isCodeShown && <ValidateCodeModal accountID={accountID} code={validateCode} isSignedIn={isSignedIn} />}
            {isLoading && <FullScreenLoadingIndicator />}
        </>
    );
}
