// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {newConnection} from '../../../../service/commands/accounting/trialCompany';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered} from '../../../../tests/signedInClient';
import {expectWholeAction} from '../../../../tests/wholeAction';
import {CONNECTION_SETTINGS} from '@src/constants/connectionSettings';
import type {Setting} from '@src/constants/connectionSettings';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import * as NetSuite from '@src/libs/actions/accounting/NetSuiteActions';
import {updateSageIntacctUserDimension} from '@src/libs/actions/accounting/SageIntacctActions';
import {clearConnectionError, removePolicyConnection} from '@src/libs/actions/accounting/PolicyConnectionActions';
import {updateQuickbooksOnlineSyncTax} from '@src/libs/actions/accounting/QuickbooksOnlineActions';
import {createRequestedExpense} from '@src/libs/actions/expenses/create';
import {getReviewNavigationRoute, resolveDuplicates} from '@src/libs/actions/expenses/duplicates';
import {updateMoneyRequestTag} from '@src/libs/actions/expenses/edit';
import {sendTransactionMerge} from '@src/libs/actions/expenses/mergeTransaction';
import {initSplitExpenseItemData, updateSplitTransactions} from '@src/libs/actions/expenses/split';
import {splitBill} from '@src/libs/actions/expenses/splitBill';
import {updateXeroImportTrackingCategories, updateXeroMappings} from '@src/libs/actions/accounting/XeroActions';
import {clearSettingErrors} from '@src/libs/actions/accounting/settings';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {buildMergeDuplicatesParams} from '@src/libs/expenses/duplicates';
import {getMergeConflicts} from '@src/libs/expenses/merge';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getReport} from '@src/libs/reports/ReportUtils';
import {getPagesWithErrors} from '@src/libs/workspaces/getPagesWithErrors';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {present} from './entries';
import type {Entries, Entry, PageEntry} from './entries';
import {ENTRIES} from './useEntries';

/**
 * The workspace that these tests work on. They share it, so each begins with `connect`, which
 * replaces its connections.
 */
const HARBOR = '7A10C0FFEE0D1E01';

// The hook resolves to the `stop` function, and Vitest calls what a `beforeAll` hook returns once
// the tests are through.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Puts a fresh connection on the server's side, then lets the client fetch it. Waiting for the
 * answers matters: what follows reads the policy from the client.
 */
async function connect(name: ConnectionName) {
    const connections = {[name]: {...newConnection(name, loginOf('ilse')), lastSync: {successfulDate: new Date().toISOString()}}};
    // A merge leaves alone what it isn't told about, so `null` first clears the connections of an
    // earlier test. Merging the new one alone would mix it with their settings.
    getService().world.change((change) => [null, connections].forEach((value) => change.merge(`policy_${HARBOR}`, {connections: value})));
    reconnectApp();
    await untilAnswered();
}

/** Every entry that a user can reach now, by its place. */
function reachable(connection: ConnectionName): Map<string, Entry> {
    // Goes down the tree and joins the slugs to a place, such as `/export/out-of-pocket/type`.
    const walk = (entries: Entries | undefined, place: string): Array<[string, Entry]> =>
        present(entries).flatMap((entry) => {
            // Entries without a slug go by their label, so two of the same label in one list would
            // share a place, and the map would keep the later one.
            const here = `${place}/${'slug' in entry ? entry.slug : entry.label}`;
            // What lies in a page is always within reach, but what lies under a switch counts only
            // while it is on. Turning on a switch can therefore add places to the next call.
            return [[here, entry], ...(entry.kind === 'page' || (entry.kind === 'switch' && entry.isOn) ? walk(entry.entries, here) : [])];
        });
    // The policy is read anew on each call, so the entries show what the client holds at that
    // moment.
    const context = {
        policy: getPolicy(HARBOR)!,
        connection,
        translate: translateLocal,
        localeCompare: (a: string, b: string) => a.localeCompare(b),
        canUseNetSuiteUSATax: true,
    };
    // The walk starts with an empty place, which is why the places begin with a slash.
    return new Map(walk(ENTRIES[connection](context), ''));
}

/** The changes that an entry offers, each with what the entry must show afterwards. */
function changesOf(entry: Entry): Array<{name: string; run: () => void; shows: object}> {
    // Switches are turned on but not off again, so the entries under them stay within reach for
    // the rest of the run.
    if (entry.kind === 'switch') {
        return entry.isOn ? [] : [{name: 'on', run: () => entry.onToggle(true), shows: {isOn: true}}];
    }
    // The value ends up in the parameters, too: `WIRE` expects it as the `formID` of NetSuite.
    if (entry.kind === 'text') {
        return [{name: 'text', run: () => entry.onSave('17'), shows: {shown: '17'}}];
    }
    // Leaves out the current value, which would change nothing, and the refused ones, which a user
    // can't pick. Entries of other kinds, such as pages, offer no change.
    const choices = entry.kind === 'choice' ? entry.choices.filter(({value, refusal}) => value !== entry.value && !refusal) : [];
    // Only the kind of an export brings other settings to light
    const tried = choices.slice(0, entry.kind === 'choice' && entry.slug === 'type' ? undefined : 1);
    // A kind of export is named by its value, so that each is tried. Other choices share the name
    // `other`: once one has been tried, the row is done, even though its remaining values are now
    // different.
    return tried.map(({value}) => ({
        name: 'slug' in entry && entry.slug === 'type' ? value : 'other',
        // `tried` is empty for other kinds of entries, so the test of the kind is there for the
        // type checker, which doesn't carry the narrowing into this callback.
        run: () => entry.kind === 'choice' && entry.onSelect(value),
        shows: {value},
    }));
}

/**
 * Samples of what must go over the wire, by connection and command. Some values are JSON, with
 * quotes within the string, and others are bare, so the quotes matter. Parameters that aren't
 * listed here are not compared.
 */
const WIRE: Record<ConnectionName, Record<string, Record<string, string>>> = {
    quickbooksOnline: {
        UpdateQuickbooksOnlineExportDate: {settingValue: '"REPORT_EXPORTED"', idempotencyKey: 'exportDate'},
        UpdateQuickbooksOnlineAutoCreateVendor: {autoCreateVendor: 'true', nonReimbursableBillDefaultVendor: '"vendor1"'},
    },
    quickbooksDesktop: {
        UpdateQuickbooksDesktopSyncClasses: {settingValue: 'TAG', idempotencyKey: 'classes'},
        UpdateQuickbooksDesktopReimbursableExpensesExportDestination: {
            reimbursableExpensesAccount: 'bank1',
            idempotencyKey: 'reimbursable',
        },
    },
    xero: {
        UpdateXeroTenantID: {settingValue: '"tenant2"', idempotencyKey: 'tenantID'},
        UpdateXeroExportBillDate: {settingValue: 'REPORT_EXPORTED', idempotencyKey: 'billDate'},
        UpdateXeroMappings: {settingValue: '{"trackingCategory_tracking1":"DEFAULT"}', idempotencyKey: 'mappings'},
    },
    netsuite: {
        UpdateNetSuiteSubsidiary: {subsidiaryID: '2', subsidiary: 'Trial Company Canada'},
        UpdateNetSuiteCustomFormIDOptionsReimbursable: {formID: '17', formType: 'expenseReport'},
    },
    intacct: {
        UpdateSageIntacctApprovalMode: {value: 'APPROVAL_MANUAL'},
        UpdateSageIntacctSyncReimbursementAccountID: {vendorID: 'bank1'},
    },
};

/** On from the start, and nothing lies under them that the others don't show. */
const isOnAtFirst = ({path}: Setting) => ['enableNewCategories', 'syncReimbursedReports'].includes(path.at(-1) ?? '');

/**
 * A sort key: 1 for a kind of export, 0 for the rest.
 */
const isKind = (entry: Entry) => Number('slug' in entry && entry.slug === 'type');

/** The kinds of export come last, so that what one brings to light is tried before the next hides it. */
function nextChange(connection: ConnectionName, done: Set<string>) {
    // Combines place and change into a name like `/export/out-of-pocket/type: CHECK`. It stands
    // after the spread to replace the short name, which alone would not tell the rows apart in
    // `done`.
    const changes = [...reachable(connection)].flatMap(([place, entry]) =>
        changesOf(entry).map((change) => ({...change, place, entry, name: `${place}: ${change.name}`})),
    );
    // The sort is stable, so entries of equal rank keep the order of the tree. When nothing is
    // left, the first element is undefined, which ends the loop of the caller.
    return changes.filter(({name}) => !done.has(name)).toSorted((one, other) => isKind(one.entry) - isKind(other.entry))[0];
}

test.each(Object.keys(ENTRIES) as ConnectionName[])(
    'every setting of %s can be reached, and is whole when accepted, refused and offline',
    async (connection) => {
        await connect(connection);
        const {journal} = getService();
        const settings = Object.values<Setting>(CONNECTION_SETTINGS[connection]);
        const done = new Set<string>();
        const sent: Array<Record<string, unknown>> = [];
        // The next change is worked out after each round, since the last one may have brought
        // entries to light or hidden some. A list made up front would miss them.
        for (let change = nextChange(connection, done); change; change = nextChange(connection, done)) {
            const {name, run, place, shows} = change;
            // Noted before the run, so a change isn't offered a second time whatever comes of it,
            // and the loop ends.
            done.add(name);
            // Emptied before each action, so that `sent` gets the commands of this one without
            // those already collected.
            journal.clear();
            await expectWholeAction({
                name,
                run,
                // Looks the entry up again by its place, because the one in `change` still holds
                // the old state. If it has gone, there is nothing but the name to compare, and the
                // match fails. The name is on both sides so that a failure tells which change it
                // was.
                shows: () => expect({name, ...reachable(connection).get(place)}).toMatchObject({name, ...shows}),
                // Collects the marks of everything within reach, not just of the changed row,
                // because one change can touch several settings, such as an export type with its
                // account.
                dismiss: () =>
                    clearSettingErrors(
                        HARBOR,
                        [...reachable(connection).values()].flatMap(({marks = []}) => marks),
                    ),
            });
            // `command` comes last, so that a parameter of the same name can't replace it.
            sent.push(...journal.entries.map(({command, parameters}) => ({...parameters, command})));
        }

        // `flatMap` takes both a single command and a list of them. Settings that are on from the
        // start are left out, because `changesOf` doesn't switch anything off and their commands
        // would not be sent.
        const commands = settings.flatMap((setting) => (setting.command && !isOnAtFirst(setting) ? setting.command : []));
        // Compares the missing commands with an empty list, so a failure names the settings that
        // no entry leads to.
        expect(commands.filter((wanted) => !sent.some(({command}) => command === wanted))).toEqual([]);
        // One and the same request has to hold the listed parameters together; finding them spread
        // over several is not enough.
        for (const [command, parameters] of Object.entries(WIRE[connection])) {
            expect(sent).toContainEqual(expect.objectContaining({...parameters, command}));
        }
    },
    240_000,
);

test('a connection goes whole although a change of it still waits, and comes back whole', async () => {
    await connect('quickbooksOnline');
    await expectWholeAction({
        name: 'disconnect',
        // There is no wait between the two, so the tax setting is still under way when the
        // connection is removed.
        run: () => {
            updateQuickbooksOnlineSyncTax(HARBOR, true);
            removePolicyConnection(HARBOR, 'quickbooksOnline');
        },
        shows: () => expect(getPolicy(HARBOR)?.connections?.quickbooksOnline).toBeUndefined(),
        // Two things can be left with an error here, the removal and the tax change, and each has
        // its own way to be cleared.
        dismiss: () => {
            clearConnectionError(HARBOR);
            clearSettingErrors(HARBOR, [CONNECTION_SETTINGS.quickbooksOnline.syncTax]);
        },
    });
});

test('a custom list is added, changed and removed, and brings its tags meanwhile', async () => {
    await connect('netsuite');
    // A function, because the policy has to be read again after each step.
    const lists = () => getPolicy(HARBOR)?.connections?.netsuite?.options?.config?.syncOptions?.customLists ?? [];
    // Reads the server's side, so it shows the tags that the service made of the lists, not what
    // the client expects.
    const tagLists = () => Object.keys(getService().world.shared(`policyTags_${HARBOR}`));
    // The list in this test has at most one entry, so index 0 is the right one throughout.
    const dismiss = () => NetSuite.clearNetSuiteCustomFieldError(HARBOR, 'customLists', 0);
    const entry = {listName: 'Vehicles', internalID: 'list1', transactionFieldID: 'field_1', mapping: 'TAG'};
    await expectWholeAction({
        name: 'add',
        run: () => NetSuite.addNetSuiteCustomField(HARBOR, 'customLists', entry),
        dismiss,
        ignore: ['customLists'],
    });
    // The mapping is `TAG`, so the new list turns up as a tag list beside the one that was there
    // before.
    expect(tagLists()).toEqual(['Project', 'Vehicles']);
    await expectWholeAction({
        name: 'change',
        // Hands over one field. The check below expects the other three to be kept.
        run: () => NetSuite.updateNetSuiteCustomField(HARBOR, 'customLists', 0, {internalID: 'list9'}),
        dismiss,
    });
    expect(lists()).toEqual([{...entry, internalID: 'list9'}]);
    await expectWholeAction({name: 'remove', run: () => NetSuite.removeNetSuiteCustomField(HARBOR, 'customLists', 0), dismiss});
    // Removing the custom list takes its tag list along, but leaves `Project` alone.
    expect([lists(), tagLists()]).toEqual([[], ['Project']]);
});

/**
 * The name doubles as `transactionFieldID`, so that lists differ in more than their label.
 */
const listOf = (listName: string) => ({listName, internalID: 'list1', transactionFieldID: listName, mapping: 'TAG' as const});

test('a refused custom list does not take the next one with it', async () => {
    await connect('netsuite');
    const config = () => getPolicy(HARBOR)?.connections?.netsuite?.options?.config;
    // The first has the mapping `NONE`, which the service turns down. Each is answered before the
    // next is added, so the second starts from a state that has just been through a refusal.
    for (const entry of [{...listOf('Refused'), mapping: 'NONE'}, listOf('Vehicles'), listOf('Campaigns')]) {
        NetSuite.addNetSuiteCustomField(HARBOR, 'customLists', entry);
        await untilAnswered();
    }
    expect(config()?.syncOptions?.customLists).toEqual([listOf('Vehicles'), listOf('Campaigns')]);
    // Spreads both sets of marks into one object, so a leftover of either kind shows up. If a set
    // is missing, it adds nothing.
    expect({...config()?.pendingFields, ...config()?.errorFields}).toEqual({});
});

/**
 * Finds the page by the end of its place and returns its rows, which are pages themselves. Without
 * such a page, the result is empty.
 */
const customListRows = () =>
    [...reachable('netsuite')].flatMap(([place, entry]) =>
        place.endsWith('/custom-lists') && entry.kind === 'page' ? (present(entry.entries) as PageEntry[]) : [],
    );

test('a refused custom list takes none with it that another admin has put in its place', async () => {
    await connect('netsuite');
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    const customLists = JSON.stringify([listOf('Campaigns')]);
    // From here on, changes wait in the client. Both admins now add to an empty list, so both
    // entries take index 0.
    await setIsOffline(true);
    NetSuite.addNetSuiteCustomField(HARBOR, 'customLists', listOf('Refused'));
    await tomas.send('UpdateNetSuiteCustomLists', {policyID: HARBOR, customLists, changedEntry: '{"to": "Campaigns"}'});
    // Set up after the other admin's request, which uses the same command and would be refused as
    // well. It has to be in place before the client goes online and sends what waits.
    const stopRefusing = getService().faults.fail({jsonCode: 403}, {command: 'UpdateNetSuiteCustomLists'});
    await setIsOffline(false);
    await untilAnswered();
    stopRefusing();
    // Fetches the list of the other admin, which then holds index 0, where the refused entry had
    // been.
    reconnectApp();
    await untilAnswered();
    // The error must stay with the entry it belongs to: `Campaigns` has no marks, and `Refused`
    // keeps a row of its own with one.
    expect(customListRows().map(({shown, marks = []}) => [shown, marks.length])).toEqual([
        ['Campaigns', 0],
        ['Refused', 1],
    ]);
    // Another addition shows what the client takes for the current list, as the command carries
    // the whole of it.
    NetSuite.addNetSuiteCustomField(HARBOR, 'customLists', listOf('Vehicles'));
    await untilAnswered();
    // If the command was not sent, the empty string makes `JSON.parse` throw, and the test fails.
    const sent = getService().journal.of('UpdateNetSuiteCustomLists').at(-1)?.parameters.customLists ?? '';
    expect(JSON.parse(sent)).toEqual([listOf('Campaigns'), listOf('Vehicles')]);
});

test('the error of a custom list that is no longer there can be put away', async () => {
    await connect('netsuite');
    // An error at index 0 that is kept under the name `Refused`, while the list below has
    // `Campaigns` in that place.
    const marks = {pendingFields: {customLists_0: 'add'}, errorFields: {customLists_0: {Refused: 'common.genericErrorMessage'}}} as const;
    const config = {...marks, syncOptions: {customLists: [listOf('Campaigns')]}};
    // Written straight into the client's store; the server knows nothing of it.
    await Lodex.merge(`policy_${HARBOR}`, {connections: {netsuite: {options: {config}}}});
    const pagesWithErrors = () => getPagesWithErrors({policy: getPolicy(HARBOR)!});
    expect(pagesWithErrors()).toEqual([SCREENS.WORKSPACE.ACCOUNTING.ROOT]);
    // The row of the vanished list comes last. Closing it is what clears its error.
    customListRows().at(-1)?.onClose?.();
    await untilAnswered();
    expect(pagesWithErrors()).toEqual([]);
    // For arrays, `toMatchObject` compares the length, too, so this also proves that the extra row
    // has gone.
    expect(customListRows()).toMatchObject([{shown: 'Campaigns'}]);
});

test('a dimension is added, renamed and removed', async () => {
    await connect('intacct');
    // Pairs of the new dimension and the old name. Without an old name it is added, with both it
    // is changed, here in name and mapping at once, and without a new one it is removed.
    const steps = [
        [{dimension: 'Region', mapping: 'TAG'}],
        [{dimension: 'Vehicles', mapping: 'REPORT_FIELD'}, 'Region'],
        [undefined, 'Vehicles'],
    ] as const;
    for (const [dimension, oldName] of steps) {
        // Compares the whole list, so a dimension that lingers under its old name makes the test
        // fail.
        const shows = () =>
            expect(getPolicy(HARBOR)?.connections?.intacct?.config?.mappings?.dimensions).toEqual(dimension ? [dimension] : []);
        await expectWholeAction({name: 'dimension', run: () => updateSageIntacctUserDimension(HARBOR, dimension, oldName), shows});
    }
});

// Each row gives the connection, the command with the parameter that carries the list, a way to
// add an entry by name and a way to read the result.
test.each<[ConnectionName, string, string, (name: string) => void, () => unknown]>([
    [
        'netsuite',
        'UpdateNetSuiteCustomLists',
        'customLists',
        (name) => NetSuite.addNetSuiteCustomField(HARBOR, 'customLists', listOf(name)),
        () => getPolicy(HARBOR)?.connections?.netsuite?.options?.config?.syncOptions?.customLists,
    ],
    [
        'intacct',
        'UpdateSageIntacctUserDimension',
        'dimensions',
        (dimension) => updateSageIntacctUserDimension(HARBOR, {dimension, mapping: 'TAG'}),
        () => getPolicy(HARBOR)?.connections?.intacct?.config?.mappings?.dimensions,
    ],
])('of two admins who add something to %s at once, each keeps the own', async (connection, command, parameter, add, shown) => {
    await connect(connection);
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // Builds an entry in the shape of the connection, both for the request of the other admin and
    // for the expected result.
    const entryOf = (name: string) => (connection === 'netsuite' ? listOf(name) : {dimension: name, mapping: 'TAG'});
    // Two additions wait in the client while the other admin's reaches the server first, so both
    // were made without knowing of his.
    await setIsOffline(true);
    add('Vehicles');
    add('Region');
    await tomas.send(command, {policyID: HARBOR, [parameter]: JSON.stringify([entryOf('Campaigns')]), changedEntry: '{"to": "Campaigns"}'});
    await setIsOffline(false);
    await untilAnswered();
    // His entry comes first, then the waiting ones in the order they were made.
    expect(shown()).toEqual(['Campaigns', 'Vehicles', 'Region'].map(entryOf));
    reconnectApp();
    await untilAnswered();
    // Checked again after fetching the state anew, which shows that the server has the same list
    // and not just the client.
    expect(shown()).toEqual(['Campaigns', 'Vehicles', 'Region'].map(entryOf));
});

test('tags that are chosen offline follow their lists, when an admin lets one go, brings it back or renames it meanwhile', async () => {
    await connect('intacct');
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    const send = (command: string, parameters: Record<string, string>) => tomas.send(command, {policyID: HARBOR, ...parameters});
    // The dimension becomes part of the command, so `Departments` gives
    // `UpdateSageIntacctDepartmentsMapping`.
    const map = (dimension: string, mapping: string) => send(`UpdateSageIntacct${dimension}Mapping`, {mapping});
    // One expense that exists already and is found by its ID, and a merchant by which the newly
    // created ones are found.
    const [edited, merchant] = ['420000000000000202', 'Trial ink'];
    const participant = {reportID: getReport('4200000000000002')?.chatReportID, isPolicyExpenseChat: true};
    // Uses a tag in two ways, by editing an expense and by creating one, since both have to follow
    // the lists.
    const choose = (tag: string) => {
        updateMoneyRequestTag(edited, undefined, tag);
        const transactionParams = {amount: 500, currency: 'USD', created: '2026-12-01', merchant, tag};
        createRequestedExpense({participantParams: {participant}, transactionParams});
    };
    // Gives the tag of the edited expense first, then those of the created ones. There is one more
    // of these after each round.
    const readTags = () =>
        Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).flatMap((expense) =>
            expense?.transactionID === edited || expense?.merchant === merchant ? expense.tag : [],
        );
    await map('Departments', 'TAG');
    await map('Locations', 'TAG');
    // Each row has the tag chosen offline, what the other admin does meanwhile and the tags
    // afterwards. First the middle list goes, so `Studio:Design:Workshop` becomes
    // `Studio:Workshop`. When it returns, `:Head office` becomes `:Design:Head office` on the
    // edited expense, which had `Design` before, but `::Head office` on a new one. Renaming a list
    // changes no tag.
    for (const [chosen, meanwhile, ...tags] of [
        ['Studio:Design:Workshop', () => map('Departments', 'REPORT_FIELD'), 'Studio:Workshop', 'Studio:Workshop'],
        [':Head office', () => map('Departments', 'TAG'), ':Design:Head office', 'Studio:Design:Workshop', '::Head office'],
        [
            'Studio:Sales',
            () => send('RenamePolicyTaglist', {tagListIndex: '0', newName: 'Job'}),
            'Studio:Sales',
            'Studio:Design:Workshop',
            '::Head office',
            'Studio:Sales',
        ],
    ] as const) {
        // Brings the client up to date with the round before, so the tag is chosen against the
        // lists that were valid just before going offline.
        reconnectApp();
        await untilAnswered();
        await setIsOffline(true);
        choose(chosen);
        // Happens after the choice and before the client is online again, so the waiting requests
        // carry tags in the form of the old lists.
        await meanwhile();
        await setIsOffline(false);
        await untilAnswered();
        expect(readTags()).toEqual(tags);
    }
});

/** May leave the last step for when the client knows the new lists. */
type Road = [name: string, expenses: number, take: (pair: [Transaction, Transaction], chatReportID: string) => (() => unknown) | undefined];

/**
 * The parts are made from the expense as it is now, with its present tag. The returned step sends
 * them, perhaps after the lists have changed.
 */
function planSplit([whole]: [Transaction, Transaction]) {
    const {transactionID: originalTransactionID, reportID = ''} = whole;
    // Two parts of 250 make up the 500 of the expense. Their IDs are that of the whole with 1 or 2
    // added.
    const splitExpenses = ['1', '2'].map((end) =>
        initSplitExpenseItemData(whole, {transactionID: `${originalTransactionID}${end}`, amount: 250}),
    );
    return () => updateSplitTransactions({transactionData: {reportID, originalTransactionID, splitExpenses}});
}

function review([kept, other]: [Transaction, Transaction]) {
    // Called for what it prepares, not for the route: the returned step reads `REVIEW_DUPLICATES`
    // from the store when it runs.
    getReviewNavigationRoute(undefined, '', kept, [other]);
    return () => resolveDuplicates(buildMergeDuplicatesParams(Lodex.getCached(LODEXKEYS.REVIEW_DUPLICATES), [other], kept));
}

function planMerge([target, source]: [Transaction, Transaction]) {
    // Settles the merged values, tag included, at the time of planning.
    const mergeTransaction = getMergeConflicts(target, source).mergeableData;
    return () => {
        // The expenses are read again when the merge is sent, while the merged values stay as
        // planned. If one is no longer in the store, the one passed in is used.
        const [targetTransaction = target, sourceTransaction = source] = [target, source].map((one) => getTransaction(one.transactionID));
        sendTransactionMerge({mergeTransactionID: target.transactionID, mergeTransaction, targetTransaction, sourceTransaction});
    };
}

// The number is how many expenses remain with a tag. A split gives 3, its two parts and the second
// expense; a merge leaves 1 of the two; a bill adds 1 to them. Split, review and merge come twice,
// once completed offline and once with the last step left for later.
test.each<Road>([
    [
        'that is split',
        3,
        (pair) => {
            // The braces matter: the result is dropped, so `take` returns nothing and no step is
            // left to finish later.
            planSplit(pair)();
        },
    ],
    ['whose split is planned', 3, planSplit],
    [
        'that is kept of two duplicates',
        2,
        (pair) => {
            review(pair)();
        },
    ],
    ['that is reviewed as a duplicate', 2, review],
    [
        'that is merged with another',
        1,
        (pair) => {
            planMerge(pair)();
        },
    ],
    ['whose merge is planned', 1, planMerge],
    [
        'that is a share of a bill',
        3,
        ([{tag}], chatReportID) => {
            // Takes the tag of the first expense, which is still in the form of the old lists.
            const bill = {amount: 1000, currency: 'USD', created: '2026-12-01', merchant: 'Trial share', tag};
            splitBill({...bill, participants: [{accountID: 0}], existingSplitChatReportID: chatReportID});
        },
    ],
])('the tags of an expense %s offline follow their lists, too', async (name, count, take) => {
    await connect('intacct');
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // Waits until the client knows the change, in contrast to the bare request further down, which
    // is sent while the client is offline.
    const map = async (dimension: string, mapping: string) => {
        await tomas.send(`UpdateSageIntacct${dimension}Mapping`, {policyID: HARBOR, mapping});
        reconnectApp();
        await untilAnswered();
    };
    await map('Departments', 'TAG');
    await map('Locations', 'TAG');
    const chatReportID = getReport('4200000000000002')?.chatReportID ?? '';
    // The expenses from before, some of them from earlier tests. Leaving them out makes `readNew`
    // return those of this run.
    const known = new Set(Object.keys(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}));
    const readNew = () =>
        Object.entries(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).flatMap(([key, expense]) =>
            expense && !known.has(key) ? expense : [],
        );
    const transactionParams = {amount: 500, currency: 'USD', created: '2026-12-01', tag: 'Studio:Design:Workshop'};
    const participantParams = {participant: {reportID: chatReportID, isPolicyExpenseChat: true}};
    // Both are answered before going offline, so that the step under test works with expenses the
    // server knows.
    for (const merchant of [`${name} 1`, `${name} 2`]) {
        createRequestedExpense({participantParams, transactionParams: {...transactionParams, merchant}});
        await untilAnswered();
    }
    const pair = readNew() as [Transaction, Transaction];
    await setIsOffline(true);
    const finish = take(pair, chatReportID);
    // Drops the middle list while the client is offline and has already acted on the old ones.
    await tomas.send('UpdateSageIntacctDepartmentsMapping', {policyID: HARBOR, mapping: 'REPORT_FIELD'});
    await setIsOffline(false);
    reconnectApp();
    await untilAnswered();
    // A planned step runs now: the client knows the new lists, but the plan was made with the old
    // tag.
    finish?.();
    await untilAnswered();
    // Expenses whose report the client doesn't have are not counted, such as the whole once it has
    // been split.
    const readTags = () => readNew().flatMap(({reportID, tag}) => (getReport(reportID) ? tag : []));
    expect(readTags()).toEqual(Array(count).fill('Studio:Workshop'));
    await map('Departments', 'TAG');
    // With the list back, `Design` has to be there again, so shortening the tag must not have lost
    // it for good.
    expect(readTags()).toEqual(Array(count).fill('Studio:Design:Workshop'));
});

test('report fields that a workspace has of its own stay when Xero gives it none any more', async () => {
    await connect('xero');
    updateXeroImportTrackingCategories(HARBOR, true);
    // Puts both tracking categories through the given mappings in turn and reads at the end
    // whether report fields are on.
    const map = async (...mappings: string[]) => {
        for (const mapping of mappings) {
            updateXeroMappings(HARBOR, 'tracking1', mapping);
            updateXeroMappings(HARBOR, 'tracking2', mapping);
            await untilAnswered();
        }
        return getPolicy(HARBOR)?.areReportFieldsEnabled;
    };
    // After `DEFAULT`, Xero provides no fields any more, but the workspace has others of its own,
    // so the feature stays on.
    expect(await map('REPORT_FIELD', 'DEFAULT')).toBe(true);

    // The title field is set aside, because it is not one of those that the test is about to
    // remove.
    const own = Object.keys(getPolicy(HARBOR)?.fieldList ?? {}).filter((field) => field !== CONST.POLICY.FIELDS.FIELD_LIST_TITLE);
    // `null` deletes a key in a merge, whereas an empty object would leave the fields as they are.
    const none = Object.fromEntries(own.map((field) => [field, null]));
    getService().world.change((change) => change.merge(`policy_${HARBOR}`, {fieldList: none}));
    reconnectApp();
    await untilAnswered();
    // The same steps again, now without other fields: once those from Xero go, nothing is left to
    // keep the feature on.
    expect(await map('REPORT_FIELD', 'DEFAULT')).toBe(false);
});
