import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openApp} from '@src/libs/actions/platform/App/openApp';
import {translateLocal} from '@src/libs/formats/Localize';
import {Growl} from '@src/libs/platform/Growl';
import {setAuthToken, setIsAuthenticating} from '@src/libs/server/Network/NetworkStore';
import {setWritesAside} from '@src/libs/server/Network/setAside';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import type {Session} from '@src/types/lodex/people/Session';

/** How a window moves to another account and back. It loads before anybody has signed in, unlike what people do about their delegates. */

const {CREDENTIALS, SESSION, STASHED_CREDENTIALS, STASHED_SESSION} = LODEXKEYS;

const NOTICE_DURATION = 10_000;

/** What stays when this window moves to another account. */
export const KEYS_TO_PRESERVE_DELEGATE_ACCESS = [
    LODEXKEYS.NVP_TRY_FOCUS_MODE,
    LODEXKEYS.PREFERRED_THEME,
    LODEXKEYS.NVP_PREFERRED_LOCALE,
    LODEXKEYS.ARE_TRANSLATIONS_LOADING,
    LODEXKEYS.SESSION,
    LODEXKEYS.STASHED_SESSION,
    LODEXKEYS.HAS_LOADED_APP,
    LODEXKEYS.STASHED_CREDENTIALS,
    LODEXKEYS.HYBRID_APP,
    LODEXKEYS.IS_SIDEBAR_LOADED,
    LODEXKEYS.NETWORK,
    LODEXKEYS.SET_ASIDE_REQUESTS,
    // Another window may write until it knows. The queue leaves that to its author.
    LODEXKEYS.PERSISTED_REQUESTS,
    LODEXKEYS.SHOULD_USE_STAGING_SERVER,
    LODEXKEYS.IS_DEBUG_MODE_ENABLED,
    // Without it no window would lead, and nothing more would be sent.
    LODEXKEYS.ACTIVE_CLIENTS,
] as const;

/**
 * Empties the store for another account, and writes what that one begins with. Both happen in one turn, right after the unsent changes have
 * been put aside: what is done before counts for the account that is left, and what is done after for the next one. Resolves to false when
 * the account has been left already, as by signing out in another window.
 */
export function moveToAccount(isLeft: () => boolean, authToken: string | undefined, records: Parameters<typeof Lodex.multiSet>[0]) {
    return actFor(isLeft, async () => {
        if (await setWritesAside()) {
            // Formatting the number would take a package along that visitors need not load
            const email = Str.removeSMSDomain(Lodex.getCached(SESSION)?.email ?? '');
            Growl.error(translateLocal('delegate.changesSetAside', {email}), NOTICE_DURATION);
        }
        const stored = [Lodex.clear(KEYS_TO_PRESERVE_DELEGATE_ACCESS), Lodex.multiSet(records)];
        setAuthToken(authToken ?? null);
        await Promise.all(stored);
    });
}

/** Makes the given session the window's again. What the service does not name comes from the one that was put aside. */
export async function restoreDelegateSession(
    restored: Pick<Session, 'accountID' | 'authToken' | 'email' | 'encryptedAuthToken'>,
): Promise<void> {
    const {authToken, encryptedAuthToken} = restored;
    const stashedSession = Lodex.getCached(STASHED_SESSION);
    const credentials = Lodex.getCached(STASHED_CREDENTIALS);
    const hasMoved = await moveToAccount(noteAccount(), authToken, {
        // The device signs in with them when this token runs out.
        [CREDENTIALS]: credentials ?? null,
        [SESSION]: {
            ...stashedSession,
            accountID: restored.accountID ?? stashedSession?.accountID,
            email: restored.email ?? stashedSession?.email,
            authToken,
            encryptedAuthToken,
            creationDate: Date.now(),
        },
        [STASHED_CREDENTIALS]: {},
        [STASHED_SESSION]: {},
    });
    setIsAuthenticating(false);
    if (hasMoved) {
        await openApp();
    }
}
