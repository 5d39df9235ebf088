// @vitest-environment node
import {mapValues} from 'es-toolkit';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openApp, reconnectApp} from '@src/libs/actions/platform/App';
import {write} from '@src/libs/server/API';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getPerDiemCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '..';
import {policyOf} from '../../../../../service/books';
import {getService, startSignedInClient, untilAnswered, untilShown} from '../../../../../tests/signedInClient';
import {testWholeActions} from '../../../../../tests/wholeAction';

const ID = '7A10C0FFEE0D1E01';

// The hook resolves to the client's stop function, which Vitest calls once the tests of the file
// are done.
beforeAll(async () => (await startSignedInClient()).stop);

const rates = () => Object.values(getPerDiemCustomUnit(getPolicy(ID))?.rates ?? {});
const rateOf = (name: string) => rates().find((rate) => rate.name === name);
const idOf = (name: string) => rateOf(name)?.customUnitRateID ?? '';
const subRateIDs = (name: string) => rateOf(name)?.subRates?.map(({id}) => id) ?? [];
/**
 * Returns the check instead of running it, so that it can run after the action. toMatchObject
 * ignores fields that aren't named, but an array must have the same length.
 */
const has = (name: string, fields: object) => () => expect(rateOf(name)).toMatchObject(fields);

// The cases build on each other and need this order: Poland gets its euros, is then renamed to
// Polska, and is deleted under that name at the end. The IDs are looked up inside run, when the
// earlier changes are there.
testWholeActions([
    {
        name: 'switching off',
        run: () => actions.enablePerDiem(ID, false),
        isSilent: true,
        shows: () => expect(getPolicy(ID)?.arePerDiemRatesEnabled).toBe(false),
    },
    {name: 'a currency', run: () => actions.editPerDiemRateCurrency(ID, idOf('Poland'), 'EUR'), shows: has('Poland', {currency: 'EUR'})},
    {
        name: 'a destination',
        run: () => actions.editPerDiemRateDestination(ID, idOf('Poland'), 'Polska'),
        shows: has('Polska', {currency: 'EUR'}),
    },
    {
        name: 'an amount',
        // Changes the second of two subrates; the first must keep its 2800. The amount may be
        // negative.
        run: () => actions.editPerDiemRateAmount(ID, idOf('Germany'), subRateIDs('Germany')[1] ?? '', -1250),
        shows: has('Germany', {subRates: [{rate: 2800}, {rate: -1250}]}),
    },
    {
        name: 'the name of a subrate',
        run: () => actions.editPerDiemRateSubrate(ID, idOf('Germany'), subRateIDs('Germany')[0] ?? '', 'Day'),
        shows: has('Germany', {subRates: [{name: 'Day'}, {name: 'Half day'}]}),
    },
    {
        name: 'deleting a whole destination and part of another',
        // All subrates of Polska go, so the destination goes too; slice(1) spares Germany's first,
        // so that one stays.
        run: () => actions.deleteWorkspacePerDiemRates(ID, [...subRateIDs('Polska'), ...subRateIDs('Germany').slice(1)]),
        shows: has('Germany', {subRates: [{name: 'Day'}]}),
        // A pending deletion only marks the rate, so its absence can't be checked along with what
        // shows at once.
        accepted: () => expect(rateOf('Polska')).toBeUndefined(),
    },
]);

// Germany is in euros with a subrate Day by now, so the first row changes its amount and keeps the
// ID taken before the import. The row in dollars makes a second Germany.
test('an import reprices what is there under its old ID, and keeps currencies apart', async () => {
    const [id] = subRateIDs('Germany');
    actions.importPerDiemRates(ID, [
        {destination: 'Germany', subRate: 'Day', amount: 3000, currency: 'EUR'},
        {destination: 'Germany', subRate: 'Day', amount: 3500, currency: 'USD'},
    ]);
    await untilAnswered();
    expect(rates().filter(({name}) => name === 'Germany')).toMatchObject([
        {currency: 'EUR', subRates: [{id, rate: 3000}]},
        {currency: 'USD', subRates: [{rate: 3500}]},
    ]);
    expect(Lodex.getCached(WINDOW_KEYS.IMPORTED_SPREADSHEET)?.importFinalModal?.promptKeyParams).toEqual({rates: 2});
});

test('a sheet that names a destination whole in another currency changes that, and one that names only a part adds to it', async () => {
    const row = {destination: 'Norway', subRate: 'Day', amount: 3000, currency: 'EUR'};
    actions.importPerDiemRates(ID, [row, {...row, subRate: 'Night'}]);
    // Both subrates of Norway come back in NOK, so the destination itself switches its currency.
    // The last import names only Day in EUR, so a second Norway appears instead.
    actions.importPerDiemRates(ID, [
        {...row, currency: 'NOK'},
        {...row, subRate: 'Night', currency: 'NOK'},
    ]);
    actions.importPerDiemRates(ID, [row]);
    await untilAnswered();
    expect(rates().filter(({name}) => name === 'Norway')).toMatchObject([
        {currency: 'NOK', subRates: [{name: 'Day'}, {name: 'Night'}]},
        {currency: 'EUR', subRates: [{name: 'Day'}]},
    ]);
});

const [DAY, HALF, NIGHT] = [
    {id: 'day', name: 'Day', rate: 5000},
    {id: 'half', name: 'Half day', rate: 2500},
    {id: 'night', name: 'Night', rate: 4000},
];

// In each case mine is done on a client that is offline, theirs is merged into Oslo at the service
// meanwhile, and left gives the amounts by subrate ID that both sides must end with. A theirs of
// null deletes Oslo.
test.each([
    {
        name: 'the amounts of one destination',
        mine: () => actions.editPerDiemRateAmount(ID, 'oslo', 'half', 3000),
        theirs: {subRates: [{...DAY, rate: 6000}, HALF]},
        left: {oslo: {day: 6000, half: 3000}, rome: {whole: 5000}},
    },
    {
        name: 'an amount beside one that goes',
        mine: () => actions.editPerDiemRateAmount(ID, 'oslo', 'half', 3000),
        theirs: {subRates: [HALF]},
        left: {oslo: {half: 3000}, rome: {whole: 5000}},
    },
    {
        name: 'each a half of a destination, which goes',
        mine: () => actions.deleteWorkspacePerDiemRates(ID, ['half']),
        theirs: {subRates: [HALF]},
        left: {rome: {whole: 5000}},
    },
    {
        name: 'a destination that gets another subrate and stays',
        // Both subrates that this client knows go, so Oslo is deleted here, but the command names
        // only day and half. Night, added meanwhile, survives.
        mine: () => actions.deleteWorkspacePerDiemRates(ID, ['day', 'half']),
        theirs: {subRates: [DAY, HALF, NIGHT]},
        left: {oslo: {night: 4000}, rome: {whole: 5000}},
    },
    {
        name: 'destinations of which one has gone',
        mine: () => actions.deleteWorkspacePerDiemRates(ID, ['day', 'half', 'whole']),
        theirs: null,
        left: {},
    },
    {
        name: 'a destination that has gone',
        // Edits to a destination that is gone neither bring it back nor leave an error.
        mine: () => {
            actions.editPerDiemRateAmount(ID, 'oslo', 'half', 3000);
            actions.editPerDiemRateCurrency(ID, 'oslo', 'NOK');
        },
        theirs: null,
        left: {rome: {whole: 5000}},
    },
    {
        name: 'an amount and a name that have gone',
        // Here the destination remains but the subrate doesn't, and the edits end in an error on
        // Oslo.
        mine: () => {
            actions.editPerDiemRateAmount(ID, 'oslo', 'half', 3000);
            actions.editPerDiemRateSubrate(ID, 'oslo', 'half', 'Short day');
        },
        theirs: {subRates: [DAY]},
        left: {oslo: {day: 5000}, rome: {whole: 5000}},
        isRefused: true,
    },
    {
        name: 'what an older client sends whole',
        mine: () => {
            // Subrates come as a full list instead of by ID, and null stands for a whole
            // destination. The actions don't send deletions or amounts in this form, so the
            // request is written by hand.
            const changes = {oslo: {subRates: [DAY, {...HALF, rate: 3000}]}, rome: null};
            void write('UpdateWorkspaceCustomUnit', {policyID: ID, rates: JSON.stringify(changes)} as never);
        },
        theirs: {name: 'Oslo'},
        left: {oslo: {day: 5000, half: 3000}},
    },
])('two people change $name', async ({mine, theirs, left, isRefused = false}) => {
    const {world} = getService();
    const customUnitID = getPerDiemCustomUnit(getPolicy(ID))?.customUnitID ?? '';
    const changeRates = (changes: object) =>
        world.change((change) => change.merge(`policy_${ID}`, {customUnits: {[customUnitID]: {rates: changes}}}));
    // Each case starts from the same two destinations: null removes whatever earlier tests left,
    // and Oslo and Rome are put in.
    changeRates({
        ...Object.fromEntries(rates().map(({customUnitRateID}) => [customUnitRateID, null])),
        oslo: {customUnitRateID: 'oslo', name: 'Oslo', currency: 'EUR', subRates: [DAY, HALF]},
        rome: {customUnitRateID: 'rome', name: 'Rome', currency: 'EUR', subRates: [{...DAY, id: 'whole'}]},
    });
    await openApp();
    await untilAnswered();
    // A client that starts offline asks for news before it sends what is changed there.
    await setIsOffline(true);
    reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
    // This change waits in the client, so theirs is already in place at the service when it
    // arrives.
    mine();
    changeRates({oslo: theirs});
    await setIsOffline(false);
    await untilAnswered();
    expect(rates().flatMap(({errors, name}) => (errors ? [name] : []))).toEqual(isRefused ? ['Oslo'] : []);
    // A refused change leaves its error on the client's copy, so it is cleared before both sides
    // are compared for equality.
    actions.clearPolicyErrorsAt(ID, ['customUnits', customUnitID, 'rates', 'oslo']);
    await untilShown();
    const stored = policyOf(world, ID)?.customUnits?.[customUnitID]?.rates;
    expect(getPerDiemCustomUnit(getPolicy(ID))?.rates).toEqual(stored);
    expect(mapValues(stored ?? {}, ({subRates = []}) => Object.fromEntries(subRates.map(({id, rate}) => [id, rate])))).toEqual(left);
});
