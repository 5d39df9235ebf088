/*
 * Manages who may act in an account, and moves the client between the user's own account and
 * somebody else's. Adding, removing and changing a delegate are writes that mark the entry as
 * pending at once and rewrite the list when the outcome is known. Connecting stashes the user's
 * own credentials and session, asks for a restricted token and moves; disconnecting asks for a new
 * token, moves back and empties the stash. Both let waiting writes finish before the session is
 * replaced, since those belong to the account being left, and both load the account once the move
 * has succeeded.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openApp} from '@src/libs/actions/platform/App/openApp';
import {makeRequestWithSideEffects, read, write} from '@src/libs/server/API';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {takeWritesUp} from '@src/libs/server/Network/setAside';
import {noteAccount} from '@src/libs/server/ServerUpdates/applyNews';
import type {Account, Delegate, DelegatedAccess, DelegateRole} from '@src/types/lodex/people/Account';
import type {Credentials} from '@src/types/lodex/people/Credentials';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Session} from '@src/types/lodex/people/Session';
import {moveToAccount, restoreDelegateSession} from './delegateSession';

const {ACCOUNT, CREDENTIALS, SESSION, STASHED_CREDENTIALS, STASHED_SESSION} = LODEXKEYS;

type WithAccess = {delegatedAccess: DelegatedAccess | undefined};
type DelegateErrorField = 'addDelegate' | 'removeDelegate' | 'updateDelegateRole';

/**
 * `connect` writes the email of the acting user into this field, so its presence tells that the
 * loaded account is somebody else's.
 */
export function isConnectedAsDelegate({delegatedAccess}: WithAccess): boolean {
    return !!delegatedAccess?.delegate;
}

/**
 * `change` lands at the top level of the account, beside the access. That lets the account's own
 * loading flag switch in the same update as the list.
 */
const changeAccess = (delegatedAccess: DelegatedAccess, change: Partial<Account> = {}) =>
    mergeUpdate(ACCOUNT, {...change, delegatedAccess});

/**
 * Names one email under one field, so errors of other delegates and of other actions stay as they
 * are.
 */
const noError = (field: DelegateErrorField, email: string) => ({errorFields: {[field]: {[email]: null}}});
/** The service says what was wrong with a code, but not when it fails itself. */
const blameService = (field: DelegateErrorField, email: string) =>
    asFallback(changeAccess({errorFields: {[field]: {[email]: errorWithTranslationKey('delegate.genericError')}}}));

/** The list with one delegate changed. A list is stored whole, so one whose removal was asked for before must not come back with it. */
function replaceDelegate(delegates: readonly Delegate[], email: string, change: Partial<Delegate> | null): Delegate[] {
    // The named delegate passes the filter even when marked for deletion, so a failed removal can
    // still restore the entry. With a, b (being deleted) and c, changing c gives a and the new c,
    // while null for b gives a and c.
    return delegates
        .filter((delegate) => delegate.email === email || delegate.pendingAction !== 'delete')
        .flatMap((delegate) => (delegate.email !== email ? [delegate] : change ? [{...delegate, ...change}] : []));
}

/**
 * The access is the caller's copy at the time of the call. The lists for success and failure are
 * built from it right then, not when the reply arrives.
 */
interface DelegateChange extends WithAccess {
    email: string;
    role: DelegateRole;
    validateCode: string;
}

/** Lets somebody act in this account. */
export function addDelegate({email, role, validateCode, delegatedAccess}: DelegateChange) {
    const delegates = delegatedAccess?.delegates;
    // A list that hasn't been loaded ends the call without a request. An empty one goes on, and
    // gets its first entry.
    if (!delegates) {
        return;
    }
    // A second try for somebody already listed reuses the entry, so nobody appears twice.
    const isKnown = delegates.some((delegate) => delegate.email === email);
    const list = isKnown ? delegates : [...delegates, {email, role}];
    const pending = {isLoading: true, pendingAction: 'add', pendingFields: {email: 'add', role: 'add'}} as const;
    // Laid over the entry as it was before this call, these values also wipe marks that an earlier
    // failed try has left on it.
    const settled = {
        role,
        isLoading: false,
        pendingAction: null,
        pendingFields: {email: null, role: null},
        optimisticAccountID: undefined,
    };
    // Somebody already listed keeps the old role on display until success writes the new one.
    // After a failure a new person stays listed with the pending marks but no longer loading, so
    // there is an entry for the error, which is stored under the same email. For a known person
    // `!isKnown && pending` spreads nothing, and the former marks remain.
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
                changeAccess({delegates: replaceDelegate(list, email, {...(!isKnown && pending), isLoading: false})}, {isLoading: false}),
                blameService('addDelegate', email),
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
    // The entry stays in the list, marked for deletion, until the service agrees. Success then
    // drops it, and failure takes the marks off again.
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
                changeAccess({delegates: replaceDelegate(delegates, email, {pendingAction: null, pendingFields: undefined})}),
                blameService('removeDelegate', email),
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
    // Used for both outcomes, so the new role is not in here: success adds it, and failure leaves
    // the entry with the role it had.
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
                changeAccess({delegates: replaceDelegate(delegates, email, settled)}, {isLoading: false}),
                blameService('updateDelegateRole', email),
            ],
        },
    );
}

/** @public */
export function clearDelegatorErrors({delegatedAccess}: WithAccess) {
    const delegators = delegatedAccess?.delegators;
    if (delegators) {
        // The list goes in whole, so leaving `errorFields` out of each copy is enough to remove
        // it.
        void Lodex.merge(ACCOUNT, {
            delegatedAccess: {delegators: delegators.map(({errorFields: _errorFields, ...delegator}) => delegator)},
        });
    }
}

/**
 * Clears one person's error for one action. 'connect' is accepted too, because connecting stores
 * its errors in the same shape.
 */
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

interface ConnectOptions extends WithAccess {
    /** Whose account to act in. */
    email: string;
    /**
     * The user's own, not those of the account to act in. They go into the stash, from which
     * `disconnect` is later fed.
     */
    credentials: Credentials | undefined;
    session: Session | undefined;
    activePolicyID?: string;
    isFromOldDeck?: boolean;
}

/** Acts in somebody else's account. Resolves to whether that is so now; to nothing when the service gave no token for it. */
export async function connect({email, delegatedAccess, credentials, session, isFromOldDeck}: ConnectOptions): Promise<boolean | undefined> {
    // Without the loaded list of accounts to act in there is nothing to connect to. Somebody
    // coming with `isFromOldDeck` gets past this check.
    if (!delegatedAccess?.delegators && !isFromOldDeck) {
        return undefined;
    }
    // Read before the stash is overwritten, so that it can be put back when no token comes or
    // something throws. Null stands for a key that held nothing.
    const earlierStash = {
        [STASHED_CREDENTIALS]: Lodex.getCached(STASHED_CREDENTIALS) ?? null,
        [STASHED_SESSION]: Lodex.getCached(STASHED_SESSION) ?? null,
    };
    // Called before the first await, so it marks the account in which the user asked to connect.
    const isLeft = noteAccount();
    const clearError = [changeAccess({errorFields: {connect: {[email]: null}}})];
    const failureData: LodexUpdate[] = [
        changeAccess({errorFields: {connect: {[email]: errorWithTranslationKey('delegate.genericError')}}}),
    ];
    try {
        // Stored before the request goes out, so the way back exists by the time a token arrives.
        await Lodex.multiSet({[STASHED_CREDENTIALS]: credentials ?? {}, [STASHED_SESSION]: session ?? {}});
        const response = await makeRequestWithSideEffects(
            SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE,
            {to: email},
            {optimisticData: clearError, successData: clearError, failureData},
        );
        const {restrictedToken, encryptedAuthToken} = response ?? {};
        // Both tokens are needed. A reply can lack them without the request having failed, so the
        // error is written by hand here.
        if (!restrictedToken || !encryptedAuthToken) {
            Log.alert('[Delegate] No auth token returned while connecting as a delegate');
            await Lodex.update(failureData);
            await Lodex.multiSet(earlierStash);
            return undefined;
        }
        // Writes made so far belong to the account being left and must go out before its session
        // is replaced.
        await waitForWrites();
        // May be undefined when no details are known for the email. It follows the spread of the
        // old session below, so even then the user's own ID doesn't carry over.
        const accountID = personalDetailsForLogin(email)?.accountID;
        const hasMoved = await moveToAccount(isLeft, restrictedToken, {
            // What is done from now on is done there, also where only the loaded account says its ID.
            [SESSION]: {...session, email, accountID, authToken: restrictedToken, encryptedAuthToken, creationDate: Date.now()},
            // With these the device gets back to the user's own account when the restricted token has run out.
            [CREDENTIALS]: credentials ?? null,
            // Once more, for a disk that has refused them: what it lacks of the account that is left is given up.
            [STASHED_CREDENTIALS]: credentials ?? {},
            [STASHED_SESSION]: session ?? {},
            // Until the account has arrived, this tells a new sign-in that it ends acting for somebody else.
            [ACCOUNT]: {delegatedAccess: {delegate: session?.email}},
        });
        // The move did not take place, so the account isn't loaded and no error is written.
        if (!hasMoved) {
            return false;
        }
        // Awaited, so the caller hears true only after the loading of the new account has
        // finished.
        await openApp();
        // Only the loaded account says whose it is, and so which writes have waited for it.
        void waitForWrites().then(takeWritesUp);
        return true;
    } catch (error) {
        Log.alert('[Delegate] Error connecting as delegate', {error});
        await Lodex.update(failureData);
        await Lodex.multiSet(earlierStash);
        // Anything thrown gives false, whereas a reply without tokens gives undefined.
        return false;
    }
}

interface DisconnectOptions {
    stashedCredentials: Credentials | undefined;
    stashedSession: Session | undefined;
}

/** Goes back to the user's own account. */
export async function disconnect({stashedCredentials, stashedSession}: DisconnectOptions): Promise<void> {
    // Reads the cache anew at each call, because the account can change during any await below.
    const isBack = () => !Lodex.getCached(ACCOUNT)?.delegatedAccess?.delegate;
    try {
        // The service ends the token with which they would leave.
        await waitForWrites();
        // The user may already be back when the wait ends, and then there is nothing to disconnect
        // from.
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
        // With no token to move with, the stashed session is restored instead.
        if (!authToken || !encryptedAuthToken) {
            Log.alert('[Delegate] No auth token returned while disconnecting as a delegate');
            await restoreDelegateSession(stashedSession ?? {});
            return;
        }
        // The new session is built on this ID and email, so a reply with tokens but without them
        // takes the same way back as one without tokens.
        if (!requesterID || !requesterEmail) {
            Log.alert('[Delegate] No requester data returned while disconnecting as a delegate');
            await restoreDelegateSession(stashedSession ?? {});
            return;
        }
        // The reply's values follow the spreads and so win over the stashed ones. The stash is
        // emptied in the same step, as it has served its purpose.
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
        // The error ends here, so the promise resolves whether or not the user is back.
        Log.alert('[Delegate] Error disconnecting as a delegate', {error});
    }
}
