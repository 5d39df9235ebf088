/*
 * Checks the workspace helpers: what a leaving member is told, what keeps an account from being
 * closed, how workspaces are named, and which members and workspaces are listed. Some helpers read
 * the Lodex store and not just their arguments, so the store is emptied and given a session before
 * each test. Expected messages go through translateLocal with the English texts loaded at the
 * start.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {loaders} from '@src/languages/loaders';
import {SORTED_LOCALES} from '@src/languages/locales';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {
    findReasonToStay,
    generateDefaultWorkspaceName,
    getCategoryNameError,
    getLeaveWorkspacePrompt,
    getMemberAccountIDsForWorkspace,
    getTagNameError,
    getWorkspaceNameError,
    isLastEnabled,
    shouldShowPolicy,
} from '.';

const ME = 'me@pine.studio';
const policy = {id: 'P', name: 'Pine', type: 'team', role: 'user', owner: 'eva@pine.studio', approver: 'eva@pine.studio'} as Policy;

beforeAll(() => IntlStore.load('en'));
beforeEach(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.clear();
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: 1, email: ME});
    // The suffix 8 pairs with `workspaceAccountID: 8` in the test of closing accounts, where this
    // balance is the debt that stands in the way.
    await Lodex.merge('private_tallivoCardSettings_8', {currentBalance: 5});
});

const EXPORTER = {connections: {xero: {config: {export: {exporter: ME}}}}};
/**
 * Holds several roles at once, so that the rows below show which one wins. Reimburser comes before
 * technical contact, then exporter, approver and admin.
 */
const EVERYTHING = {...EXPORTER, technicalContact: ME, approver: ME, role: 'admin'} as const;
// A role can also follow from other members: the approver row names nobody as approver of the
// workspace except Eva, but one employee submits to the user, and that outweighs being an admin.
test.each([
    ['reimburser', {...EVERYTHING, achAccount: {bankAccountID: 1, reimburser: ME}}, 'common.leaveWorkspaceReimburser'],
    ['technical contact', EVERYTHING, 'common.leaveWorkspaceConfirmationTechContact'],
    ['exporter', {...EVERYTHING, technicalContact: 'x'}, 'common.leaveWorkspaceConfirmationExporter'],
    ['approver', {role: 'admin', employeeList: {x: {submitsTo: ME}}}, 'common.leaveWorkspaceConfirmationApprover'],
    ['admin', {role: 'admin'}, 'common.leaveWorkspaceConfirmationAdmin'],
    ['auditor', {role: 'auditor'}, 'common.leaveWorkspaceConfirmationAuditor'],
    ['member', {}, 'common.leaveWorkspaceConfirmation'],
] as const)('tells a leaving %s what follows', (_who, fields, key) => {
    expect(getLeaveWorkspacePrompt({...policy, ...fields}, ME, 'Eva')).toBe(translateLocal(key, {workspaceOwner: 'Eva'}));
});

// The user is an admin in each row unless `fields` says otherwise. Being the only admin matters
// just when others would stay behind, so an empty workspace gives no reason, but money in it does,
// whether a balance or a card debt.
test.each([
    ['is the only admin of others', {}, {'eva@pine.studio': {role: 'user'}}, 'closeAccountPage.onlyAdmin'],
    ['leaves another admin', {}, {'eva@pine.studio': {role: 'admin'}}, undefined],
    ['is no admin', {role: 'user'}, {'eva@pine.studio': {role: 'admin'}}, undefined],
    ['has nobody else there', {}, {}, undefined],
    ['would lose a balance', {invoice: {bankAccount: {stripeConnectAccountBalance: 5}}}, {}, 'workspace.common.deleteWithBalance'],
    ['would leave a debt', {workspaceAccountID: 8}, {}, 'workspace.common.deleteWithCardBalance'],
] as const)('says why somebody who %s can not close their account', (_who, fields, others, key) => {
    const employeeList = {[ME]: {}, ...others};
    const reason = findReasonToStay([{...policy, role: 'admin', ...fields, employeeList}], ME);
    // Without a key both sides are undefined, which means that no reason was found.
    expect(reason?.prompt).toBe(key && translateLocal(key, {workspaceName: 'Pine'}));
});

// A company's name comes from the first part of its domain, so mail.pine.studio gives "Mail". For
// a public domain the display name is used, or the part before the @ when the display name is just
// the login. A further workspace takes the highest number found for the same name plus one, so 3
// leads to 4, while the numbers of "Oak" do not count for "Pine".
test.each([
    ['a company', 'jo@mail.pine.studio', [], "Mail's Workspace"],
    ['somebody without one', 'jo@gmail.com', [], "Jo Day's Workspace"],
    ['somebody who gave no name', 'sam@gmail.com', [], "Sam's Workspace"],
    ['a second workspace', ME, ["Pine's Workspace"], "Pine's Workspace 1"],
    ['a fifth', ME, ["Pine's Workspace 3", "Old pine's workspace"], "Pine's Workspace 4"],
    ['another company', ME, ["Oak's Workspace 3"], "Pine's Workspace"],
    ['no address', 'jo', [], ''],
])('names the workspace of %s', async (_who, login, names, expected) => {
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {
        2: {accountID: 2, login: 'jo@gmail.com', displayName: 'jo Day'},
        3: {accountID: 3, login: 'sam@gmail.com', displayName: 'sam@gmail.com'},
    });
    await Promise.all(names.map((name, index) => Lodex.set(`policy_${index}`, {...policy, name})));
    expect(generateDefaultWorkspaceName(login)).toBe(expected);
});

// A name made in any supported language must be recognised while the user's own language is
// English: number 2 in each of them leads to 3.
test.each(SORTED_LOCALES)('counts on from a workspace that was named in %s', async (locale) => {
    const {workspace} = await loaders[locale].all();
    await Lodex.set('policy_0', {...policy, name: workspace.new.workspaceName({userName: 'Pine', workspaceNumber: 2})});
    expect(generateDefaultWorkspaceName(ME)).toBe("Pine's Workspace 3");
});

test('counts the characters of names as people do, and keeps names apart', () => {
    // A palm takes two UTF-16 units, so a hundred of them have a `length` of 200 but must still
    // fit the limit of 100.
    const palms = (count: number) => '🌴'.repeat(count);
    const categories = {'Food &amp; drink': {name: 'Food &amp; drink', enabled: true}};
    expect([getWorkspaceNameError(palms(100)), getWorkspaceNameError(palms(101)), getWorkspaceNameError('  ')]).toEqual([
        undefined,
        expect.stringContaining('101'),
        translateLocal('workspace.editor.nameIsRequiredError'),
    ]);
    // Typed names are trimmed and compared with the stored ones regardless of HTML escaping. The
    // third argument below is the category's present name, which may be kept without clashing with
    // itself.
    expect(getCategoryNameError(' Food & drink ', categories)).toBe(translateLocal('workspace.categories.existingCategoryError'));
    expect(getCategoryNameError('Food & drink', categories, 'Food &amp; drink')).toBeUndefined();
    expect(getCategoryNameError('__proto__', categories)).toBe(translateLocal('workspace.categories.invalidCategoryName'));
    // Stored tags escape their colons, so the typed "A:B" has to match the stored form with a
    // backslash.
    expect(getTagNameError('A:B', [String.raw`A\:B`])).toBe(translateLocal('workspace.tags.existingTagError'));
});

test('knows the last choice that members have', () => {
    // C is enabled but about to be deleted, so it does not count as a choice. That leaves A as the
    // last one until D is added.
    const codes = {A: {enabled: true}, B: {enabled: false}, C: {enabled: true, pendingAction: 'delete'}};
    expect([isLastEnabled(codes, ['A']), isLastEnabled(codes, ['B']), isLastEnabled({...codes, D: {enabled: true}}, ['A'])]).toEqual([
        true,
        false,
        false,
    ]);
});

test('leaves out members who were not added, and those who go when asked', async () => {
    await Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {
        1: {accountID: 1, login: 'a'},
        2: {accountID: 2, login: 'b'},
        3: {accountID: 3, login: 'c'},
    });
    const members = {a: {}, b: {errors: {1: 'no'}}, c: {pendingAction: 'delete'}, stranger: {}} as const;
    // By default a member with errors is left out and one being removed stays. The two flags in
    // the next call turn both around. The stranger is missing either way, having no personal
    // details that would give an account ID.
    expect(getMemberAccountIDsForWorkspace(members)).toEqual({a: 1, c: 3});
    expect(getMemberAccountIDsForWorkspace(members, true, false)).toEqual({a: 1, b: 2});
});

// An explicit `role: undefined` overrides the role of the shared policy. Without a role a
// workspace is hidden, unless a request to join it is pending.
test.each([
    ['a workspace of the user', {}, true],
    ['a personal one', {type: 'personal'}, false],
    ['one that the user has asked to join', {role: undefined, isJoinRequestPending: true}, true],
    ["somebody else's", {role: undefined}, false],
    ['one that goes', {pendingAction: 'delete'}, false],
] as const)('lists %s: %o', (_what, fields, isShown) => {
    expect(shouldShowPolicy({...policy, ...fields} as Policy, false, ME)).toBe(isShown);
});
