// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {paysForWorkspace} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import type {RunningService} from '../../../../../service';
import {ILSE, startSignedInClient, switchPerson} from '../../../../../tests/signedInClient';
import {
    addNewContactMethod,
    clearLoginErrorField,
    clearNewContactMethodError,
    requestValidateCodeAction,
    resetActionCodeSentState,
    setContactMethodAsDefault,
    validateSecondaryLogin,
} from '.';

/**
 * Ilse's client and the service behind it are shared by the tests below, which run in the order
 * written. What one test leaves behind is where the next one starts.
 */
const {ACCOUNT, LOGIN_LIST, SESSION, VALIDATE_ACTION_CODE} = LODEXKEYS;
const {POLICY} = LODEXKEYS.DARUZUZION;
const NEW_LOGIN = 'ilse.brandt@fjordpost.example';

/**
 * Assigned in beforeAll, so it can be read inside tests and hooks, but not while the file is being
 * collected.
 */
let service: RunningService;
beforeAll(async () => {
    service = await startSignedInClient();
});
afterAll(() => service.stop());

/**
 * Reading by the collection's key gives a record of workspaces. An absent collection counts as
 * empty, and the flatMap drops entries without a value, so the counts below need no null checks.
 */
const readPolicies = () => Object.values(Lodex.getCached(POLICY) ?? {}).flatMap((policy) => policy ?? []);
const listMembers = (login: string) => readPolicies().filter(({employeeList}) => !!employeeList?.[login]).length;
/**
 * Ownership is compared by login and not by account ID, so this count shows whether `owner` was
 * rewritten when the login changed.
 */
const listOwned = (login: string) => readPolicies().filter(({owner}) => owner === login).length;

test('a code is asked for again once the last one is used up, or its page was left before the answer', async () => {
    requestValidateCodeAction();
    await waitForIdle();
    expect(Lodex.getCached(VALIDATE_ACTION_CODE)).toMatchObject({validateCodeSent: true, isLoading: false});
    resetActionCodeSentState();
    await expect.poll(() => Lodex.getCached(VALIDATE_ACTION_CODE)?.validateCodeSent).toBeUndefined();

    // The reset comes before the answer here. The success data does not name validateCodeSent, so
    // an answer that arrives late cannot set it again.
    requestValidateCodeAction();
    resetActionCodeSentState();
    await waitForIdle();
    // isLoading turning false shows that the answer has been applied. Checking validateCodeSent
    // before that would prove nothing about a late answer.
    await expect.poll(() => Lodex.getCached(VALIDATE_ACTION_CODE)?.isLoading).toBe(false);
    expect(Lodex.getCached(VALIDATE_ACTION_CODE)?.validateCodeSent).toBeUndefined();
});

test('a refused login says so until that is cleared, and a login that nobody has gets no entry by that', async () => {
    // An empty login list means that no default login counts as proved, so a success would have
    // made NEW_LOGIN the primary one. `String` stands in for the phone number formatter and
    // returns the login unchanged.
    validateSecondaryLogin({}, NEW_LOGIN, '000000', String, true);
    await waitForIdle();
    await expect.poll(() => Object.keys(Lodex.getCached(LOGIN_LIST)?.[NEW_LOGIN]?.errorFields?.validateLogin ?? {})).not.toEqual([]);
    expect(Lodex.getCached(SESSION)?.email).toBe(ILSE.login);
    clearLoginErrorField(NEW_LOGIN, 'validateLogin');
    // There is no entry for this login, and merging a cleared error regardless would create one.
    clearLoginErrorField('nobody@fjordpost.example', 'validateLogin');
    await expect.poll(() => Lodex.getCached(LOGIN_LIST)?.[NEW_LOGIN]?.errorFields?.validateLogin).toBeUndefined();
    // The path is an array because a plain string would be split at the dots of the address.
    expect(Lodex.getCached(LOGIN_LIST)).not.toHaveProperty(['nobody@fjordpost.example']);
});

test('a login that somebody else has invited meanwhile is refused for that, and not for its code', async () => {
    const login = 'invited@fjordpost.example';
    const {accounts} = service.service;
    // Both happen in one change: the login stands unproved in Ilse's list and also has an account
    // of its own.
    service.world.change((change) => {
        change.mergeOwn(ILSE.accountID, LOGIN_LIST, {[login]: {partnerUserID: login, validatedDate: ''}});
        accounts.create(change, login);
    });
    accounts.sendCode(login);
    // The code is the one just sent, so a refusal cannot be down to a wrong code.
    validateSecondaryLogin({}, login, service.codes.get(login) ?? '', String);
    const readErrors = () => Object.values(Lodex.getCached(LOGIN_LIST)?.[login]?.errorFields?.validateLogin ?? {});
    // The client's own fallback names validateSecondaryLogin. A single error that names
    // addContactMethod therefore came from the service and took the fallback's place.
    await expect.poll(readErrors).toEqual([expect.stringMatching(/addContactMethod/)]);
    clearLoginErrorField(login, 'validateLogin');
});

test.each([
    ['without a reason', () => service.faults.fail({jsonCode: 403}, {command: 'AddNewContactMethod', times: 1}), /addContactMethod/],
    ['for its code', () => {}, /incorrectMagicCode/],
])('a new login that is refused %s carries one error', async (_, refuse, text) => {
    const login = 'refused@fjordpost.example';
    // This has to run before the request, because the first row arranges for the next such command
    // to fail. The second row arranges nothing and leaves the refusal to the code 000000.
    refuse();
    addNewContactMethod(login, '000000');
    await waitForIdle();
    const readErrors = () => Object.values(Lodex.getCached(LOGIN_LIST)?.[login]?.errorFields?.addedLogin ?? {});
    // With a bare 403 the client's fallback is the one error. With a wrong code the service's own
    // text must replace the fallback and not stand beside it.
    await expect.poll(readErrors).toEqual([expect.stringMatching(text)]);
    // This drops the whole entry, but just when addedLogin holds an error, so it has to follow the
    // poll above. The next row then starts without an entry.
    clearNewContactMethodError(login);
    await expect.poll(() => Lodex.getCached(LOGIN_LIST)?.[login]).toBeUndefined();
});

test('who takes another default login goes on paying for their workspaces before the service has heard of it', async () => {
    const other = 'ilse.holm@fjordpost.example';
    const countPaid = () => readPolicies().filter(paysForWorkspace).length;
    const paid = countPaid();
    // With a count of zero the comparisons in the loop would pass even if the right to pay were
    // lost.
    expect(paid).toBeGreaterThan(0);
    service.world.change((change) =>
        change.mergeOwn(ILSE.accountID, LOGIN_LIST, {[other]: {partnerUserID: other, validatedDate: '2026-05-01 10:00:00.000'}}),
    );
    // The second round goes back to Ilse's first login, which the later tests expect to find as
    // the default.
    for (const login of [other, ILSE.login]) {
        setContactMethodAsDefault(login, String);
        // Nothing is awaited between the call and this check, so it sees the optimistic data
        // alone: the session's email and the workspaces' reimburser have to change together.
        expect([Lodex.getCached(SESSION)?.email, countPaid()]).toEqual([login, paid]);
        // The first switch has to be settled before the next one starts from it.
        await waitForIdle();
    }
});

test('who takes another default login offline sees what others have changed meanwhile in their workspace', async () => {
    // The previous test has already added this login to Ilse's list as a proved one.
    const other = 'ilse.holm@fjordpost.example';
    const key = `${POLICY}${readPolicies().find(paysForWorkspace)?.id}` as const;
    // The member's key is looked up at each call, so it is the login that the service knows at
    // that moment, which may differ from the one the client already shows.
    const forwardTo = (login: string | null) => ({employeeList: {[service.service.accounts.loginOf(ILSE.accountID)]: {forwardsTo: login}}});
    service.world.change((change) => change.merge(key, forwardTo('zofia@harborandpine.studio')));
    setContactMethodAsDefault(other, String);
    await waitForIdle();
    // The approver has to be present under the new login first, or its absence at the end would
    // say nothing.
    await expect.poll(() => Lodex.getCached(key)?.employeeList?.[other]?.forwardsTo).toBeTruthy();

    await setIsOffline(true);
    // The client moves its copy of the member, approver included, to ILSE.login while the service
    // still has the entry under `other`.
    setContactMethodAsDefault(ILSE.login, String);
    // forwardTo(null) therefore clears the approver under `other`, although the client has moved
    // on to another key.
    service.world.change((change) => change.merge(key, {achAccount: null, ...forwardTo(null)}));
    await setIsOffline(false);
    await waitForIdle();
    await expect.poll(() => Lodex.getCached(key)?.achAccount).toBeUndefined();
    // The copy that was moved offline still carried the approver, so this checks that the change
    // made under the old key has reached the entry under the new one.
    expect(Lodex.getCached(key)?.employeeList?.[ILSE.login]?.forwardsTo).toBeUndefined();
});

test('the first login that is proved becomes the primary one, in every workspace too', async () => {
    // Counted before the change, as the old login should have no memberships left afterwards.
    const [memberships, owned] = [listMembers(ILSE.login), listOwned(ILSE.login)];
    expect(memberships).toBeGreaterThan(0);
    service.world.change((change) =>
        change.mergeOwn(ILSE.accountID, LOGIN_LIST, {[ILSE.login]: {validatedDate: ''}, [NEW_LOGIN]: {partnerUserID: NEW_LOGIN}}),
    );
    service.codes.set(NEW_LOGIN, '123456');
    // The empty list makes the client treat the default login as unproved, in line with the empty
    // validatedDate set on the service above.
    validateSecondaryLogin({}, NEW_LOGIN, '123456', String);
    await waitForIdle();
    await expect.poll(() => Lodex.getCached(SESSION)?.email).toBe(NEW_LOGIN);
    expect(Lodex.getCached(ACCOUNT)).toMatchObject({primaryLogin: NEW_LOGIN, validated: true, isLoading: false});
    // Memberships move and are not copied: the new login takes over the full count and the old one
    // drops to 0.
    expect([listMembers(NEW_LOGIN), listOwned(NEW_LOGIN), listMembers(ILSE.login)]).toEqual([memberships, owned, 0]);
    expect(service.service.accounts.loginOf(ILSE.accountID), 'the next start names it too').toBe(NEW_LOGIN);
});

test('a further login that is proved leaves the default one as it is', async () => {
    // The session is Jonas's from here on, so a test added below would no longer act as Ilse.
    await switchPerson('jonas');
    const [email, other] = ['jonas@harborandpine.studio', 'jonas@fjordpost.example'];
    const accountID = service.service.accounts.find(email) ?? 0;
    service.world.change((change) => change.mergeOwn(accountID, LOGIN_LIST, {[other]: {partnerUserID: other}}));
    service.codes.set(other, '123456');
    // This time the client's real list is passed. A validatedDate on the default login keeps the
    // primary login's updates out of the success data.
    validateSecondaryLogin(Lodex.getCached(LOGIN_LIST), other, '123456', String);
    await waitForIdle();
    await expect.poll(() => Lodex.getCached(LOGIN_LIST)?.[other]?.validatedDate).toBeTruthy();
    expect([Lodex.getCached(SESSION)?.email, service.service.accounts.loginOf(accountID)]).toEqual([email, email]);
});
