// @vitest-environment node
import {beforeAll, describe, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {updateMoneyRequestCategory, updateMoneyRequestTag, updateMoneyRequestTaxRate} from '@src/libs/actions/expenses/edit';
import {openApp, reconnectApp} from '@src/libs/actions/platform/App';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {applyNews} from '@src/libs/server/ServerUpdates/applyNews';
import {startDerivedValues} from '@src/libs/store/DerivedValues';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getCategoryNameError, getPolicy, getTagLists, hasDependentTags} from '@src/libs/workspaces/PolicyUtils';
import {getNextTaxCode, validateTaxName} from '@src/libs/workspaces/TaxUtils';
import * as actions from '..';
import {createChat} from '../../../../../service/chats/chats';
import {TestClient} from '../../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {testWholeActions} from '../../../../../tests/wholeAction';

// With the module mocked, nothing is saved to disk. The mock only records its arguments, from
// which `download` below repeats the request itself.
vi.mock('@src/libs/files/fileDownload');

/**
 * Each test but the first works on this one workspace and leaves its changes there for the next.
 * Names such as 'Job', 'Solo' or 'id_MEAL' come from earlier tests, so the order matters and a
 * single test may not pass when run alone.
 */
const ID = '7A10C0FFEE0D1E01';
const ADMINS_ROOM = '4100000000000009';
/** Box & Tape, of "Office supplies" and "Office move", on an open report. */
const EXPENSE = '420000000000000202';

// One signed-in client serves all tests. Vitest runs the function returned from here after the
// last of them, which is how `stop` gets called.
beforeAll(async () => {
    const {stop} = await startSignedInClient();
    startDerivedValues();
    return stop;
});

/**
 * These getters read the cache anew on each call. A value kept in a constant would show the state
 * before the action.
 */
const categories = () => Lodex.getCached(`policyCategories_${ID}`) ?? {};
const lists = () => getTagLists(Lodex.getCached(`policyTags_${ID}`));
/**
 * The result is undefined, not an empty list, when the cache holds no entry for the expense. A
 * check with `not.toContain` then needs a fallback to `[]`.
 */
const violations = () => Lodex.getCached(`transactionViolations_${EXPENSE}`)?.map(({name}) => name);
/**
 * Returns a function, so the cache is read when a step is checked and not when the table of steps
 * is built, at which time nothing has run yet.
 */
const hasCategory = (name: string, fields: object) => () => expect(categories()[name]).toMatchObject(fields);
/**
 * Looks in the first list only. The name has to be the stored key, in which a colon is escaped.
 */
const hasTag = (name: string, fields: object) => () => expect(lists()[0]?.tags[name]).toMatchObject(fields);
const dialog = () => Lodex.getCached(WINDOW_KEYS.IMPORTED_SPREADSHEET)?.importFinalModal;

/** The file that the service answers a download with. */
async function download(start: () => void): Promise<string> {
    // The mock's last call is read right after this without waiting, so `start` has to reach
    // `fileDownload` synchronously. Otherwise the call of an earlier download would be taken.
    start();
    // The address is the first argument and the form data the fifth; the three between them are
    // skipped.
    const [url = '', , , , body] = vi.mocked(fileDownload).mock.lastCall ?? [];
    return (await fetch(url, {method: 'POST', body})).text();
}

// Creation and renaming both wait offline, and only the renaming is refused. Undoing it has to put
// back the one category name without dropping the merchant groups that came with the new
// workspace.
test('a refused new name of a category leaves a new workspace its merchant groups', async () => {
    await setIsOffline(true);
    const {policyID} = actions.createWorkspace({policyName: 'Groups'});
    await untilShown();
    const groupIDs = Object.keys(getPolicy(policyID)?.mccGroup ?? {});
    actions.renamePolicyCategory(policyID, 'Travel', 'Trips');
    // Set before the client goes online, as the waiting requests are sent then. The filter by
    // command lets the creation of the workspace through.
    const stopRefusing = getService().faults.fail({jsonCode: 403}, {command: 'RenameWorkspaceCategory'});
    await setIsOffline(false);
    await untilAnswered();
    stopRefusing();
    // Comparing the keys shows whether a group got lost or was added. The next check shows that
    // 'taxi' is back at 'Travel' instead of 'Trips'.
    expect(Object.keys(getPolicy(policyID)?.mccGroup ?? {})).toEqual(groupIDs);
    expect(getPolicy(policyID)?.mccGroup?.taxi).toEqual({groupID: 'taxi', category: 'Travel'});
});

// The names go round in a circle: 'Office supplies', 'Things', 'Stuff' and back, and for the tag
// 'Office move', 'Attic', 'Roof' and back. Later tests thus find the names they expect.
test('an expense whose category and tag wait for new names breaks no rule, whatever changes meanwhile', async () => {
    const before = violations();
    const rename = async (category: [string, string], tag: [string, string]) => {
        actions.renamePolicyCategory(ID, ...category);
        actions.renamePolicyTag(ID, ...tag);
        await untilShown();
    };
    await setIsOffline(true);
    await rename(['Office supplies', 'Things'], ['Office move', 'Attic']);
    await rename(['Things', 'Stuff'], ['Attic', 'Roof']);
    // Changes the workspace while the names are still waiting. The violations must come out the
    // same although the expense's own category and tag have been renamed twice by then.
    actions.setPolicyRequiresTag(ID, true);
    await untilShown();
    expect(violations()).toEqual(before);
    await rename(['Stuff', 'Office supplies'], ['Roof', 'Office move']);
    actions.setPolicyRequiresTag(ID, false);
    await setIsOffline(false);
    await untilAnswered();
    expect(violations()).toEqual(before);
});

describe('categories', () => {
    // The steps build on each other. The hint 'Where?' is expected again when descriptions become
    // required, and 'Supplies' can be deleted only because a step before has given 'Office
    // supplies' that name.
    testWholeActions([
        {
            name: 'a new one',
            // Every plain object inherits a property called `constructor`. A lookup that doesn't
            // ask for own properties would find a function there and take the category for an
            // existing one.
            run: () => actions.createPolicyCategory(ID, 'constructor'),
            shows: hasCategory('constructor', {enabled: true}),
            dismiss: () => actions.clearCategoryErrors(ID, 'constructor'),
        },
        {
            name: 'disabling one in use',
            // The expense uses this category, so disabling it has to show up as a violation on the
            // expense and not just in the list.
            run: () => actions.setWorkspaceCategoryEnabled(ID, ['Office supplies'], false),
            shows: () => expect(violations()).toContain('categoryOutOfPolicy'),
        },
        {
            name: 'not requiring one',
            run: () => actions.setWorkspaceRequiresCategory(ID, false),
            accepted: () => expect(violations()).not.toContain('categoryOutOfPolicy'),
        },
        {
            name: 'a GL code',
            // The code has to stay text: as a number, '007' would become 7.
            run: () => actions.setPolicyCategoryGLCode(ID, 'Lodging', '007'),
            shows: hasCategory('Lodging', {'GL Code': '007'}),
        },
        {
            name: 'a first payroll code',
            run: () => actions.setPolicyCategoryPayrollCode(ID, 'Lodging', 'P1'),
            shows: hasCategory('Lodging', {'Payroll Code': 'P1'}),
            dismiss: () => actions.clearCategoryErrors(ID, 'Lodging'),
        },
        {
            name: 'a hint',
            run: () => actions.setWorkspaceCategoryDescriptionHint(ID, 'Lodging', 'Where?'),
            shows: hasCategory('Lodging', {commentHint: 'Where?'}),
        },
        {
            name: 'requiring descriptions',
            // Also expects the hint of the step before, since switching this on must not wipe
            // `commentHint`.
            run: () => actions.setPolicyCategoryDescriptionRequired(ID, 'Lodging', true),
            shows: hasCategory('Lodging', {areCommentsRequired: true, commentHint: 'Where?'}),
        },
        {
            name: 'a limit',
            // The amount is typed as text in whole units and stored in hundredths: '12.5' becomes
            // 1250.
            run: () => actions.setPolicyCategoryMaxAmount(ID, 'Lodging', '12.5', 'daily'),
            shows: hasCategory('Lodging', {maxExpenseAmount: 1250}),
        },
        {
            name: 'no limit',
            run: () => actions.setPolicyCategoryMaxAmount(ID, 'Lodging', '', 'expense'),
            // Having no limit means that the field is absent. A 0 would be a limit of nothing.
            shows: () => expect(categories().Lodging?.maxExpenseAmount).toBeUndefined(),
        },
        {
            name: 'always a receipt',
            // Here 0 is a real setting, a receipt from the first cent on, and must not be treated
            // as unset. The next step tells the two apart by expecting undefined.
            run: () => actions.setPolicyCategoryReceiptsRequired(ID, 'Lodging', 0),
            shows: hasCategory('Lodging', {maxAmountNoReceipt: 0}),
        },
        {
            name: 'the usual receipts',
            run: () => actions.removePolicyCategoryReceiptsRequired(ID, 'Lodging'),
            shows: () => expect(categories().Lodging?.maxAmountNoReceipt).toBeUndefined(),
        },
        {name: 'a tax', run: () => actions.setPolicyCategoryTax(ID, 'Office supplies', 'id_STANDARD'), isSilent: true},
        {name: 'an approver', run: () => actions.setPolicyCategoryApprover(ID, 'Office supplies', loginOf('david')), isSilent: true},
        {
            name: 'renaming one',
            run: () => actions.renamePolicyCategory(ID, 'Office supplies', 'Supplies'),
            // The tax and approver steps ran on 'Office supplies' just before, so the new name has
            // to reach the rules and the merchant group as well. `toMatchObject` compares the
            // lengths of arrays: there must be exactly one approval rule and two expense rules, of
            // which the first may be anything.
            shows: () => {
                const about = {applyWhen: [{value: 'Supplies'}]};
                expect(getPolicy(ID)).toMatchObject({
                    rules: {approvalRules: [about], expenseRules: [{}, about]},
                    mccGroup: {mail: {category: 'Supplies'}},
                });
            },
            accepted: () => {
                expect(Lodex.getCached(`transactions_${EXPENSE}`)?.category).toBe('Supplies');
                expect(Object.values(getAllReportActions(ADMINS_ROOM))).toContainEqual(
                    expect.objectContaining({
                        actionName: 'POLICYCHANGELOG_SET_CATEGORY_NAME',
                        originalMessage: {oldName: 'Office supplies', newName: 'Supplies'},
                    }),
                );
            },
        },
        {
            name: 'deleting one',
            run: () => actions.deleteWorkspaceCategories(ID, ['Supplies']),
            // The approval rule for the category goes with it. The empty array also says that the
            // list of rules itself is still there.
            accepted: () => expect([categories().Supplies, getPolicy(ID)?.rules?.approvalRules]).toEqual([undefined, []]),
        },
        {
            name: 'switching off',
            run: () => actions.enablePolicyCategories(ID, false),
            shows: hasCategory('Lodging', {enabled: false}),
            isSilent: true,
        },
        {
            name: 'switching on',
            run: () => actions.enablePolicyCategories(ID, true),
            // 'Parking' stays off, which shows that switching the feature on doesn't simply enable
            // every category.
            accepted: () => expect([categories().Lodging?.enabled, categories().Parking?.enabled]).toEqual([true, false]),
            isSilent: true,
        },
        {
            name: 'switching off and on again',
            // 'Airfare' is disabled by itself before the whole feature goes off, so it must not
            // come back with it. 'Lodging' goes from on to off to on, while 'Airfare' stays off
            // throughout. The waits let each action start from the result of the one before.
            run: async () => {
                actions.setWorkspaceCategoryEnabled(ID, ['Airfare'], false);
                await untilShown();
                actions.enablePolicyCategories(ID, false);
                await untilShown();
                actions.enablePolicyCategories(ID, true);
            },
            shows: () => expect(['Lodging', 'Parking', 'Airfare'].map((name) => categories()[name]?.enabled)).toEqual([true, false, false]),
        },
    ]);

    test('a first change of the list completes the task of setting categories up', async () => {
        const task = {type: 'task', managerID: 5101, ownerAccountID: 5101, parentReportID: ADMINS_ROOM};
        // The task is made directly at the service, so the client knows nothing of it until
        // `openApp` has fetched it.
        const {result: reportID} = getService().world.change((change) => createChat(change, {people: [5101], fields: task}));
        await openApp();
        await untilAnswered();
        // Ties the task to setting categories up. It has to be in place before the category is
        // created, as that change is the one that completes the task.
        await Lodex.merge('nvp_introSelected', {setupCategories: reportID});
        actions.createPolicyCategory(ID, 'Boats');
        await untilAnswered();
        // Compares the client's copy with the service's, so a completion that is only shown
        // locally would fail.
        expect([getReport(reportID)?.statusNum, getService().world.report(reportID)?.statusNum]).toEqual([3, 3]);
    });

    test('an import counts each name once, and the export has it', async () => {
        const row = {name: 'Café, "hot"', enabled: false, 'GL Code': '007'};
        // The same row is given twice and must count as one category in the dialog.
        actions.importPolicyCategories(ID, [row, row, {name: '', enabled: true}]);
        await untilAnswered();
        expect(dialog()?.promptKeyParams).toEqual({categories: 1});
        // The comma and the quotation marks in the name force CSV quoting: the field is wrapped in
        // quotes and each inner quote is doubled. `toContain` is used because the workspace has
        // other categories in the export too.
        expect(await download(() => actions.downloadCategoriesCSV(ID, vi.fn()))).toContain('"Café, ""hot""",false,007,\r\n');
    });
});

describe('tags', () => {
    testWholeActions([
        {
            name: 'a new one',
            // A colon separates the levels of a tag, as in 'Norge:Oslo', so one inside a name is
            // stored with a backslash. The tag is created as '10:30', but it is looked up and
            // dismissed by its stored key.
            run: () => actions.createPolicyTag(ID, '10:30'),
            shows: hasTag(String.raw`10\:30`, {enabled: true}),
            dismiss: () => actions.clearPolicyTagErrors(ID, String.raw`10\:30`),
        },
        {name: 'requiring one', run: () => actions.setPolicyRequiresTag(ID, true), shows: () => expect(lists()[0]?.required).toBe(true)},
        {name: 'a first GL code', run: () => actions.setPolicyTagGLCode(ID, 'Studio', 0, '9'), shows: hasTag('Studio', {'GL Code': '9'})},
        {name: 'an approver', run: () => actions.setPolicyTagApprover(ID, 'Office move', loginOf('david')), isSilent: true},
        {
            name: 'renaming one',
            run: () => actions.renamePolicyTag(ID, 'Office move', 'Loft'),
            shows: () => {
                // The only approval rule left is the one for this tag, because deleting the
                // category 'Supplies' emptied the list before.
                expect(getPolicy(ID)?.rules?.approvalRules).toMatchObject([{applyWhen: [{value: 'Loft'}]}]);
                expect(violations() ?? []).not.toContain('tagOutOfPolicy');
            },
            accepted: () => expect(Lodex.getCached(`transactions_${EXPENSE}`)?.tag).toBe('Loft'),
        },
        {
            name: 'disabling one in use',
            run: () => actions.setWorkspaceTagEnabled(ID, ['Loft'], false),
            shows: () => expect(violations()).toContain('tagOutOfPolicy'),
        },
        {
            name: 'an optional list',
            run: () => actions.setPolicyTagsRequired(ID, false, 0),
            // The requirement is taken off the list at index 0, and the workspace's own
            // `requiresTag` has to follow.
            shows: () => expect(getPolicy(ID)?.requiresTag).toBe(false),
            dismiss: () => actions.clearPolicyTagListErrors(ID, 0),
        },
        {
            name: 'required lists',
            run: () => actions.setWorkspaceTagRequired(ID, [0], true),
            shows: () => expect(lists()[0]?.required).toBe(true),
        },
        {
            name: 'renaming the list',
            run: () => actions.renamePolicyTagList(ID, 'Project', 'Job'),
            shows: () => expect(lists().map(({name}) => name)).toEqual(['Job']),
        },
        {
            name: 'deleting one',
            run: () => actions.deletePolicyTags(ID, ['Loft']),
            accepted: () => expect(lists()[0]?.tags.Loft).toBeUndefined(),
        },
        {name: 'switching off', run: () => actions.enablePolicyTags(ID, false), shows: hasTag('Studio', {enabled: false}), isSilent: true},
        {name: 'switching on', run: () => actions.enablePolicyTags(ID, true), accepted: hasTag('Studio', {enabled: true}), isSilent: true},
        {
            name: 'switching off and on again',
            // Makes `requiresTag` true first, so the check at the end can tell whether switching
            // off and on brings the requirement back along with the tags.
            prepare: () => actions.setPolicyRequiresTag(ID, true),
            run: async () => {
                actions.enablePolicyTags(ID, false);
                await untilShown();
                actions.enablePolicyTags(ID, true);
            },
            shows: () => expect([getPolicy(ID)?.requiresTag, lists()[0]?.tags.Studio?.enabled]).toEqual([true, true]),
            isSilent: true,
        },
    ]);

    // The first three changes are made while the list is still called 'Job', and the fourth
    // renames it before any of them is sent. They must still end up in the list now named 'Work'.
    test('changes of tags that wait while their list gets another name leave no mark', async () => {
        await setIsOffline(true);
        const steps = [
            () => actions.createPolicyTag(ID, 'Attic'),
            () => actions.renamePolicyTag(ID, 'Attic', 'Roof'),
            () => actions.deletePolicyTags(ID, ['Studio']),
            () => actions.renamePolicyTagList(ID, 'Job', 'Work'),
        ];
        for (const step of steps) {
            step();
            await untilShown();
        }
        await setIsOffline(false);
        await untilAnswered();
        expect([lists()[0]?.tags.Roof?.enabled, lists()[0]?.tags.Studio]).toEqual([true, undefined]);
        // Searches the whole structure for pending marks at any depth, be it on a list, a tag or a
        // single field. The quotes in the pattern limit it to complete strings.
        expect(JSON.stringify(lists())).not.toMatch(/"(add|update|delete)"/);
    });

    test('one list goes in and out', async () => {
        // Empties the list first, so the exact comparisons below see nothing but the imported tag.
        actions.deletePolicyTags(ID, Object.keys(lists()[0]?.tags ?? {}));
        await untilAnswered();
        actions.importPolicyTags(ID, [{name: 'A:B', enabled: true, 'GL Code': '01'}]);
        await untilAnswered();
        // The name is escaped on the way in, and the export below gives it back as 'A:B'.
        expect(Object.keys(lists()[0]?.tags ?? {})).toEqual([String.raw`A\:B`]);
        expect(await download(() => actions.downloadTagsCSV(ID, vi.fn()))).toBe('Name,Enabled,GL Code\r\nA:B,true,01\r\n');
    });

    // Passes the sheet as a base64 data address, which keeps letters such as 'ø' and line breaks
    // intact. It waits for the answer, so callers can check the result at once. The flag says
    // independent, hence callers that think in terms of dependent lists negate it.
    const importLevels = async (sheet: string, isImportingIndependentMultiLevelTags: boolean, isGLAdjacent = true) => {
        const fileURI = `data:text/csv;base64,${Buffer.from(sheet).toString('base64')}`;
        await actions.importMultiLevelTags(ID, {fileURI, isImportingIndependentMultiLevelTags, isGLAdjacent});
        await untilAnswered();
    };

    test('dependent levels come out as they went in', async () => {
        // The apostrophe before -1 keeps a spreadsheet from reading the value as a formula. It
        // isn't part of the code: '-1' is stored, and the export has to add the apostrophe again.
        const sheet = "Land,Land GL Code,City,City GL Code\r\nNorge,007,Tromsø,'-1\r\nNorge,007,Ål,2\r\nSverige,008,Ål,3\r\n";
        await importLevels(sheet, false);
        expect(hasDependentTags(getPolicy(ID), Lodex.getCached(`policyTags_${ID}`))).toBe(true);
        // 'Ål' stands under two countries but is one entry with two parents. The export must still
        // write two rows with their own GL codes, 2 and 3.
        expect(lists()[1]?.tags).toMatchObject({Tromsø: {'GL Code': '-1'}, Ål: {parentTags: ['Norge', 'Sverige']}});
        const getCopy = () => download(() => actions.downloadMultiLevelTagsCSV(ID, vi.fn(), true));
        expect(await getCopy()).toBe(sheet);
        actions.setPolicyTagGLCode(ID, 'Tromsø', 1, '9');
        await untilAnswered();
        // Only the row of 'Tromsø' may differ, and '9' needs no apostrophe.
        expect(await getCopy()).toBe(sheet.replace("'-1", '9'));
    });

    test.each([true, false])('the copy of lists, dependent %s, brings back what was required and disabled', async (isDependent) => {
        await importLevels('Land,City\nNorge,Oslo\nNorge,Ål\nDanmark,Ribe\n', !isDependent, false);
        // Leaves 'Land' and 'City' with opposite settings, so a copy that mixed the two lists up
        // would be noticed.
        actions.setWorkspaceTagRequired(ID, [1], !isDependent);
        actions.setWorkspaceTagEnabled(ID, ['Oslo'], false, 1);
        await untilAnswered();
        // Reads what the service has stored and not the client's cache, so the comparison covers
        // what was really saved.
        const getStored = () => getService().world.shared(`policyTags_${ID}`);
        const before = getStored();
        const copy = await download(() => actions.downloadMultiLevelTagsCSV(ID, vi.fn(), isDependent));
        // Replaces both lists by unrelated ones. Whatever is there after the next import can then
        // come only from the copy.
        await importLevels('Other,List\nA,B\n', true, false);
        // Rewrites the copy the way a German spreadsheet program saves it, with other words for
        // true and false and with semicolons. The import has to understand both.
        await importLevels(copy.replaceAll('false', 'FALSCH').replaceAll('true', 'WAHR').replaceAll(',', ';'), !isDependent);
        expect(getStored()).toEqual(before);
        // Makes sure that the state compared above held the settings in question. Two equal states
        // without them would prove little.
        expect(before).toMatchObject({
            Land: {required: isDependent},
            City: {required: !isDependent, tags: {Oslo: {enabled: false}, Ribe: {enabled: true}}},
        });
    });

    test.each([true, false])('other lists leave it at whether members must tag all expenses: %s', async (isRequired) => {
        actions.setPolicyRequiresTag(ID, isRequired);
        await untilAnswered();
        // The value in the list's name makes the lists of the two rounds differ, so each import
        // brings in a list that wasn't there.
        await importLevels(`Region,Team ${isRequired}\nNorth,Design\n`, true, false);
        // Three entries are expected: the workspace's setting followed by `required` of each list.
        // This also checks that there are exactly two lists.
        expect([getPolicy(ID)?.requiresTag, ...lists().map(({required}) => required)]).toEqual([isRequired, isRequired, isRequired]);
    });

    test('a merged cell counts for all its rows, and empty columns make no lists', async () => {
        // In the third line Land and City are blank, so 'Torggata' belongs to 'Norge:Oslo' from
        // the line above. The fourth has a new City under the same 'Norge' and no Street, so it
        // adds 'Ål' alone. The columns without a heading hold no values and give no lists.
        await importLevels('Land,,City,Street,,\nNorge,,Oslo,Bygdøy,,\n,,,Torggata,,\n,,Ål,,,\n', false, false);
        expect(lists().map(({name, tags}) => [name, Object.values(tags).map((tag) => [tag.name, ...(tag.parentTags ?? [])])])).toEqual([
            ['Land', [['Norge']]],
            [
                'City',
                [
                    ['Oslo', 'Norge'],
                    ['Ål', 'Norge'],
                ],
            ],
            [
                'Street',
                [
                    ['Bygdøy', 'Norge:Oslo'],
                    ['Torggata', 'Norge:Oslo'],
                ],
            ],
        ]);
        // A blank City next to a new Land isn't a merged cell: 'Oslo' belongs to 'Norge', so
        // 'Algade' has no parent under 'Danmark'. The whole import fails, and not even 'Danmark'
        // is added.
        await importLevels('Land,City,Street\nNorge,Oslo,Torggata\nDanmark,,Algade\n', false, false);
        expect([dialog()?.titleKey, lists()[0]?.tags.Danmark]).toEqual(['spreadsheet.importFailedTitle', undefined]);
        // Leaves the two lists 'Land' and 'City', which the next two tests count on.
        await importLevels('Land,City\nNorge,Oslo\n', false, false);
    });

    test.each([undefined, 'data:text/csv,'])('a file at %s ends in the dialog of failure, and the lists stay', async (fileURI) => {
        // Clears the dialog of the import before. Otherwise the second round would pass on the
        // failure title left by the first.
        await Lodex.set(WINDOW_KEYS.IMPORTED_SPREADSHEET, null);
        await actions.importMultiLevelTags(ID, {fileURI});
        await untilAnswered();
        expect([dialog()?.titleKey, lists().length]).toEqual(['spreadsheet.importFailedTitle', 2]);
    });

    // The rows depend on their order. The blank name is refused and leaves 'Land' and 'City' in
    // place, then 'Solo' replaces both by a single list, which later tests use at index 0.
    test.each([
        [' ', ['Land', 'City']],
        ['Solo', ['Tag']],
    ])('one list of "%s" takes the place of several only if it is accepted', async (name, listNames) => {
        actions.importPolicyTags(ID, [{name, enabled: true}]);
        await untilAnswered();
        expect(lists().map((list) => list.name)).toEqual(listNames);
        expect(getPolicy(ID)?.hasMultipleTagLists).toBe(listNames.length > 1);
    });
});

// The last column is what remains of 'Short'. It is undefined where only 'Brief' was changed
// offline, as the other admin's removal then simply applies. Where both were switched off, 'Short'
// stays visible with an error just like 'Brief'.
test.each([
    [
        'renamed',
        () => {
            actions.renamePolicyCategory(ID, 'Brief', 'Lasting');
            actions.renamePolicyTag(ID, 'Brief', 'Lasting');
        },
        undefined,
    ],
    [
        'given a GL code',
        () => {
            actions.setPolicyCategoryGLCode(ID, 'Brief', '7');
            actions.setPolicyTagGLCode(ID, 'Brief', 0, '7');
        },
        undefined,
    ],
    [
        'switched off',
        () => {
            actions.setWorkspaceCategoryEnabled(ID, ['Brief', 'Short'], false);
            actions.setWorkspaceTagEnabled(ID, ['Brief', 'Short'], false);
        },
        {name: 'Short', errors: {}},
    ],
])('a category and a tag %s offline, and removed by somebody else meanwhile, go with their error', async (_change, change, short) => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await tomas.send('CreateWorkspaceCategories', {policyID: ID, categories: JSON.stringify([{name: 'Brief'}, {name: 'Short'}])});
    await tomas.send('CreatePolicyTag', {policyID: ID, tagListIndex: 0, tags: JSON.stringify([{name: 'Brief'}, {name: 'Short'}])});
    // The names were added by another client, so this one has to fetch them before it goes offline
    // and changes them.
    await openApp();
    await untilAnswered();
    await setIsOffline(true);
    change();
    await untilShown();
    const news = await Promise.all([
        tomas.send('DeleteWorkspaceCategories', {policyID: ID, categories: JSON.stringify(['Brief', 'Short'])}),
        tomas.send('DeletePolicyTags', {policyID: ID, tagListIndex: 0, tags: JSON.stringify(['Brief', 'Short'])}),
    ]);
    // This client hears of it first, and of its own changes later.
    await applyNews({updates: news.flatMap(({lodexData}) => lodexData), isForAnother: () => false});
    await setIsOffline(false);
    await untilAnswered();
    // Gives six entries, 'Brief', 'Short' and 'Lasting' first for categories and then for tags.
    // 'Lasting' must be missing in each case, since a refused renaming may leave nothing under the
    // new name.
    const find = () => [categories(), lists()[0]?.tags ?? {}].flatMap(({Brief, Short, Lasting}) => [Brief, Short, Lasting]);
    expect(find()).toMatchObject([{name: 'Brief', errors: {}}, short, undefined, {name: 'Brief', errors: {}}, short, undefined]);
    for (const name of ['Brief', 'Short']) {
        // Runs for 'Short' too where it is already gone. Dismissing an error there must not bring
        // an entry back.
        actions.clearCategoryErrors(ID, name);
        actions.clearPolicyTagErrors(ID, name);
    }
    await untilShown();
    expect(find().filter(Boolean)).toEqual([]);
});

// The waiting change was made while the list had its old name. If it were stored under that name,
// a second list would appear beside the renamed one.
test.each([
    ['new', () => actions.createPolicyTag(ID, 'Dock')],
    ['switched off', () => actions.setWorkspaceTagEnabled(ID, ['Solo'], false)],
])('a tag that is %s offline makes no second list of the one that another admin has renamed meanwhile', async (change, run) => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await setIsOffline(true);
    run();
    await untilShown();
    // The list is named after the case, so the second round starts with a list called 'new' and
    // ends with 'switched off'.
    const {lodexData} = await tomas.send('RenamePolicyTaglist', {policyID: ID, tagListIndex: 0, newName: change});
    await applyNews({updates: lodexData, isForAnother: () => false});
    await setIsOffline(false);
    await untilAnswered();
    expect(lists().map(({name}) => name)).toEqual([change]);
});

test.each([
    ['that one too', 'Brief'],
    ['another one', 'Short'],
])('a name that a category and a tag get offline stays where somebody else has given it to %s meanwhile', async (_which, theirs) => {
    // The new name contains `theirs` and so differs between the rounds: 'Brief alike', then 'Short
    // alike'. The second round doesn't meet the result of the first.
    const [mine, name] = ['Brief', `${theirs} alike`];
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    const added = JSON.stringify([{name: 'Brief'}, {name: 'Short'}]);
    await tomas.send('CreateWorkspaceCategories', {policyID: ID, categories: added});
    await tomas.send('CreatePolicyTag', {policyID: ID, tagListIndex: 0, tags: added});
    await openApp();
    await untilAnswered();
    // A client that starts offline asks for news before it sends what is changed there.
    await setIsOffline(true);
    reconnectApp();
    actions.renamePolicyCategory(ID, mine, name);
    actions.renamePolicyTag(ID, mine, name);
    await untilShown();
    await tomas.send('RenameWorkspaceCategory', {policyID: ID, categories: JSON.stringify({[theirs]: name})});
    await tomas.send('RenamePolicyTag', {policyID: ID, tagListIndex: 0, oldName: theirs, newName: name});
    await setIsOffline(false);
    await untilAnswered();
    // Gives a pair for categories and one for tags: the entry under the old name and the one under
    // the new.
    const find = () => [categories(), lists()[0]?.tags ?? {}].map((codes) => [codes[mine], codes[name]]);
    // The old name comes back with an error, while the new one is enabled because it now belongs
    // to the other admin's entry. Undoing the refused renaming must not take that away.
    const refused = [
        {name: mine, errors: {}},
        {name, enabled: true},
    ];
    expect(find()).toMatchObject([refused, refused]);
    for (const shown of [mine, name]) {
        actions.clearCategoryErrors(ID, shown);
        actions.clearPolicyTagErrors(ID, shown);
    }
    await untilShown();
    // If the other admin renamed 'Brief' itself, nothing is left under that name once the error is
    // dismissed. If it was 'Short', 'Brief' still exists and stays. The new name survives the
    // dismissal in both cases.
    const left = [theirs === mine ? undefined : {name: mine}, {name, enabled: true}];
    expect(find()).toMatchObject([left, left]);
});

test('a category, a tag and a tax rate that were refused are made under the same names at the second try', async () => {
    const taxes = () => getPolicy(ID)?.taxRates?.taxes;
    const create = () => {
        actions.createPolicyCategory(ID, 'Quays');
        actions.createPolicyTag(ID, 'Quays');
        // The code is derived from the name and the rates at hand. On the second try the refused
        // 'id_QUAYS' is still among them, and it has to be reused instead of giving 'id_QUAYS_1'.
        actions.createPolicyTax(ID, {name: 'Quays', value: '7%', code: getNextTaxCode('Quays', taxes())});
    };
    // Reduces the category, the tag and the tax rate to pairs of pending action and whether there
    // is an error, so one expected pair can be compared with all three.
    const states = () =>
        [categories().Quays, lists()[0]?.tags.Quays, taxes()?.id_QUAYS].map((entry) => [entry?.pendingAction, !!entry?.errors]);
    const all = (pendingAction: string | undefined, hasErrors: boolean) => states().map(() => [pendingAction, hasErrors]);
    // Has no filter by command, unlike the refusal in the first test, so it hits all three
    // creations.
    const stopRefusing = getService().faults.fail({jsonCode: 403});
    create();
    await untilAnswered();
    stopRefusing();
    expect(states()).toEqual(all('add', true));
    // The refused entries are still listed with their errors, yet their names must count as free,
    // or a second try would be impossible.
    expect([getCategoryNameError('Quays', categories()), validateTaxName(getPolicy(ID), {name: 'Quays'}).name]).toEqual([
        undefined,
        undefined,
    ]);
    // Being offline holds the second try in the waiting state, where it can be seen that the old
    // errors are gone before any answer arrives.
    await setIsOffline(true);
    create();
    await untilShown();
    expect(states()).toEqual(all('add', false));
    await setIsOffline(false);
    await untilAnswered();
    expect(states()).toEqual(all(undefined, false));
    expect(taxes()).not.toHaveProperty('id_QUAYS_1');
});

test('a category, a tag and a tax rate that are chosen offline keep up with their names', async () => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // Fills in the workspace and the first list for each command. Parameters given by the caller
    // come last and win.
    const send = (command: string, parameters: Record<string, string>) =>
        tomas.send(command, {policyID: ID, tagListIndex: 0, ...parameters});
    const added = JSON.stringify([{name: 'First'}]);
    await send('CreateWorkspaceCategories', {categories: added});
    await send('CreatePolicyTag', {tags: added});
    await openApp();
    await untilAnswered();
    await setIsOffline(true);
    // These edits wait with the names known now. By the time they are sent, 'First' and 'id_FOOD'
    // no longer exist at the service.
    updateMoneyRequestCategory(EXPENSE, undefined, 'First');
    updateMoneyRequestTag(EXPENSE, undefined, 'First');
    updateMoneyRequestTaxRate({transactionID: EXPENSE, optimisticReportActionID: undefined, taxCode: 'id_FOOD', taxAmount: 0});
    // Two renamings in a row mean that following one step isn't enough: 'First' leads to 'Second',
    // and that to 'Third'.
    for (const [before, after] of [
        ['First', 'Second'],
        ['Second', 'Third'],
    ] as const) {
        await send('RenameWorkspaceCategory', {categories: JSON.stringify({[before]: after})});
        await send('RenamePolicyTag', {oldName: before, newName: after});
    }
    await send('UpdatePolicyTaxCode', {oldTaxCode: 'id_FOOD', newTaxCode: 'id_MEAL'});
    await setIsOffline(false);
    await untilAnswered();
    expect(Lodex.getCached(`transactions_${EXPENSE}`)).toMatchObject({category: 'Third', tag: 'Third', taxCode: 'id_MEAL'});
});

test('an expense keeps a category and a tag that are deleted, also where others had the same names before them', async () => {
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    const send = (command: string, parameters: Record<string, string>) =>
        tomas.send(command, {policyID: ID, tagListIndex: 0, ...parameters});
    // The first pass creates 'Once' and renames it to 'Twice'; the second creates a new 'Once' and
    // leaves it. The name is then both a former name of 'Twice' and the current name of another
    // entry.
    for (const isFormer of [true, false]) {
        await send('CreateWorkspaceCategories', {categories: JSON.stringify([{name: 'Once'}])});
        await send('CreatePolicyTag', {tags: JSON.stringify([{name: 'Once'}])});
        if (isFormer) {
            await send('RenameWorkspaceCategory', {categories: JSON.stringify({Once: 'Twice'})});
            await send('RenamePolicyTag', {oldName: 'Once', newName: 'Twice'});
        }
    }
    await openApp();
    await untilAnswered();
    updateMoneyRequestCategory(EXPENSE, undefined, 'Once');
    updateMoneyRequestTag(EXPENSE, undefined, 'Once');
    await untilAnswered();
    await send('DeleteWorkspaceCategories', {categories: JSON.stringify(['Once'])});
    await send('DeletePolicyTags', {tags: JSON.stringify(['Once'])});
    // Edits something else on the expense after the deletion. With the second 'Once' gone, the
    // earlier renaming would lead to 'Twice', but the expense has to keep 'Once' for both category
    // and tag.
    updateMoneyRequestTaxRate({transactionID: EXPENSE, optimisticReportActionID: undefined, taxCode: 'id_MEAL', taxAmount: 0});
    await untilAnswered();
    expect(Lodex.getCached(`transactions_${EXPENSE}`)).toMatchObject({category: 'Once', tag: 'Once'});
});
