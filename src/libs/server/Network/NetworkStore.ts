import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Credentials} from '@src/types/lodex/people/Credentials';

/** Absent until it has been read from the store; then a value or null. */
let authToken: string | null | undefined;
let credentials: Credentials | null | undefined;
let lastShortAuthToken: string | undefined;
let isOfflineNow = false;
let isAuthenticatingNow = false;
let shouldFailAll = false;
let isForcedOffline = false;
let reconnectionCallback: (() => void) | undefined;

let resolveRequiredData = () => {};
const requiredData = new Promise<void>((resolve) => {
    resolveRequiredData = resolve;
});

function checkRequiredData() {
    if (authToken !== undefined && credentials !== undefined) {
        resolveRequiredData();
    }
}

Lodex.connectWithoutView({
    key: LODEXKEYS.SESSION,
    callback: (session) => {
        authToken = session?.authToken ?? null;
        checkRequiredData();
    },
});

Lodex.connectWithoutView({
    key: LODEXKEYS.CREDENTIALS,
    callback: (value) => {
        credentials = value ?? null;
        checkRequiredData();
    },
});

Lodex.connectWithoutView({
    key: LODEXKEYS.NETWORK,
    callback: (network) => {
        // Signing out removes the record, and with it the troubleshooting switches.
        const wasOffline = isOfflineNow;
        shouldFailAll = !!network?.shouldFailAllRequests;
        isForcedOffline = !!network?.shouldForceOffline;
        isOfflineNow = isForcedOffline || !!network?.isOffline;
        if (network && wasOffline && !isOfflineNow) {
            reconnectionCallback?.();
        }
    },
});

export function getAuthToken() {
    return authToken;
}

/** Takes effect before the store has caught up. */
export function setAuthToken(token: string | null) {
    authToken = token;
    checkRequiredData();
}

export function getCredentials() {
    return credentials;
}

export function getCurrentUserEmail() {
    return Lodex.getStored(LODEXKEYS.SESSION)?.email ?? null;
}

/** Who is signed in. After a switch to somebody else's account nobody may be known until that has loaded. */
export function getCurrentAccountID() {
    return Lodex.getStored(LODEXKEYS.SESSION)?.accountID;
}

/**
 * In whose name something is done, and by whom: what is done on another's behalf must never leave under that person's own session. A delegate
 * is known by the account that this device goes back to, since a login may change; the names by which earlier versions know them follow.
 */
export function getAuthorNames(): string[] {
    const {accountID, authTokenType = ''} = Lodex.getCached(LODEXKEYS.SESSION) ?? {};
    const delegate = Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess?.delegate;
    if (!accountID) {
        return [];
    }
    const name = `${accountID}${authTokenType}`;
    const ownID = Lodex.getCached(LODEXKEYS.STASHED_SESSION)?.accountID;
    return delegate ? [...(ownID ? [ownID] : []), delegate].map((id) => `${name} by ${id}`) : [name];
}

export const getAuthor = (): string | undefined => getAuthorNames()[0];

/** Whether somebody else than the account of this ID is signed in by now, or nobody. Not before that is known. */
export function isOfAnother(id: number | undefined): boolean {
    const {accountID, formerAccountIDs} = Lodex.getStored(LODEXKEYS.SESSION) ?? {};
    if (id === undefined || authToken === undefined || formerAccountIDs?.includes(id)) {
        return false;
    }
    return accountID !== id;
}

export function getLastShortAuthToken() {
    return lastShortAuthToken;
}

export function setLastShortAuthToken(token: string | undefined) {
    lastShortAuthToken = token;
}

export function isOffline() {
    return isOfflineNow;
}

/** The troubleshooting switch that makes every request fail for good. */
export function shouldFailAllRequests() {
    return shouldFailAll;
}

/** Whether a troubleshooting switch makes answers count as lost. */
export function shouldLoseAnswers() {
    return shouldFailAll || isForcedOffline;
}

export function isAuthenticating() {
    return isAuthenticatingNow;
}

export function setIsAuthenticating(value: boolean) {
    isAuthenticatingNow = value;
}

/** Resolves once the session's token and the credentials have been read; no request leaves before. */
export function hasReadRequiredDataFromStorage() {
    return requiredData;
}

/** Registers what runs when the client comes back online. A new callback replaces the one before. */
export function onReconnection(callback: () => void) {
    reconnectionCallback = callback;
}
