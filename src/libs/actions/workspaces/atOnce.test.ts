// @vitest-environment node
import {assert, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import {getDistanceRateCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '.';
import {TestClient} from '../../../../service/TestClient';
import {seeded} from '../../../../tests/seeded';
import {getService, ILSE, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {changedPaths, leavesOf} from '../../../../tests/storeLeaves';

/**
 * Every change in the list and every record that is compared belongs to this one workspace.
 */
const ID = '7A10C0FFEE0D1E01';
/**
 * Only these three records are compared and put back after a pair, so a change that also touches
 * other records is not checked there.
 */
const KEYS = [`policy_${ID}`, `policyCategories_${ID}`, `policyTags_${ID}`] as const;
/** How many pairs of changes are tried, and which: `ADMIN_PAIRS=1000 ADMIN_SEED=2 npm run unit -- workspaces/atOnce` */
const [PAIRS, SEED] = [Number(process.env.ADMIN_PAIRS ?? 40), Number(process.env.ADMIN_SEED ?? 1)];

// Vitest runs a function that `beforeAll` resolves to once the tests are over, so handing over
// `stop` shuts the client down.
beforeAll(async () => (await startSignedInClient()).stop);

/**
 * Looked up whenever a change runs, not once at the start, because an earlier change may have
 * altered the unit or its rates. A missing one fails the test instead of passing undefined on.
 */
const unit = () => getDistanceRateCustomUnit(getPolicy(ID)) ?? assert.fail();
const van = () => unit().rates[`${ID}-van`] ?? assert.fail();

/**
 * Many of these aim at the same entries (Lodging, Norrland, id_FOOD) or at the same new names
 * (Hotels, North, City), so that two random picks often collide. They stay functions because each
 * runs later, against the store of that moment, and because their source text names the pair in a
 * failure message.
 */
const CHANGES: ReadonlyArray<() => void> = [
    () => actions.createPolicyCategory(ID, 'Hotels'),
    () => actions.setWorkspaceCategoryEnabled(ID, ['Lodging'], false),
    () => actions.deleteWorkspaceCategories(ID, ['Lodging']),
    () => actions.renamePolicyCategory(ID, 'Lodging', 'Hotels'),
    () => actions.renamePolicyCategory(ID, 'Parking', 'Hotels'),
    () => actions.setPolicyCategoryGLCode(ID, 'Lodging', '007'),
    () => actions.setPolicyCategoryTax(ID, 'Lodging', 'id_FOOD'),
    () => actions.setPolicyCategoryApprover(ID, 'Lodging', loginOf('david')),
    () => actions.setWorkspaceDefaultSpendCategory(ID, 'hotel', 'Software'),
    () => actions.setPolicyCustomUnitDefaultCategory(ID, unit().customUnitID, 'Lodging'),
    () => actions.enablePolicyCategories(ID, false),
    () => actions.createPolicyTag(ID, 'North'),
    () => actions.deletePolicyTags(ID, ['Norrland']),
    () => actions.renamePolicyTag(ID, 'Norrland', 'North'),
    () => actions.setPolicyTagGLCode(ID, 'Norrland', 0, '9'),
    () => actions.renamePolicyTagList(ID, 'Project', 'Job'),
    () => actions.setPolicyRequiresTag(ID, true),
    () => actions.createPolicyTax(ID, {name: 'City', value: '2.5%', code: 'id_CITY'}),
    () => actions.setPolicyTaxesEnabled(ID, ['id_FOOD'], false),
    () => actions.deletePolicyTaxes(ID, ['id_FOOD']),
    () => actions.renamePolicyTax(ID, 'id_FOOD', 'City'),
    () => actions.setPolicyTaxCode(ID, 'id_FOOD', 'id_CITY'),
    () => actions.setWorkspaceCurrencyDefault(ID, 'id_FOOD'),
    () => actions.setForeignCurrencyDefault(ID, 'id_FOOD'),
    () => actions.deletePolicyDistanceRates(ID, unit().customUnitID, [van().customUnitRateID]),
    () => actions.updatePolicyDistanceRateValue(ID, unit(), [{...van(), rate: 77}]),
    () => actions.setPolicyDistanceRatesUnit(ID, unit(), 'km'),
    () => actions.setWorkspaceApprovalMode(ID, loginOf('priya'), 'ADVANCED'),
    () => actions.removeMembers(ID, [loginOf('david')]),
    () => actions.removeMembers(ID, [loginOf('priya')]),
    () => actions.updateGeneralSettings(ID, 'Pine', 'USD'),
    () => actions.enablePolicyRules(ID, false),
];

/**
 * Asks for what came after the last update this client has applied, which is how the other admin's
 * changes reach it.
 */
async function hearNews() {
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    await untilAnswered();
}

/** What a change would send. */
async function capture(change: () => void) {
    // The caller has to be offline already, so that the requests wait in the queue, where they are
    // read and then removed by their `writeID` before this client can send them.
    change();
    await untilShown();
    const requests = PersistedRequests.getAll();
    await PersistedRequests.remove(new Set(requests.map(({writeID}) => writeID)));
    return requests.map(({command, data}) => {
        // The token is left out because another user sends these parameters. Undefined and null
        // values are dropped as well.
        const parameters = Object.entries({...data, authToken: undefined}).filter(([, value]) => value !== undefined && value !== null);
        return {command, parameters: Object.fromEntries(parameters) as Record<string, string>};
    });
}

/** Where the client differs from the service, apart from what was refused and stands with its error. */
function findDifferences() {
    // Records become paths with values, and false and the empty string count as absent: `enabled:
    // false` on one side equals no `enabled` on the other.
    const read = (get: (key: (typeof KEYS)[number]) => unknown) => {
        const leaves = leavesOf(new Map(KEYS.map((key) => [key, get(key)])));
        return new Map([...leaves].filter(([, value]) => value !== false && value !== ''));
    };
    const [shown, stored] = [read((key) => Lodex.getCached(key)), read((key) => getService().record(ILSE.login, key))];
    // An entry still marked as added after all answers is a refused creation. Cutting the 13
    // letters of "pendingAction" keeps the slash before it, so "x/Hotels/" covers the fields of
    // Hotels but not those of an entry named "Hotels2".
    const refused = [...shown].flatMap(([path, mark]) => (path.endsWith('/pendingAction') && mark === 'add' ? path.slice(0, -13) : []));
    return changedPaths(shown, stored)
        .filter((path) => !/\/(errors|errorFields)\//.test(path) && !refused.some((record) => path.startsWith(record)))
        .map((path) => `${path} is ${String(shown.get(path))}, not ${String(stored.get(path))}`);
}

test('whatever two admins change at once, the one who was offline sees what the service has, accepted or refused', async () => {
    const {world} = getService().service;
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    // Cloned, so that nothing that happens during the pairs can alter what is put back after them.
    const before = KEYS.map((key) => [key, structuredClone(world.shared(key))] as const);
    const random = seeded(SEED);
    // With the 32 changes above, a draw of 0.5 gives index 16, which is `setPolicyRequiresTag`.
    const pick = () => CHANGES[Math.floor(random() * CHANGES.length)] ?? assert.fail();
    for (let pair = 0; pair < PAIRS; pair += 1) {
        // Three draws per pair, in this order. Another order, or a change added to the list, gives
        // other pairs for the same seed.
        const [own, other, isRefused] = [pick(), pick(), random() < 0.5];
        await setIsOffline(true);
        const sent = await capture(other);
        own();
        await untilShown();
        // Sent one after another while this client is still offline, so the other admin's change
        // reaches the service first.
        for (const {command, parameters} of sent) {
            await tomas.send(command, parameters);
        }
        // The command is read from the queue now, before going online empties it.
        const stopRefusing = isRefused
            ? getService().faults.fail({jsonCode: 403}, {command: PersistedRequests.getAll()[0]?.command})
            : () => {};
        await setIsOffline(false);
        await untilAnswered();
        stopRefusing();
        await hearNews();
        expect(findDifferences(), `${String(own)} beside ${String(other)}, ${isRefused ? 'refused' : 'accepted'}`).toEqual([]);
        // The service gets fresh clones, so the snapshot survives for the next pair. The client
        // then hears of the reset, and its records are written whole, because errors and pending
        // marks left by a refusal exist only on its side and would leak into the next pair.
        getService().world.change((change) => before.forEach(([key, value]) => change.set(key, structuredClone(value))));
        await hearNews();
        await Lodex.multiSet(Object.fromEntries(KEYS.map((key) => [key, structuredClone(getService().record(ILSE.login, key))])));
    }
});
