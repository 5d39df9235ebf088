import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {READ_COMMANDS} from '@src/constants/commands';
import type {ReadCommand} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openApp} from '@src/libs/actions/platform/App/openApp';
import Log from '@src/libs/diagnostics/Log';
import {getSession, isAnonymousUser} from '@src/libs/people/SessionUtils';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import {updateSessionAuthTokens} from '@src/libs/server/Authentication';
import {setAuthToken, setLastShortAuthToken} from '@src/libs/server/Network/NetworkStore';
import type {LodexData, RequestParameters} from '@src/types/lodex/Request';
import type {AutoAuthState} from '@src/types/lodex/people/Session';
import {signOutAndRedirectToSignIn} from './signOut';

const {ACCOUNT, SESSION} = LODEXKEYS;
const {AUTO_AUTH_STATE, DEFAULT_ACCOUNT_DATA} = CONST;

/** The lists of a sign-in with a token that another client has handed over. While it runs, nothing renews the session before it. */
function getShortLivedLoginParams(isSupportAuthTokenUsed = false, _isSAML = false): LodexData {
    return {
        optimisticData: [
            mergeUpdate(ACCOUNT, {...DEFAULT_ACCOUNT_DATA, isLoading: true}),
            mergeUpdate(SESSION, {
                signedInWithShortLivedAuthToken: true,
                isAuthenticatingWithShortLivedToken: true,
                isSupportAuthTokenUsed,
            }),
        ],
        failureData: [],
        finallyData: [
            mergeUpdate(ACCOUNT, {isLoading: false}),
            mergeUpdate(SESSION, {
                signedInWithShortLivedAuthToken: null,
                isSupportAuthTokenUsed: null,
                isAuthenticatingWithShortLivedToken: false,
            }),
        ],
    };
}

/** A link can name one person and carry the token of another. That session must not go on among the records of the first. */
async function signInWithToken(command: ReadCommand, parameters: RequestParameters, updates: LodexData) {
    const before = isAnonymousUser() ? undefined : getSession();
    try {
        const response = await makeRequestWithSideEffects(command, {...parameters, skipReauthentication: true}, updates);
        if (before?.authToken && response?.accountID && response.accountID !== before.accountID) {
            await signOutAndRedirectToSignIn();
        }
    } catch (error) {
        Log.hmmm('[Session] The token of a link could not be used', {error});
    }
}

/** Signs in with the token of a hand-over link. */
export function signInWithShortLivedToken(shortLivedAuthToken: string) {
    setLastShortAuthToken(shortLivedAuthToken);
    const parameters = {authToken: shortLivedAuthToken, shortLivedAuthToken};
    void signInWithToken(READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN, parameters, getShortLivedLoginParams());
}

/** Signs a member of the support team in to somebody's account. */
export function signInWithSupportToken(authToken: string) {
    setLastShortAuthToken(authToken);
    void signInWithToken(READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN, {authToken}, getShortLivedLoginParams(true));
}

/** A window that closed during such a sign-in left its mark behind, with which no session could ever be renewed again. */
export async function endInterruptedSignIn(): Promise<void> {
    const session = await Lodex.get(SESSION);
    if (session?.isAuthenticatingWithShortLivedToken) {
        await Lodex.merge(SESSION, {isAuthenticatingWithShortLivedToken: false, isSupportAuthTokenUsed: null});
    }
}

/** Before a magic link is used: what an earlier link came to says nothing about this one. */
export function prepareAutoAuthState(autoAuthState: AutoAuthState | undefined) {
    if (autoAuthState && autoAuthState !== AUTO_AUTH_STATE.NOT_STARTED) {
        void Lodex.merge(SESSION, {autoAuthState: AUTO_AUTH_STATE.NOT_STARTED});
    }
}

/** Goes on with other tokens, and loads the account that they belong to. */
export async function updateAuthTokenAndOpenApp(authToken: string | undefined, encryptedAuthToken: string | undefined): Promise<void> {
    await updateSessionAuthTokens(authToken, encryptedAuthToken);
    setAuthToken(authToken ?? null);
    await openApp();
}
