import {randomBytes} from 'node:crypto';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {CustomUnit, CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import {adminOf, allow, refuse} from '../../access';
import type {Handlers} from '../../Command';
import {fieldsAt, listOf, textOf, type Fields} from '../../store/records';
import {changeUnit} from './distanceRates';
import {csvFile} from './sheets';
import {currencyOf, entryOf, nameOf} from './values';
import {forAdmins, logAll, workspaceOf, type LogLine, type Workspace} from './workspace';

/** Daily amounts by destination. A destination has one currency, so the same name in another currency is another destination. */

const {NAME_PER_DIEM_INTERNATIONAL: NAME} = CONST.CUSTOM_UNITS;

const newID = () => randomBytes(8).toString('hex').toUpperCase();
const hundredths = (value: unknown) => (typeof value === 'number' && Number.isSafeInteger(value) ? value : refuse('Not an amount'));
const findUnit = ({policy}: Workspace) => Object.values(policy.customUnits ?? {}).find(({name}) => name === NAME);

/** The workspace's unit of days, which it gets the first time that it needs one. */
export function perDiemUnitOf(workspace: Workspace): CustomUnit {
    const present = findUnit(workspace);
    if (present) {
        return present;
    }
    const unit = {customUnitID: newID(), name: NAME, enabled: true, rates: {}};
    changeUnit(workspace, unit, unit);
    return unit;
}

/** A row for a subrate that is there already gives it its new amount. */
function importRates(workspace: Workspace) {
    const unit = perDiemUnitOf(workspace);
    const rows = listOf(workspace.json('rates'));
    const rates = new Map(Object.values(structuredClone(unit.rates)).map((rate) => [`${rate.currency} ${rate.name}`, rate]));
    for (const row of rows.length > 0 ? rows : refuse('Nothing to import')) {
        const [name, currency, subRateName] = [nameOf(row.destination), currencyOf(textOf(row.currency)), nameOf(row.subRate)];
        const rate: CustomUnitRate = rates.get(`${currency} ${name}`) ?? {
            customUnitRateID: newID(),
            name,
            currency,
            enabled: true,
            rate: 0,
        };
        rate.subRates ??= [];
        const present = rate.subRates.find((subRate) => subRate.name === subRateName);
        if (present) {
            present.rate = hundredths(row.amount);
        } else {
            rate.subRates.push({id: newID(), name: subRateName, rate: hundredths(row.amount)});
        }
        rates.set(`${currency} ${name}`, rate);
    }
    changeUnit(workspace, unit, {rates: Object.fromEntries([...rates.values()].map((rate) => [rate.customUnitRateID, rate]))});
    workspace.log('UPDATE_FIELD', 'imported per diem rates from a spreadsheet');
}

function readChange({name, currency, subRates}: Fields): Fields {
    const readSubRate = (sent: Fields) => ({id: nameOf(sent.id), name: nameOf(sent.name), rate: hundredths(sent.rate)});
    return {
        ...(name !== undefined && {name: nameOf(name)}),
        ...(currency !== undefined && {currency: currencyOf(textOf(currency))}),
        ...(subRates !== undefined && {subRates: listOf(subRates).map(readSubRate)}),
    };
}

function changeRates(workspace: Workspace) {
    const unit = findUnit(workspace) ?? refuse('No such unit');
    const changes = Object.entries(fieldsAt(workspace.json('rates'))).map(([id, sent]) => ({
        id,
        name: (entryOf(unit.rates, id) ?? refuse('No such rate')).name,
        change: sent === null ? null : readChange(fieldsAt(sent)),
    }));
    changeUnit(workspace, unit, {rates: Object.fromEntries(changes.map(({id, change}) => [id, change]))});
    const lines = changes.map(({name, change}): LogLine => [
        'UPDATE_FIELD',
        `${change ? 'changed' : 'removed'} the per diem rates of "${name}"`,
    ]);
    logAll(workspace, lines, ['UPDATE_FIELD', `changed the per diem rates of ${lines.length} destinations`]);
}

export const perDiemHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.IMPORT_PER_DIEM_RATES]: importRates,
        [WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT]: changeRates,
    }),
    [WRITE_COMMANDS.EXPORT_PER_DIEM_CSV]: allow(adminOf(), (call) => {
        const rows = Object.values(findUnit(workspaceOf(call))?.rates ?? {}).flatMap(({name, currency, subRates = []}) =>
            subRates.map((subRate) => [name, subRate.name, subRate.rate / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET, currency]),
        );
        return csvFile('PerDiem.csv', [['Destination', 'Subrate', 'Amount', 'Currency'], ...rows]);
    }),
};
