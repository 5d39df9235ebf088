import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openApp} from '@src/libs/actions/platform/App/openApp';
import {makeRequestWithSideEffects, read, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {translateLocal} from '@src/libs/formats/Localize';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {Growl} from '@src/libs/platform/Growl';
import {setAuthToken, setIsAuthenticating} from '@src/libs/server/Network/NetworkStore';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {setWritesAside, takeWritesUp} from '@src/libs/server/Network/setAside';
import {actFor, noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import type {Account, Delegate, DelegatedAccess, DelegateRole} from '@src/types/lodex/people/Account';
import type {Credentials} from '@src/types/lodex/people/Credentials';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Session} from '@src/types/lodex/people/Session';

const {ACCOUNT, CREDENTIALS, SESSION, STASHED_CREDENTIALS, STASHED_SESSION} = LODEXKEYS;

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

type WithAccess = {delegatedAccess: DelegatedAccess | undefined};
type DelegateErrorField = 'addDelegate' | 'removeDelegate' | 'updateDelegateRole';

export function isConnectedAsDelegate({delegatedAccess}: WithAccess): boolean {
    return !!delegatedAccess?.delegate;
}

const changeAccess = (delegatedAccess: DelegatedAccess, change: Partial<Account> = {}) =>
    mergeUpdate(ACCOUNT, {...change, delegatedAccess});

const noError = (field: DelegateErrorField, email: string) => ({errorFields: {[field]: {[email]: null}}});
const failed = (field: DelegateErrorField, email: string) => ({
    errorFields: {[field]: {[email]: errorWithTranslationKey('delegate.genericError')}},
});

/** The list with one delegate changed. A list is stored whole, so one whose removal was asked for before must not come back with it. */
function replaceDelegate(delegates: readonly Delegate[], email: string, change: Partial<Delegate> | null): Delegate[] {
    return delegates
        .filter((delegate) => delegate.email === email || delegate.pendingAction !== 'delete')
        .flatMap((delegate) => (delegate.email !== email ? [delegate] : change ? [{...delegate, ...change}] : []));
}

interface DelegateChange extends WithAccess {
    email: string;
    role: DelegateRole;
    validateCode: string;
}

/** Lets somebody act in this account. */
export function addDelegate({email, role, validateCode, delegatedAccess}: DelegateChange) {
    const delegates = delegatedAccess?.delegates;
    if (!delegates) {
        return;
    }
    const isKnown = delegates.some((delegate) => delegate.email === email);
    const list = isKnown ? delegates : [...delegates, {email, role}];
    const pending = {isLoading: true, pendingAction: 'add', pendingFields: {email: 'add', role: 'add'}} as const;
    const settled = {
        role,
        isLoading: false,
        pendingAction: null,
        pendingFields: {email: null, role: null},
        optimisticAccountID: undefined,
    };
    write(
        WRITE_COMMANDS.ADD_DELEGATE,
        {delegateEmail: email, validateCode, role},
        {
            optimisticData: [
                changeAccess(
                    {
                        delegates: list.map((delegate) => (delegate.email === email ? {...delegate, ...pending} : delegate)),
                        ...noError('addDelegate', email),
                    },
                    {isLoading: true},
                ),
                mergeUpdate(LODEXKEYS.VALIDATE_ACTION_CODE, {validateCodeSent: null}),
            ],
            successData: [
                changeAccess({delegates: replaceDelegate(list, email, settled), ...noError('addDelegate', email)}, {isLoading: false}),
            ],
            failureData: [
                changeAccess(
                    {
                        delegates: replaceDelegate(list, email, {...(!isKnown && pending), isLoading: false}),
                        ...failed('addDelegate', email),
                    },
                    {isLoading: false},
                ),
            ],
        },
    );
}

export function removeDelegate({email, delegatedAccess}: WithAccess & {email: string}) {
    const delegates = delegatedAccess?.delegates;
    if (!email || !delegates) {
        return;
    }
    const pending = {pendingAction: 'delete', pendingFields: {email: 'delete', role: 'delete'}} as const;
    write(
        WRITE_COMMANDS.REMOVE_DELEGATE,
        {delegateEmail: email},
        {
            optimisticData: [
                changeAccess({
                    delegates: delegates.map((delegate) => (delegate.email === email ? {...delegate, ...pending} : delegate)),
                    ...noError('removeDelegate', email),
                }),
            ],
            successData: [changeAccess({delegates: replaceDelegate(delegates, email, null)})],
            failureData: [
                changeAccess({
                    delegates: replaceDelegate(delegates, email, {pendingAction: null, pendingFields: undefined}),
                    ...failed('removeDelegate', email),
                }),
            ],
        },
    );
}

export function updateDelegateRole({email, role, validateCode, delegatedAccess}: DelegateChange) {
    const delegates = delegatedAccess?.delegates;
    if (!delegates) {
        return;
    }
    const pending = {isLoading: true, pendingAction: 'update', pendingFields: {role: 'update'}} as const;
    const settled = {isLoading: false, pendingAction: null, pendingFields: {role: null}};
    write(
        WRITE_COMMANDS.UPDATE_DELEGATE_ROLE,
        {delegateEmail: email, validateCode, role},
        {
            optimisticData: [
                changeAccess(
                    {
                        delegates: delegates.map((delegate) => (delegate.email === email ? {...delegate, ...pending} : delegate)),
                        ...noError('updateDelegateRole', email),
                    },
                    {isLoading: true},
                ),
            ],
            successData: [
                changeAccess(
                    {delegates: replaceDelegate(delegates, email, {...settled, role}), ...noError('updateDelegateRole', email)},
                    {isLoading: false},
                ),
            ],
            failureData: [
                changeAccess(
                    {delegates: replaceDelegate(delegates, email, settled), ...failed('updateDelegateRole', email)},
                    {isLoading: false},
                ),
            ],
        },
    );
}

/** @public */
export function clearDelegatorErrors({delegatedAccess}: WithAccess) {
    const delegators = delegatedAccess?.delegators;
    if (delegators) {
        void Lodex.merge(ACCOUNT, {
            delegatedAccess: {delegators: delegators.map(({errorFields: _errorFields, ...delegator}) => delegator)},
        });
    }
}

export function clearDelegateErrorsByField({
    email,
    fieldName,
    delegatedAccess,
}: WithAccess & {email: string; fieldName: DelegateErrorField | 'connect'}) {
    if (delegatedAccess?.delegates) {
        void Lodex.merge(ACCOUNT, {delegatedAccess: {errorFields: {[fieldName]: {[email]: null}}}});
    }
}

/** Loads who may act in this account, and in whose accounts the user may act. */
export function openSecuritySettingsPage() {
    read(READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE, {});
}

/**
 * Empties the store for another account, and writes what that one begins with. Both happen in one turn, right after the unsent changes have
 * been put aside: what is done before counts for the account that is left, and what is done after for the next one. Resolves to false when
 * the account has been left already, as by signing out in another window.
 */
function moveToAccount(isLeft: () => boolean, authToken: string | undefined, records: Parameters<typeof Lodex.multiSet>[0]) {
    return actFor(isLeft, async () => {
        if (await setWritesAside()) {
            Growl.error(translateLocal('delegate.changesSetAside', {email: Lodex.getCached(SESSION)?.email ?? ''}), NOTICE_DURATION);
        }
        const stored = [Lodex.clear(KEYS_TO_PRESERVE_DELEGATE_ACCESS), Lodex.multiSet(records)];
        setAuthToken(authToken ?? null);
        await Promise.all(stored);
    });
}

interface ConnectOptions extends WithAccess {
    /** Whose account to act in. */
    email: string;
    credentials: Credentials | undefined;
    session: Session | undefined;
    activePolicyID?: string;
    isFromOldDeck?: boolean;
}

/** Acts in somebody else's account. Resolves to whether that is so now; to nothing when the service gave no token for it. */
export async function connect({email, delegatedAccess, credentials, session, isFromOldDeck}: ConnectOptions): Promise<boolean | undefined> {
    if (!delegatedAccess?.delegators && !isFromOldDeck) {
        return undefined;
    }
    const earlierStash = {
        [STASHED_CREDENTIALS]: Lodex.getCached(STASHED_CREDENTIALS) ?? null,
        [STASHED_SESSION]: Lodex.getCached(STASHED_SESSION) ?? null,
    };
    const isLeft = noteAccount();
    const clearError = [changeAccess({errorFields: {connect: {[email]: null}}})];
    const failureData: LodexUpdate[] = [
        changeAccess({errorFields: {connect: {[email]: errorWithTranslationKey('delegate.genericError')}}}),
    ];
    try {
        await Lodex.multiSet({[STASHED_CREDENTIALS]: credentials ?? {}, [STASHED_SESSION]: session ?? {}});
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE,
            {to: email},
            {optimisticData: clearError, successData: clearError, failureData},
        );
        const {restrictedToken, encryptedAuthToken} = response ?? {};
        if (!restrictedToken || !encryptedAuthToken) {
            Log.alert('[Delegate] No auth token returned while connecting as a delegate');
            await Lodex.update(failureData);
            await Lodex.multiSet(earlierStash);
            return undefined;
        }
        await waitForWrites();
        const accountID = personalDetailsForLogin(email)?.accountID;
        const hasMoved = await moveToAccount(isLeft, restrictedToken, {
            // What is done from now on is done there, also where only the loaded account says its ID.
            [SESSION]: {...session, email, accountID, authToken: restrictedToken, encryptedAuthToken, creationDate: Date.now()},
            // With these the device gets back to the user's own account when the restricted token has run out.
            [CREDENTIALS]: credentials ?? null,
            // Until the account has arrived, this tells a new sign-in that it ends acting for somebody else.
            [ACCOUNT]: {delegatedAccess: {delegate: session?.email}},
        });
        if (!hasMoved) {
            return false;
        }
        await openApp();
        // Only the loaded account says whose it is, and so which writes have waited for it.
        void waitForWrites().then(takeWritesUp);
        return true;
    } catch (error) {
        Log.alert('[Delegate] Error connecting as delegate', {error});
        await Lodex.update(failureData);
        await Lodex.multiSet(earlierStash);
        return false;
    }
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

interface DisconnectOptions {
    stashedCredentials: Credentials | undefined;
    stashedSession: Session | undefined;
}

/** Goes back to the user's own account. */
export async function disconnect({stashedCredentials, stashedSession}: DisconnectOptions): Promise<void> {
    const isBack = () => !Lodex.getCached(ACCOUNT)?.delegatedAccess?.delegate;
    try {
        // The service ends the token with which they would leave.
        await waitForWrites();
        if (isBack()) {
            return;
        }
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE,
            {},
            {
                optimisticData: [changeAccess({errorFields: {disconnect: null}})],
                failureData: [changeAccess({errorFields: {disconnect: errorWithTranslationKey('delegate.genericError')}})],
            },
        );
        if (isBack()) {
            // The token had run out, and renewing it has led back already. Or the user has signed out meanwhile.
            return;
        }
        const {authToken, encryptedAuthToken, requesterID, requesterEmail} = response ?? {};
        if (!authToken || !encryptedAuthToken) {
            Log.alert('[Delegate] No auth token returned while disconnecting as a delegate');
            await restoreDelegateSession(stashedSession ?? {});
            return;
        }
        if (!requesterID || !requesterEmail) {
            Log.alert('[Delegate] No requester data returned while disconnecting as a delegate');
            await restoreDelegateSession(stashedSession ?? {});
            return;
        }
        const hasMoved = await moveToAccount(noteAccount(), authToken, {
            [CREDENTIALS]: {...stashedCredentials, accountID: requesterID},
            [SESSION]: {...stashedSession, accountID: requesterID, email: requesterEmail, authToken, encryptedAuthToken},
            [STASHED_CREDENTIALS]: {},
            [STASHED_SESSION]: {},
        });
        if (hasMoved) {
            await openApp();
        }
    } catch (error) {
        Log.alert('[Delegate] Error disconnecting as a delegate', {error});
    }
}
