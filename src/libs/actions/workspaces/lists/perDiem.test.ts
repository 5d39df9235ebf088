// @vitest-environment node
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {getPerDiemCustomUnit, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import * as actions from '..';
import {startSignedInClient, untilAnswered} from '../../../../../tests/signedInClient';
import {testWholeActions} from '../../../../../tests/wholeAction';

const ID = '7A10C0FFEE0D1E01';

beforeAll(async () => (await startSignedInClient()).stop);

const rates = () => Object.values(getPerDiemCustomUnit(getPolicy(ID))?.rates ?? {});
const rateOf = (name: string) => rates().find((rate) => rate.name === name);
const idOf = (name: string) => rateOf(name)?.customUnitRateID ?? '';
const subRateIDs = (name: string) => rateOf(name)?.subRates?.map(({id}) => id) ?? [];
const has = (name: string, fields: object) => () => expect(rateOf(name)).toMatchObject(fields);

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
        run: () => actions.deleteWorkspacePerDiemRates(ID, [...subRateIDs('Polska'), ...subRateIDs('Germany').slice(1)]),
        shows: has('Germany', {subRates: [{name: 'Day'}]}),
        accepted: () => expect(rateOf('Polska')).toBeUndefined(),
    },
]);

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
    expect(Lodex.getCached('importedSpreadsheet')?.importFinalModal?.promptKeyParams).toEqual({rates: 2});
});
