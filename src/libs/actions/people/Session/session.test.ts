// @vitest-environment node
import {afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import Lodex from '@lodex';
import {HAS_DATABASES} from '@lodex/storage/browserLog';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {storeOptions} from '@src/setup/storeOptions';
import {isReady} from '@src/libs/server/ActiveClientManager';
import {clearLodexAndResetApp, openApp, setUpPoliciesAndNavigate} from '@src/libs/actions/platform/App';
import {addDelegate, connect, disconnect} from '@src/libs/actions/people/Delegate';
import {requestShortLivedAuthToken} from '@src/libs/actions/platform/Link';
import {startSession} from '@src/libs/actions/people/startSession';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {startAPI} from '@src/libs/server/API/start';
import Navigation from '@src/libs/Navigation/Navigation';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {startLivenessCheck} from '@src/libs/server/Pusher/livenessCheck';
import {resetToSignedOutState} from './resetToSignedOutState';
import {endInterruptedSignIn} from './tokenSignIn';
import {startService, type RunningService} from '../../../../../service';
import {
    beginSignIn,
    cleanupSession,
    discardSignInData,
    requestUnlinkValidationLink,
    resendValidateCode,
    signIn,
    signInWithShortLivedToken,
    signInWithValidateCode,
    signOutAndRedirectToSignIn,
    signUpUser,
    unlinkLogin,
} from '.';
import {toggleTwoFactorAuth, validateTwoFactorAuth} from './twoFactorAuth';
import {WITHOUT_SCREENS} from '../../../../../tests/withoutScreens';

const ILSE = 'ilse@harborandpine.studio';
const PRIYA = 'priya@harborandpine.studio';
const {ACCOUNT, CREDENTIALS, SESSION, STASHED_CREDENTIALS, STASHED_SESSION} = LODEXKEYS;

/**
 * One service runs for the whole file. The tests share its accounts, codes and delegates, so a
 * test that changes an account for good has to change it back.
 */
let service: RunningService;

/** A page's globals, as far as this code asks for them. */
vi.hoisted(() => {
    // Hoisted code runs before the imports, so modules that look for a window while they load find
    // this one. Both globals share one URL object: a test that sets window.location.href moves
    // location too.
    const page = Object.assign(new EventTarget(), {location: new URL('http://app.localhost/'), open: () => null});
    Object.assign(globalThis, {
        window: page,
        location: page.location,
        sessionStorage: {clear: () => {}, getItem: () => null, setItem: () => {}},
    });
});
/**
 * Kept before the stub below takes its place, which would otherwise call itself.
 */
const send = globalThis.fetch;
// Whatever host the client asks for, the part up to /api/ is replaced by the local service. Its
// address is read at each call, because it is known only after beforeAll has started it.
vi.stubGlobal('fetch', (url: string, options: RequestInit) =>
    send(url.replace(/^.*\/api\//, `${service.url}/api/`), {...options, method: options.method?.toUpperCase()}),
);

const get = <Key extends typeof ACCOUNT | typeof CREDENTIALS | typeof SESSION>(key: Key) => Lodex.getCached(key);
/**
 * Log requests are left out, so that what the client reports about itself doesn't disturb the
 * comparisons.
 */
const sentCommands = () => service.journal.entries.map(({command}) => command).filter((command) => command !== 'Log');

/**
 * setImmediate comes after the promise callbacks that are already waiting, so those have run by
 * then.
 */
const untilNextTurn = () => new Promise(setImmediate);

/**
 * Ends when the login is stored and the lookup of its account is no longer loading, since signIn
 * builds on both.
 */
async function enterLogin(login: string) {
    beginSignIn(login);
    await vi.waitFor(() => expect(get(CREDENTIALS)?.login).toBe(login));
    await vi.waitFor(() => expect(get(ACCOUNT)?.isLoading).toBe(false));
}

/**
 * Signs in and loads the app as a user would. The check at the end makes a failed sign-in show up
 * here and not as a puzzling error later in a test.
 */
async function enter(login: string) {
    await enterLogin(login);
    await signIn(service.codes.get(login));
    await waitForIdle();
    await openApp();
    await waitForIdle();
    expect(get(SESSION)?.email).toBe(login);
}

// The service comes first because requests need its address, and the store is set up before the
// API starts to use it.
beforeAll(async () => {
    service = await startService({quiet: true});
    Lodex.init(storeOptions);
    startAPI({...startSession(), ...WITHOUT_SCREENS});
    await isReady();
});
afterAll(() => service.stop());

// The client goes online first, since writes left from the test before could not finish otherwise.
// The store is emptied after they have, or a late answer would write into it again. The two kept
// keys belong to this window and device, not to a session.
beforeEach(async () => {
    await setIsOffline(false);
    await waitForIdle();
    await Lodex.clear([LODEXKEYS.ACTIVE_CLIENTS, LODEXKEYS.DEVICE_ID]);
    service.faults.clear();
    service.journal.clear();
});

test('a new address gets an account, and nothing of it stays after signing out', async () => {
    const login = 'newcomer@example.com';
    await enterLogin(login);
    expect(get(ACCOUNT)?.accountExists).toBe(false);
    signUpUser('es');
    await waitForIdle();
    // A wrong code is refused by the service and blamed on the code. The same code during a
    // failure of the service, just below, must give the general sign-in error instead.
    await signIn('000');
    await waitForIdle();
    expect(Object.values(get(ACCOUNT)?.errors ?? {})).toEqual(['validateCodeForm.error.incorrectMagicCode']);
    service.faults.fail({jsonCode: 500}, {command: 'SigninUser', times: 1});
    await signIn('000');
    await waitForIdle();
    expect(Object.values(get(ACCOUNT)?.errors ?? {})).toEqual(['common.error.login']);
    expect(get(SESSION)?.authToken).toBeUndefined();

    resendValidateCode();
    await waitForIdle();
    // The code is looked up after the resend, so that it is the one that counts now.
    await signIn(service.codes.get(login), 'es');
    await waitForIdle();
    expect(get(SESSION)).toMatchObject({email: login, authToken: expect.any(String)});
    // The device details travel as JSON text. The timestamp has to end after the seconds, as in
    // 2099-01-01T12:00:00, without a fraction or a zone.
    const {deviceInfo = ''} = service.journal.of('SigninUser').at(-1)?.parameters ?? {};
    expect(JSON.parse(deviceInfo)).toMatchObject({deviceName: 'Desktop', timestamp: expect.stringMatching(/^[\d-]+T[\d:]{8}$/)});
    await openApp();
    await waitForIdle();

    // Not awaited, so that signing out meets a write that may still be waiting and has to drop it.
    write('AddComment', {reportID: '1', reportActionID: '2', reportComment: 'never sent', clientCreatedTime: ''});
    await signOutAndRedirectToSignIn();
    // Stored after signing out has emptied the store, as a second window might do. cleanupSession
    // finds no token and so removes the drafts too.
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`, 'Typed in a window that did not know yet');
    cleanupSession();
    const kept: string[] = [LODEXKEYS.ACTIVE_CLIENTS, LODEXKEYS.DEVICE_ID, LODEXKEYS.NVP_PREFERRED_LOCALE, LODEXKEYS.PREFERRED_THEME];
    await vi.waitFor(async () => {
        // What is left must equal the initial states exactly, so a leftover key fails the test as
        // much as a missing one. It is polled because cleanupSession doesn't wait for what it
        // stores.
        const left = [...(await Lodex.getAllKeys())].filter((key) => !kept.includes(key));
        expect(Object.fromEntries(left.map((key) => [key, Lodex.getCached(key as typeof ACCOUNT)]))).toEqual(storeOptions.initialKeyStates);
    });
});

test.each([
    ['is refused', () => service.faults.fail({status: 500}, {command: 'LogOut'})],
    ['finds no service', () => service.faults.fail({silence: true})],
])('signing out that %s still forgets the account', async (_name, fail) => {
    await enter(ILSE);
    // Set up after signing in, because a service that is silent to every command would not let the
    // user in.
    fail();
    await signOutAndRedirectToSignIn();
    expect(get(SESSION)).toBeUndefined();
    expect(get(CREDENTIALS)).toBeUndefined();
});

test('signing out takes away what was cached, but not what tells the next start that there are databases', async () => {
    const names = new Set([HAS_DATABASES, 'texts']);
    vi.stubGlobal('caches', {keys: async () => [...names], delete: async (name: string) => names.delete(name)});
    // The property is deleted rather than set to undefined, because cleanupSession asks whether it
    // exists.
    onTestFinished(() => void Reflect.deleteProperty(globalThis, 'caches'));
    cleanupSession();
    await expect.poll(() => [...names]).toEqual([HAS_DATABASES]);
});

test('the ping ends with the session', async () => {
    await enter(ILSE);
    // Faking just the intervals leaves timeouts and requests running, which signing out needs. It
    // has to happen before the check starts, or that would use a real interval.
    vi.useFakeTimers({toFake: ['setInterval', 'clearInterval']});
    startLivenessCheck();
    await signOutAndRedirectToSignIn();
    cleanupSession();
    // A minute passes at once. An interval that had survived would send its ping now, and the
    // journal would show it.
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    await waitForIdle();
    expect(service.journal.of('PusherPing')).toEqual([]);
});

test('the second factor goes along with the code that was accepted before it', async () => {
    await enter(PRIYA);
    toggleTwoFactorAuth(true);
    await waitForIdle();
    // The codes come as one text with commas between them. One is taken now, since signing out
    // removes the account from the store.
    const [recoveryCode = ''] = get(ACCOUNT)?.recoveryCodes?.split(', ') ?? [];
    await validateTwoFactorAuth(service.twoFactorCode(PRIYA), false);
    expect(get(ACCOUNT)?.requiresTwoFactorAuth).toBe(true);
    await signOutAndRedirectToSignIn();

    await enterLogin(PRIYA);
    // The code is accepted, but there is no token yet: the account just says that a second factor
    // is needed.
    await signIn(service.codes.get(PRIYA));
    await waitForIdle();
    expect(get(ACCOUNT)).toMatchObject({requiresTwoFactorAuth: true, isLoading: false});
    expect(get(SESSION)?.authToken).toBeUndefined();
    // No validate code is passed here, so signIn has to send the one accepted a moment ago
    // together with the recovery code.
    await signIn(undefined, null, recoveryCode);
    await waitForIdle();
    expect(get(SESSION)?.email).toBe(PRIYA);

    // The service outlives this test, and later ones sign the same user in with a code alone. The
    // second factor has to be off again for them.
    toggleTwoFactorAuth(false, service.twoFactorCode(PRIYA));
    await waitForIdle();
    expect(get(ACCOUNT)?.requiresTwoFactorAuth).toBe(false);
});

test.each([
    ['RequestUnlinkValidationLink', requestUnlinkValidationLink],
    ['UnlinkLogin', () => unlinkLogin(5307, '123456')],
    ['DisableTwoFactorAuth', () => toggleTwoFactorAuth(false, '123456')],
    ['TwoFactorAuth_Validate', () => validateTwoFactorAuth('123456', false)],
])('%s says so when the service fails', async (command, run) => {
    await enter(ILSE);
    service.faults.fail({jsonCode: 500}, {command, times: 1});
    // Not awaited, since some of these actions return nothing to wait for. The error in the store
    // is the sign that the answer has come.
    run();
    await vi.waitFor(() => expect(Object.values(get(ACCOUNT)?.errors ?? {})).toEqual(['common.genericErrorMessage']));
    expect(get(ACCOUNT)?.isLoading).toBe(false);
});

test('a sign-in that still waits ends with the login that is taken back', async () => {
    await enterLogin(ILSE);
    // Without a number of times the failure lasts until endOutage, so the sign-in below stays in
    // the queue to be tried again.
    const endOutage = service.faults.fail({status: 500}, {command: 'SigninUser'});
    await signIn(service.codes.get(ILSE));
    discardSignInData();
    await enterLogin(PRIYA);
    // A sign-in still in the queue would get through now and bring the first user in. No token and
    // the second login show that it was dropped.
    endOutage();
    await waitForIdle();
    expect([get(SESSION)?.authToken, get(CREDENTIALS)?.login]).toEqual([undefined, PRIYA]);
});

test('a magic link signs in, and one that is used or fails at the service says so', async () => {
    await enter(ILSE);
    // A magic link names the account by number and not by login, so the number is read while the
    // session still has it.
    const accountID = get(SESSION)?.accountID ?? 0;
    await signOutAndRedirectToSignIn();
    await enterLogin(ILSE);
    const code = service.codes.get(ILSE) ?? '';
    service.faults.fail({jsonCode: 500}, {command: 'SigninUserWithLink', times: 1});
    await signInWithValidateCode(accountID, code);
    await waitForIdle();
    expect(Object.values(get(ACCOUNT)?.errors ?? {})).toEqual(['common.error.login']);
    // The failed try didn't use the code up, so the same one works now. After signing out it is
    // used a third time, and then it must fail.
    await signInWithValidateCode(accountID, code);
    await waitForIdle();
    expect(get(SESSION)).toMatchObject({email: ILSE, autoAuthState: CONST.AUTO_AUTH_STATE.JUST_SIGNED_IN});
    await signOutAndRedirectToSignIn();
    await signInWithValidateCode(accountID, code);
    await waitForIdle();
    expect(get(SESSION)?.autoAuthState).toBe(CONST.AUTO_AUTH_STATE.FAILED);
});

test('another client takes the session over with a token, and follows only links to its own screens', async () => {
    await enter(ILSE);
    const token = await requestShortLivedAuthToken();
    // As another client, which knows nothing of the session; signing out would end the token too
    await resetToSignedOutState();
    signInWithShortLivedToken(token ?? '');
    await vi.waitFor(() => expect(get(SESSION)).toMatchObject({email: ILSE, isAuthenticatingWithShortLivedToken: false}));
    // The token handed over is exchanged for one of this client's own and doesn't become the
    // session's token.
    expect(get(SESSION)?.authToken).not.toBe(token);

    const navigate = vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    vi.spyOn(Navigation, 'waitForProtectedRoutes').mockResolvedValue();
    // Opens a link as the browser would, with the target encoded so that its slashes stay inside
    // one parameter. The callback agrees to whatever it is asked.
    const follow = async (exitTo: string, email: string, path = '') => {
        window.location.href = `http://app.localhost/${path}?email=${email}&exitTo=${encodeURIComponent(exitTo)}`;
        await setUpPoliciesAndNavigate(get(SESSION), async () => true);
    };
    // Four links that must lead nowhere: another site, a screen that doesn't exist, a link meant
    // for another user, and the hand-over page itself.
    await follow('https://elsewhere.example/r/1', ILSE);
    await follow('no/such/screen', ILSE);
    await follow('settings/security', PRIYA);
    // The page of the hand-over opens it, and twice would take two steps back
    await follow('settings/security', ILSE, 'transition');
    expect(navigate).not.toHaveBeenCalled();
    // The same target from an ordinary page does open, which shows that the silence before came
    // from the checks and not from the mock.
    await follow('settings/security', ILSE);
    expect(navigate).toHaveBeenCalledWith('settings/security');
});

test.each([
    ['1', 'true'],
    ['', 'false'],
])('a link that hands a workspace over with makeMeAdmin=%s makes the user an admin: %s', async (value, makeMeAdmin) => {
    await enter(ILSE);
    vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    vi.spyOn(Navigation, 'isNavigationReady').mockResolvedValue();
    window.location.href = `http://app.localhost/transition?email=${ILSE}&exitTo=workspaces/new&ownerEmail=${PRIYA}&makeMeAdmin=${value}`;
    await setUpPoliciesAndNavigate(get(SESSION), async () => true);
    await waitForIdle();
    // The link carries 1 or nothing, and the command gets the text true or false. The last entry
    // counts, because the service keeps one journal for the test.
    expect(service.journal.of('CreateWorkspace').at(-1)?.parameters).toMatchObject({ownerEmail: PRIYA, makeMeAdmin});
});

test('a link makes a workspace at once for the user, and for somebody else only if the user agrees', async () => {
    await enter(ILSE);
    vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    vi.spyOn(Navigation, 'isNavigationReady').mockResolvedValue();
    // Refuses, so that a workspace made for the other owner would mean that the answer was
    // ignored.
    const agree = vi.fn<() => Promise<boolean>>(async () => false);
    for (const owner of [PRIYA, ILSE]) {
        window.location.href = `http://app.localhost/transition?email=${ILSE}&exitTo=workspaces/new&ownerEmail=${owner}&policyName=Lumen`;
        await setUpPoliciesAndNavigate(get(SESSION), agree);
    }
    await waitForIdle();
    // The question comes once, for the other owner, and the one workspace made belongs to the
    // user. The order of the loop shows that a refusal doesn't stop the next link.
    expect(agree.mock.calls).toEqual([['Lumen', PRIYA]]);
    expect(service.journal.of('CreateWorkspace').map(({parameters}) => parameters.ownerEmail)).toEqual([ILSE]);
});

test('a session is renewed also after a window has closed in the middle of a hand-over', async () => {
    await enter(ILSE);
    // This is the state that a window leaves behind when it closes before the hand-over is done.
    // endInterruptedSignIn has to take the mark away, or the expired token below would not be
    // renewed.
    await Lodex.merge(SESSION, {isAuthenticatingWithShortLivedToken: true});
    await endInterruptedSignIn();
    const before = get(SESSION)?.authToken;
    service.expireTokens();
    // Any command would do here: the expired token makes the client renew the session before it
    // gets an answer. A changed token proves that it did.
    await makeRequestWithSideEffects('OpenPaymentsPage', {});
    expect(get(SESSION)?.authToken).not.toBe(before);
});

test('a refused renewal leaves alone whoever signs in after another window has signed out', async () => {
    await enter(ILSE);
    service.expireTokens();
    // A wrong password makes sure that the renewal is refused.
    await Lodex.merge(CREDENTIALS, {autoGeneratedPassword: 'revoked'});
    const answerRenewal = service.faults.hold('Authenticate');
    const search = makeRequestWithSideEffects('OpenPaymentsPage', {});
    // The store is emptied only once the renewal is under way, so that its refusal arrives in a
    // session that is already gone.
    await vi.waitFor(() => expect(sentCommands()).toContain('Authenticate'));
    await Lodex.clear([LODEXKEYS.ACTIVE_CLIENTS, LODEXKEYS.DEVICE_ID]);
    await Lodex.merge(CREDENTIALS, {login: PRIYA});
    answerRenewal();
    await search;
    // The refusal belongs to the user before. It must neither remove the new login nor leave an
    // error on the sign-in page.
    expect([get(CREDENTIALS)?.login, get(SESSION)?.errors]).toEqual([PRIYA, undefined]);
});

test('a session that is put aside comes back', async () => {
    await enter(ILSE);
    const session = get(SESSION);
    service.journal.clear();
    // The second argument puts the session aside. The service isn't told to end it, because the
    // same token has to work when it comes back.
    await signOutAndRedirectToSignIn(false, true);
    expect(sentCommands()).not.toContain('LogOut');
    expect(get(SESSION)).toBeUndefined();
    expect(Lodex.getCached(STASHED_SESSION)).toEqual(session);
    // With the last two arguments set, the same function restores the stashed session and empties
    // its place.
    await signOutAndRedirectToSignIn(false, false, true, true);
    expect(get(SESSION)).toEqual(session);
    expect(Lodex.getCached(STASHED_SESSION)).toBeUndefined();
});

test('a delegate acts for somebody, and comes back by choice or when the token runs out', async () => {
    await enter(ILSE);
    await write('ResendValidateCode', {});
    await waitForIdle();
    // Adding a delegate needs a code of the owner, which is why one was requested first. The empty
    // list is the fallback for an account without delegated access, and is overwritten when there
    // is some.
    addDelegate({
        email: PRIYA,
        role: 'all',
        validateCode: service.codes.get(ILSE) ?? '',
        delegatedAccess: {delegates: [], ...get(ACCOUNT)?.delegatedAccess},
    });
    await waitForIdle();
    expect(get(ACCOUNT)?.delegatedAccess?.delegates).toContainEqual(expect.objectContaining({email: PRIYA, role: 'all', isLoading: false}));
    await signOutAndRedirectToSignIn();
    await enter(PRIYA);

    const act = () =>
        connect({
            email: ILSE,
            delegatedAccess: get(ACCOUNT)?.delegatedAccess,
            credentials: get(CREDENTIALS),
            session: get(SESSION),
        });
    // The email tells whose account is open, and delegate who is acting in it: PRIYA in the
    // account of ILSE, undefined after coming back.
    const expectToBe = async (login: string, delegate: string | undefined) => {
        await waitForIdle();
        await vi.waitFor(() => expect(get(SESSION)?.email).toBe(login));
        expect(get(ACCOUNT)?.delegatedAccess?.delegate).toBe(delegate);
    };
    const draftKey = `${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}4100000000000006` as const;
    await Lodex.set(draftKey, 'To both of us');
    // Holding this answer stretches the time between the change of session and the loaded account,
    // so that writes can be made in between.
    const letOpen = service.faults.hold('OpenApp');
    // What is done before the other account has loaded is done there, also while the store is still being emptied for it.
    const {clear} = Lodex;
    const writeEarly = vi.fn<() => Promise<void>>(() => write('UpdatePronouns', {pronouns: 'early'}));
    // The real clear was taken before the spy, so it can be called here. It starts emptying, and
    // one turn later a write is made before the emptying is awaited. Later calls go to the real
    // one again.
    vi.spyOn(Lodex, 'clear').mockImplementationOnce(async (keys) => {
        const cleared = clear.call(Lodex, keys);
        await untilNextTurn();
        void writeEarly();
        await cleared;
    });
    const moving = act();
    // connect can't finish while OpenApp is held, so the test waits for the new session and for
    // the early write instead of the promise.
    await vi.waitFor(() => expect([get(SESSION)?.email, writeEarly.mock.calls.length]).toEqual([ILSE, 1]));
    await write('UpdatePronouns', {pronouns: 'later'});
    letOpen();
    expect(await moving).toBe(true);
    await expectToBe(ILSE, PRIYA);
    // Both writes must carry the number of the account acted in, in the order in which they were
    // made.
    expect(service.journal.of('UpdatePronouns').map(({accountID, parameters}) => [accountID, parameters.pronouns])).toEqual([
        [5101, 'early'],
        [5101, 'later'],
    ]);
    service.journal.clear();
    // A draft belongs to whoever typed it. It is gone while the delegate acts for somebody else,
    // and is back after the return.
    expect(Lodex.getCached(draftKey)).toBeUndefined();
    await disconnect({
        stashedCredentials: Lodex.getCached(STASHED_CREDENTIALS),
        stashedSession: Lodex.getCached(STASHED_SESSION),
    });
    await expectToBe(PRIYA, undefined);
    expect(Lodex.getCached(draftKey)).toBe('To both of us');

    await act();
    await expectToBe(ILSE, PRIYA);
    service.expireTokens();
    // The token has run out, so this request ends the visit without a call to disconnect. The
    // delegate's own login for renewal must be there again, and the stash empty.
    await makeRequestWithSideEffects('OpenPaymentsPage', {});
    await expectToBe(PRIYA, undefined);
    expect(get(CREDENTIALS)?.autoGeneratedLogin).toBeTruthy();
    expect(Lodex.getCached(STASHED_SESSION)).toEqual({});

    // What was unsent then waits for the next time in that account, and for the same delegate.
    const getAccepted = () => service.journal.of('UpdatePronouns').filter(({jsonCode}) => jsonCode === 200);
    await act();
    await expectToBe(ILSE, PRIYA);
    service.expireTokens();
    // The expired token keeps this write from being accepted and sends the delegate home, so the
    // change stays unsent.
    await write('UpdatePronouns', {pronouns: 'kept'});
    await vi.waitUntil(() => get(SESSION)?.email === PRIYA);
    await expectToBe(PRIYA, undefined);
    await signOutAndRedirectToSignIn();
    await enter(ILSE);
    await signOutAndRedirectToSignIn();
    await enter(PRIYA);
    // Neither the owner signing in nor the delegate in the own account may send the write. It
    // leaves below, when the same delegate acts for the same owner again.
    expect(getAccepted()).toEqual([]);
    await act();
    await vi.waitFor(() => expect(getAccepted()).toMatchObject([{accountID: 5101}]));
    await expectToBe(ILSE, PRIYA);

    // Coming back by choice with a token that has run out keeps the device signed in.
    service.expireTokens();
    // The service no longer accepts the token with which the delegate would leave. The way back
    // must work all the same.
    await disconnect({stashedCredentials: Lodex.getCached(STASHED_CREDENTIALS), stashedSession: Lodex.getCached(STASHED_SESSION)});
    await expectToBe(PRIYA, undefined);
    expect(get(CREDENTIALS)?.autoGeneratedLogin).toBeTruthy();

    // Whoever signs out on the way there stays signed out, also where another window does it, which can't end what this one waits for.
    const answer = service.faults.hold('ConnectAsDelegate');
    service.journal.clear();
    const leaving = act();
    await vi.waitFor(() => expect(sentCommands()).toContain('ConnectAsDelegate'));
    // Emptying the store is how a sign-out in another window appears here. The held answer comes
    // after it and must not start a session, so connect gives false.
    await Lodex.clear([LODEXKEYS.ACTIVE_CLIENTS, LODEXKEYS.DEVICE_ID]);
    answer();
    expect([await leaving, get(SESSION)]).toEqual([false, undefined]);
});

test('what a delegate left unsent waits for them also under another default login', async () => {
    const other = 'priya@elsewhere.example';
    const {accounts} = service.service;
    const act = () =>
        connect({email: ILSE, delegatedAccess: get(ACCOUNT)?.delegatedAccess, credentials: get(CREDENTIALS), session: get(SESSION)});
    const getAccepted = () => service.journal.of('UpdatePronouns').filter(({jsonCode}) => jsonCode === 200);
    await enter(PRIYA);
    await act();
    service.expireTokens();
    service.journal.clear();
    await write('UpdatePronouns', {pronouns: 'kept'});
    await vi.waitUntil(() => get(SESSION)?.email === PRIYA);
    await waitForIdle();
    // Makes another login the default and signs in with it. The check against the service matters,
    // because the rest proves nothing if the change was refused.
    const useLogin = async (partnerUserID: string) => {
        await write('SetContactMethodAsDefault', {partnerUserID});
        await waitForIdle();
        expect(service.service.accounts.loginOf(5107)).toBe(partnerUserID);
        await signOutAndRedirectToSignIn();
        await enter(partnerUserID);
    };
    // Adds a second, already validated login to the delegate's account in the service, since a
    // default has to be chosen from the account's logins.
    service.world.change((change) =>
        change.mergeOwn(accounts.find(PRIYA) ?? 0, 'loginList', {
            [other]: {partnerUserID: other, validatedDate: '2026-05-01 10:00:00.000'},
        }),
    );
    await useLogin(other);
    // Nothing has left under the new login yet. The write goes out when the delegate acts again,
    // so it is tied to the account and not to the email.
    expect(getAccepted()).toEqual([]);
    await act();
    await vi.waitFor(() => expect(getAccepted()).toMatchObject([{accountID: 5101}]));
    await disconnect({stashedCredentials: Lodex.getCached(STASHED_CREDENTIALS), stashedSession: Lodex.getCached(STASHED_SESSION)});
    // Puts the first login back as the default, because the next test signs in with it on the same
    // service.
    await useLogin(PRIYA);
    await signOutAndRedirectToSignIn();
});

test('what a delegate does before the account has said whose it is never leaves in their own name', async () => {
    await enter(PRIYA);
    // Without these details the client can't look up the number of the owner's account, so the
    // session has none until OpenApp answers. The check below makes sure of that starting point.
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {5101: null});
    const letOpen = service.faults.hold('OpenApp');
    await connect({email: ILSE, delegatedAccess: get(ACCOUNT)?.delegatedAccess, credentials: get(CREDENTIALS), session: get(SESSION)});
    expect(get(SESSION)).not.toHaveProperty('accountID');
    service.journal.clear();
    await write('UpdatePronouns', {pronouns: 'theirs'});
    // The tokens run out before the held answer is let go, so the visit ends without the account
    // number having come.
    service.expireTokens();
    letOpen();
    await vi.waitUntil(() => get(SESSION)?.email === PRIYA);
    await waitForIdle();
    // With no known owner the write must not be accepted anywhere, least of all in the account to
    // which the delegate returns.
    expect(service.journal.of('UpdatePronouns').filter(({jsonCode}) => jsonCode === 200)).toEqual([]);
    await signOutAndRedirectToSignIn();
});

test('loading everything anew loses no change that has not been sent', async () => {
    await enter(ILSE);
    await setIsOffline(true);
    await write('UpdatePronouns', {pronouns: 'first'});
    await write('UpdatePronouns', {pronouns: 'second'});
    // Cleared while still offline, so that the journal shows just what leaves after the reset.
    service.journal.clear();
    await clearLodexAndResetApp();
    await setIsOffline(false);
    await waitForIdle();
    // The account is loaded before the waiting changes go out, and these keep their order. The
    // reset empties the store but leaves the user signed in.
    expect(sentCommands()).toEqual(['OpenApp', 'UpdatePronouns', 'UpdatePronouns']);
    expect(get(SESSION)?.email).toBe(ILSE);
});
