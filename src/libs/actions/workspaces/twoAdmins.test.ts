// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {startDerivedValues} from '@src/libs/store/DerivedValues';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '.';
import {TestClient} from '../../../../service/TestClient';
import {getService, ILSE, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {leavesOf} from '../../../../tests/storeLeaves';

/**
 * The tests share this workspace, one service and one local store, and run in order. What one
 * leaves is what the next begins with: the tag list ends up as 'Client' and the tag 'Studio' as
 * 'Atelier' in the first table, and later tests rely on both names.
 */
const ID = '7A10C0FFEE0D1E01';
const {SET_POLICY_TAXES_CURRENCY_DEFAULT: OWN_DEFAULT, SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT: FOREIGN_DEFAULT} = WRITE_COMMANDS;

// Vitest runs the returned function once all tests of the file are over, so the signed-in client
// stays up between them.
beforeAll(async () => {
    const {stop} = await startSignedInClient();
    startDerivedValues();
    // This member becomes the approver here, so that removing them in the first table calls for a
    // replacement.
    actions.setWorkspaceApprovalMode(ID, loginOf('priya'), 'ADVANCED');
    return stop;
});

/**
 * Without `as const` this would be a plain string, which does not fit the `policy${string}` column
 * of the tables.
 */
const TAGS = `policyTags_${ID}` as const;

/**
 * Reconnects from the last update that the client has applied, so that it catches up on what
 * happened after it. The ID is read at each call, since it moves on with the updates.
 */
const hearNews = () => {
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    return untilAnswered();
};

/**
 * Read anew at each call, because the tests change the rates and attributes. A missing unit ends
 * the test here, which also spares the callers a check for undefined.
 */
const unit = () => getDistanceRateCustomUnit(getPolicy(ID)) ?? assert.fail();

// A row holds its title, the record to compare, the offline change, and the other admin's command
// with its parameters. The last two steps are functions because the table is built before
// `beforeAll` has run, when the store has no workspace to read yet.
test.each<[string, `policy${string}`, () => void, string, () => object]>([
    [
        'a tag that was renamed',
        TAGS,
        () => actions.renamePolicyTagList(ID, 'Project', 'Job'),
        'RenamePolicyTag',
        () => ({tagListIndex: 0, oldName: 'Studio', newName: 'Atelier'}),
    ],
    [
        'a list of tags that has the new name already',
        TAGS,
        () => actions.renamePolicyTagList(ID, 'Job', 'Client'),
        'RenamePolicyTaglist',
        () => ({tagListIndex: 0, oldName: 'Job', newName: 'Client'}),
    ],
    [
        'the name of a tax rate, which is deleted all the same',
        `policy_${ID}`,
        () => actions.deletePolicyTaxes(ID, ['id_REDUCED']),
        'RenamePolicyTax',
        () => ({taxCode: 'id_REDUCED', newName: 'Low'}),
    ],
    [
        'the limit of a category',
        `policyCategories_${ID}`,
        () => actions.renamePolicyCategory(ID, 'Lodging', 'Hotels'),
        'SetPolicyCategoryMaxAmount',
        () => ({categoryName: 'Lodging', maxExpenseAmount: '', expenseLimitType: 'expense'}),
    ],
    [
        'the unit of distances',
        `policy_${ID}`,
        () => actions.enableDistanceRequestTax(ID, unit().name, unit().customUnitID, {...unit().attributes, taxEnabled: true}),
        'SetPolicyDistanceRatesUnit',
        () => ({customUnit: JSON.stringify({...unit(), attributes: {unit: 'km'}})}),
    ],
    [
        'who approves instead of a member who goes',
        `policy_${ID}`,
        () => actions.removeMembers(ID, [loginOf('priya')]),
        'UpdateWorkspaceApproval',
        () => ({
            defaultApprover: loginOf('tomas'),
            employees: JSON.stringify([{email: loginOf('amelie'), submitsTo: loginOf('tomas')}]),
        }),
    ],
    [
        'the category that drives begin with',
        `policy_${ID}`,
        () => actions.renamePolicyCategory(ID, 'Mileage', 'Drives'),
        'SetCustomUnitDefaultCategory',
        () => ({customUnitID: unit().customUnitID, category: 'Software'}),
    ],
    [
        'the distance rate that was the first in use',
        `policy_${ID}`,
        () => actions.enablePolicyDistanceRates(ID, false),
        'SetPolicyDistanceRatesEnabled',
        () => {
            // This runs after the offline change, so the rates are read as that change has left
            // them in the local store. The first key is the rate that the other admin turns off.
            const {customUnitID, rates} = unit();
            const [customUnitRateID] = Object.keys(rates);
            return {customUnitID, customUnitRateArray: JSON.stringify([{customUnitRateID, enabled: false}])};
        },
    ],
])(
    'what one admin changes offline brings back nothing that another has changed meanwhile: %s',
    async (_, key, change, command, getChange) => {
        // The limit has to be stored before the client goes offline: the row about limits needs an
        // old value that could wrongly come back.
        actions.setPolicyCategoryMaxAmount(ID, 'Lodging', '200', 'expense');
        await untilAnswered();
        const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
        // The order makes the conflict: the change is shown and queued offline, the other admin's
        // command then reaches the service first, and the queued one follows once the client is
        // online. `getChange` is called after `change`, so it sees the optimistic state.
        await setIsOffline(true);
        change();
        expect((await tomas.send(command, {policyID: ID, ...getChange()})).jsonCode).toBe(200);
        await setIsOffline(false);
        await untilAnswered();
        // The whole record of the client is compared with the one the service holds for the same
        // user, so a stale value in any field fails the test, not just in those that were changed.
        const [shown, stored] = [Lodex.getCached(key as never), getService().record(ILSE.login, key)];
        expect(leavesOf(new Map([[key, shown]]))).toEqual(leavesOf(new Map([[key, stored]])));
    },
);

// Each row deletes an entry and then gives its name or code to another one. Both changes thus
// touch the same key: 'Parking' moves to the place from which 'Software' has just gone, and
// undoing them must sort out the two again.
test.each<[string, `policy${string}`, () => void]>([
    [
        'category',
        `policyCategories_${ID}`,
        () => {
            actions.deleteWorkspaceCategories(ID, ['Software']);
            actions.renamePolicyCategory(ID, 'Parking', 'Software');
        },
    ],
    [
        'tag',
        TAGS,
        () => {
            actions.deletePolicyTags(ID, ['Atelier']);
            actions.renamePolicyTag(ID, 'Norrland', 'Atelier');
        },
    ],
    [
        'tax rate',
        `policy_${ID}`,
        () => {
            actions.deletePolicyTaxes(ID, ['id_FOOD']);
            actions.setPolicyTaxCode(ID, 'id_STANDARD', 'id_FOOD');
        },
    ],
])('a %s is still there when neither its deletion nor giving its name to another is accepted', async (_, key, change) => {
    // A refusal leaves messages behind, so paths with '/error' are left out, which covers `errors`
    // and `errorFields` alike. The rest must match leaf by leaf.
    const readLeaves = () => [...leavesOf(new Map([[key, Lodex.getCached(key as never)]]))].filter(([path]) => !path.includes('/error'));
    const before = readLeaves();
    // No command is named, so the refusal meets both queued requests. It has to last until they
    // are answered, and must end before the next row, whose requests would be refused too.
    const stopRefusing = getService().faults.fail({jsonCode: 403});
    await setIsOffline(true);
    change();
    // Proves that the changes were shown at all; otherwise the last comparison would hold even if
    // nothing had happened.
    expect(readLeaves()).not.toEqual(before);
    await setIsOffline(false);
    await untilAnswered();
    stopRefusing();
    expect(readLeaves()).toEqual(before);
});

test('what is wrong with an expense is as the service says once a change of its codes is refused', async () => {
    const key = 'transactionViolations_420000000000000202';
    // The client starts from an empty list of violations, so whatever is found at the end has come
    // in during the test.
    getService().world.change((change) => change.set(key, []));
    await hearNews();
    await setIsOffline(true);
    actions.createPolicyCategory(ID, 'Ferries');
    await untilShown();
    actions.deletePolicyTags(ID, ['Norrland']);
    // Just the deletion of the tag is refused. The new category goes through, and with it the
    // service has a reason to work out the violations again.
    const stopRefusing = getService().faults.fail({jsonCode: 403}, {command: 'DeletePolicyTags'});
    await setIsOffline(false);
    await untilAnswered();
    stopRefusing();
    await hearNews();
    // The service works it out anew after the change that it accepts
    expect(Lodex.getCached(key)).toMatchObject([{name: 'hold'}]);
});

// The first two columns only fill the title. The third takes the codes, so that the same rate can
// be used for the offline change and for the other admin's command.
test.each([
    ['disabled', 'the default', (codes: string[]) => actions.setPolicyTaxesEnabled(ID, codes, false), OWN_DEFAULT],
    ['disabled', 'that of foreign currencies', (codes: string[]) => actions.setPolicyTaxesEnabled(ID, codes, false), FOREIGN_DEFAULT],
    ['deleted', 'the default', (codes: string[]) => actions.deletePolicyTaxes(ID, codes), OWN_DEFAULT],
])('a tax rate is not %s offline if another admin has made it %s meanwhile', async (_done, _default, change, command) => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    change(['id_FOOD']);
    expect((await tomas.send(command, {policyID: ID, taxCode: 'id_FOOD'})).jsonCode).toBe(200);
    await setIsOffline(false);
    await untilAnswered();
    const {taxes} = getPolicy(ID)?.taxRates ?? {};
    // The rate is back with its value and is not disabled, although the client had disabled or
    // deleted it on its own side.
    expect([taxes?.id_FOOD?.value, !!taxes?.id_FOOD?.isDisabled]).toEqual(['15%', false]);
    // Moves the default away from id_FOOD, so that the next row again starts with a rate that is
    // not the default.
    await tomas.send(command, {policyID: ID, taxCode: 'id_TAX_EXEMPT'});
});

test('a distance rate is left when each of two admins deletes one of the last two', async () => {
    // Taken before 'BIKE' is created, so `rates` names just the older ones. The other admin
    // deletes exactly these below, while the client deletes 'BIKE'.
    const {customUnitID, rates} = unit();
    actions.createPolicyDistanceRate(ID, customUnitID, {customUnitRateID: 'BIKE', name: 'Bike', rate: 12, currency: 'USD', enabled: true});
    await untilAnswered();
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    actions.deletePolicyDistanceRates(ID, customUnitID, ['BIKE']);
    await tomas.send('DeletePolicyDistanceRates', {policyID: ID, customUnitID, customUnitRateID: Object.keys(rates).join(',')});
    await setIsOffline(false);
    await hearNews();
    // `toEqual` admits no further key, so 'BIKE' is the one rate left: its deletion came second,
    // was undone, and left an error on it.
    expect(unit().rates).toEqual({BIKE: expect.objectContaining({enabled: true, errors: expect.anything() as unknown}) as unknown});
});

test('a list of tags stays when another one can no longer have its name', async () => {
    // A second list beside 'Client', which the other admin addresses with `tagListIndex` 1.
    const site = {Site: {name: 'Site', orderWeight: 9, required: false, tags: {Lund: {name: 'Lund', enabled: true}}}};
    getService().world.change((change) => change.merge(TAGS, site));
    await untilAnswered();
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    // Both admins want the name 'Place'. The client's request waits in the queue, so the other
    // admin gets the name first.
    actions.renamePolicyTagList(ID, 'Client', 'Place');
    expect((await tomas.send('RenamePolicyTaglist', {policyID: ID, tagListIndex: 1, oldName: 'Site', newName: 'Place'})).jsonCode).toBe(
        200,
    );
    await setIsOffline(false);
    await untilAnswered();
    // The tag 'Lund' shows that 'Place' is the former 'Site' and not a remainder of the client's
    // own renaming. An empty object in `toMatchObject` accepts any errors, but not their absence.
    expect(Lodex.getCached(TAGS)).toMatchObject({Client: {errors: {}}, Place: {tags: {Lund: {enabled: true}}}});
});

test('nothing is left of names that a tag was to have, and of what was set there, when another admin has deleted it meanwhile', async () => {
    const getNames = () => Object.keys(Lodex.getCached(TAGS)?.Client?.tags ?? {});
    const before = getNames();
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    // Three queued changes build on each other: the code is set under a name that exists only on
    // this client, and the last step renames that name again. When the first fails, the others
    // have nothing to stand on.
    actions.renamePolicyTag(ID, 'Norrland', 'North');
    actions.setPolicyTagGLCode(ID, 'North', 0, '4711');
    actions.renamePolicyTag(ID, 'North', 'Far north');
    await tomas.send('DeletePolicyTags', {policyID: ID, tags: JSON.stringify(['Norrland'])});
    // As the client does once it is back: it hears of the removal after the refusal
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await setIsOffline(false);
    await untilAnswered();
    // The tag returns under its old name, disabled and with an error, until the user dismisses it.
    // Only then may it vanish from the list.
    expect(Lodex.getCached(TAGS)?.Client?.tags.Norrland).toMatchObject({enabled: false, errors: {}});
    actions.clearPolicyTagErrors(ID, 'Norrland');
    await untilAnswered();
    expect(getNames()).toEqual(before.filter((name) => name !== 'Norrland'));
});

/**
 * Used for the category and the tag of the same name, so that one test covers both kinds of list.
 */
const changeStamps = () => {
    actions.setPolicyCategoryGLCode(ID, 'Stamps', '4711');
    actions.setPolicyTagGLCode(ID, 'Stamps', 0, '4711');
};
const deleteStamps = () => {
    actions.deleteWorkspaceCategories(ID, ['Stamps']);
    actions.deletePolicyTags(ID, ['Stamps']);
};

// In the first row the deletion follows the entry to its new name, so neither name is left. In the
// second the offline change leaves a remainder under 'Stamps', and deleting that must spare
// 'Post'. The first row leaves no 'Post' behind, so the second can use the name again.
test.each([
    ['a category and a tag are deleted, whatever another admin has called them meanwhile', deleteStamps, () => {}, []],
    [
        'only what a refusal has left of a category and a tag is deleted, and not what they are called now',
        changeStamps,
        deleteStamps,
        ['Post'],
    ],
])('%s', async (_, changeOffline, changeLater, left) => {
    actions.createPolicyCategory(ID, 'Stamps');
    actions.createPolicyTag(ID, 'Stamps');
    await untilAnswered();
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    changeOffline();
    await tomas.send('RenameWorkspaceCategory', {policyID: ID, categories: '{"Stamps":"Post"}'});
    await tomas.send('RenamePolicyTag', {policyID: ID, tagListIndex: 0, oldName: 'Stamps', newName: 'Post'});
    await setIsOffline(false);
    await untilAnswered();
    changeLater();
    await hearNews();
    const lists = [Lodex.getCached(`policyCategories_${ID}`), Lodex.getCached(TAGS)?.Client?.tags];
    // Other categories and tags stay in the lists, so just the two names in question are counted.
    const getNames = (entries = {}) => Object.keys(entries).filter((name) => ['Stamps', 'Post'].includes(name));
    expect(lists.map(getNames)).toEqual([left, left]);
});

test('an accounting system stays with the exporter whom another admin has chosen instead of one who is no admin any more', async () => {
    // Changes the service's side directly: the member becomes an admin and the exporter of both
    // systems, which keep that login at different depths.
    const connect = (name: string) => {
        const exporter = loginOf(name);
        const connections = {xero: {config: {export: {exporter}}}, netsuite: {options: {config: {exporter}}}};
        getService().world.change((change) => change.merge(`policy_${ID}`, {connections, employeeList: {[exporter]: {role: 'admin'}}}));
    };
    connect('jonas');
    actions.setPolicyCategoryMaxAmount(ID, 'Software', '200', 'expense');
    await untilAnswered();
    await setIsOffline(true);
    actions.updateWorkspaceMembersRole(ID, [loginOf('jonas')], [getService().service.accounts.find(loginOf('jonas')) ?? 0], 'user');
    // Offline, the signed-in user takes over from the demoted exporter at once.
    expect(getPolicy(ID)?.connections).toMatchObject({xero: {config: {export: {exporter: ILSE.login}}}});
    // This choice is newer than the client's replacement, so it must outlast the queued request.
    connect('ngozi');
    await setIsOffline(false);
    await untilAnswered();
    const exporter = loginOf('ngozi');
    expect(getPolicy(ID)?.connections).toMatchObject({xero: {config: {export: {exporter}}}, netsuite: {options: {config: {exporter}}}});
});

test('members are removed and changed offline also when they have taken another default login meanwhile', async () => {
    const {world} = getService();
    const logins = ['elin', 'freya'].map(loginOf);
    const people = await Promise.all(logins.map((login) => TestClient.signIn(getService(), login)));
    await untilAnswered();
    await setIsOffline(true);
    actions.removeMembers(ID, [loginOf('elin')]);
    actions.updateWorkspaceMembersRole(ID, [loginOf('freya')], [], 'auditor');
    actions.setPolicyCategoryApprover(ID, 'Software', loginOf('freya'));
    // Each member gets a new login, makes it the default and then gives up the old one. The queued
    // changes still name the old logins when they reach the service.
    for (const [position, login] of logins.entries()) {
        const partnerUserID = `new.${login}`;
        const accountID = getService().service.accounts.find(login) ?? 0;
        world.change((change) => change.mergeOwn(accountID, 'loginList', {[partnerUserID]: {partnerUserID, validatedDate: '2026-05-01'}}));
        await people[position]?.send('SetContactMethodAsDefault', {partnerUserID});
        await people[position]?.send('DeleteContactMethod', {partnerUserID: login});
    }
    // Whoever has become a part of another member's account has gone already
    actions.removeMembers(ID, [loginOf('pavel')]);
    const ines = await TestClient.signIn(getService(), loginOf('ines'));
    await ines.send('GetValidateCodeForAccountMerge', {email: loginOf('pavel')});
    // The code exists only after it has been asked for, so the request above has to come first.
    const validateCode = getService().codes.get(loginOf('pavel')) ?? '';
    expect(await ines.send('MergeWithValidateCode', {email: loginOf('pavel'), validateCode})).toMatchObject({jsonCode: 200});
    await setIsOffline(false);
    await hearNews();
    const {employeeList = {}} = getPolicy(ID) ?? {};
    // A new login is the old one with 'new.' before it, so `endsWith` finds both forms. One entry
    // in the result means that the removed member is gone under either login and the auditor is
    // listed once.
    const present = Object.entries(employeeList).filter(([login]) => logins.some((former) => login.endsWith(former)));
    expect(present.map(([login, {role}]) => [login, role])).toEqual([[`new.${loginOf('freya')}`, 'auditor']]);
    expect(Object.keys(employeeList)).toContain(loginOf('ines'));
    expect(getPolicy(ID)?.rules?.approvalRules?.at(-1)?.approver).toBe(`new.${loginOf('freya')}`);

    // Whoever takes an address that a member has given up is somebody else
    await TestClient.signIn(getService(), loginOf('freya'));
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // The address now belongs to a new account. Removing it must not touch the member who used it
    // before.
    await tomas.send('DeleteMembersFromWorkspace', {policyID: ID, emailList: loginOf('freya')});
    await hearNews();
    expect(Object.keys(getPolicy(ID)?.employeeList ?? {})).toContain(`new.${loginOf('freya')}`);
});
