/*
 * Imports, changes and exports the daily amounts that a workspace pays by destination, kept as the
 * rates of one custom unit that is found by its name. An import or a change is read from the
 * request's JSON by small readers that refuse what doesn't fit, is turned into a record of rates
 * by ID, and goes to `changeUnit` in one piece. The two differ when the unit is missing: an import
 * makes it first, while a change is refused. The export only reads, and gives the amounts as
 * decimals instead of whole hundredths.
 */
import {randomBytes} from 'node:crypto';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {CustomUnit, CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import {adminOf, allow, refuse} from '../../access';
import type {Answer, Handlers} from '../../Command';
import {fieldsAt, isFields, listOf, textOf, type Fields} from '../../store/records';
import {changeUnit, correctRates} from './distanceRates';
import {csvFile} from './sheets';
import {currencyOf, entryOf, nameOf} from './values';
import {forAdmins, logAll, namedWorkspace, type LogLine, type Workspace} from './workspace';

/** Daily amounts by destination. A destination has one currency, so the same name in another currency is another destination. */

const {NAME_PER_DIEM_INTERNATIONAL: NAME} = CONST.CUSTOM_UNITS;

type SubRate = NonNullable<CustomUnitRate['subRates']>[number];

const newID = () => randomBytes(8).toString('hex').toUpperCase();
/**
 * Takes a whole number as it is and converts nothing: 1250 passes, while 12.5 and the text "1250"
 * are refused.
 */
const hundredths = (value: unknown) => (typeof value === 'number' && Number.isSafeInteger(value) ? value : refuse('Not an amount'));
const findUnit = ({policy}: Workspace) => Object.values(policy.customUnits ?? {}).find(({name}) => name === NAME);

/** The workspace's unit of days, which it gets the first time that it needs one. */
export function perDiemUnitOf(workspace: Workspace): CustomUnit {
    // Looking first keeps a second import from making another unit of the same name, of which
    // `findUnit` would see only one.
    const present = findUnit(workspace);
    if (present) {
        return present;
    }
    // Nothing is stored yet, so the whole unit is also the change. Its empty rates let an import
    // go on as with any other unit.
    const unit = {customUnitID: newID(), name: NAME, enabled: true, rates: {}};
    changeUnit(workspace, unit, unit);
    return unit;
}

const readRow = ({destination, currency, subRate, amount}: Fields) => ({
    destination: nameOf(destination),
    currency: currencyOf(textOf(currency)),
    subRate: nameOf(subRate),
    rate: hundredths(amount),
});

/** A sheet that names a destination with all its subrates, and only in another currency, has changed its currency. */
function currencyAfter(
    rows: Array<ReturnType<typeof readRow>>,
    {name, currency, subRates = []}: CustomUnitRate,
    present: CustomUnitRate[],
) {
    // Say Oslo is stored in NOK with Breakfast and Dinner. Rows that give both in EUR move it to
    // EUR. With Breakfast alone in EUR it stays in NOK, and the row makes a second Oslo in EUR.
    const own = rows.filter(({destination}) => destination === name);
    // The set drops repeats, so `others` is empty however many rows share one currency. Without
    // rows for this destination `sent` is undefined and the currency stays.
    const [sent, ...others] = new Set(own.map((row) => row.currency));
    const isWhole = subRates.every((subRate) => own.some((row) => row.subRate === subRate.name));
    // With two destinations of this name it would be unclear which one moves, and both could end
    // up under the same key.
    const isOnly = present.filter((rate) => rate.name === name).length === 1;
    return sent && others.length === 0 && isWhole && isOnly ? sent : currency;
}

/** A row for a subrate that is there already gives it its new amount. */
function importRates(workspace: Workspace<'rates'>) {
    const unit = perDiemUnitOf(workspace);
    const rows = listOf(workspace.json('rates')).map(readRow);
    // The rows below write into these rates, so they are deep copies and the unit keeps its former
    // amounts until `changeUnit`.
    const present: CustomUnitRate[] = Object.values(structuredClone(unit.rates)).map((rate, _, all) => ({
        ...rate,
        currency: currencyAfter(rows, rate, all),
    }));
    // The key has the currency after the move, so rows in the new currency find the old rate and
    // keep its ID.
    const rates = new Map(present.map((rate) => [`${rate.currency} ${rate.name}`, rate]));
    for (const {destination: name, currency, subRate: subRateName, rate: amount} of rows.length > 0 ? rows : refuse('Nothing to import')) {
        const rate: CustomUnitRate = rates.get(`${currency} ${name}`) ?? {
            customUnitRateID: newID(),
            name,
            currency,
            enabled: true,
            rate: 0,
        };
        rate.subRates ??= [];
        // A subrate that comes twice in the sheet is found here the second time, so the last
        // amount wins.
        const known = rate.subRates.find((subRate) => subRate.name === subRateName);
        if (known) {
            known.rate = amount;
        } else {
            rate.subRates.push({id: newID(), name: subRateName, rate: amount});
        }
        rates.set(`${currency} ${name}`, rate);
    }
    changeUnit(workspace, unit, {rates: Object.fromEntries([...rates.values()].map((rate) => [rate.customUnitRateID, rate]))});
    workspace.log('UPDATE_FIELD', 'imported per diem rates from a spreadsheet');
}

/** A change names only the subrates that it is about, with null for one that goes. Older clients send the whole list. */
function readSubRates(before: SubRate[], sent: unknown): SubRate[] {
    const readSubRate = ({id, name, rate}: Fields) => ({id: nameOf(id), name: nameOf(name), rate: hundredths(rate)});
    if (!isFields(sent)) {
        return listOf(sent).map(readSubRate);
    }
    // Null for a subrate that is already gone is fine, as the result is the same. New fields for
    // one would have nothing to change.
    const isGone = ([id, change]: [string, unknown]) => change !== null && !before.some((subRate) => subRate.id === id);
    if (Object.entries(sent).some(isGone)) {
        refuse('No such subrate');
    }
    // Going through the stored list keeps its order and the subrates that weren't named. From A
    // 1000 and B 2000, a change of A's rate to 1500 with null for B leaves A 1500 alone.
    return before.flatMap((subRate) => {
        const change = entryOf(sent, subRate.id);
        return change === null ? [] : readSubRate({...subRate, ...fieldsAt(change)});
    });
}

/** Null deletes the destination, which also goes with its last subrate. */
function readChange({subRates: before = []}: CustomUnitRate, sent: unknown): Fields | null {
    const {name, currency, subRates} = fieldsAt(sent);
    const after = subRates === undefined ? undefined : readSubRates(before, subRates);
    // An undefined `after` means that the subrates weren't part of the change, which must not
    // count as having none left.
    if (sent === null || after?.length === 0) {
        return null;
    }
    return {
        ...(name !== undefined && {name: nameOf(name)}),
        ...(currency !== undefined && {currency: currencyOf(textOf(currency))}),
        ...(after && {subRates: after}),
    };
}

/**
 * Tells whether a change only takes away. Such a change asks nothing more of a destination that is
 * already gone, so `changeRates` passes over it instead of refusing.
 */
function isDeletion(sent: unknown): boolean {
    const {subRates} = fieldsAt(sent);
    return sent === null || (isFields(subRates) && Object.values(subRates).every((change) => change === null));
}

function changeRates(workspace: Workspace<'rates'>): Answer {
    const unit = findUnit(workspace) ?? refuse('No such unit');
    const sent = Object.entries(fieldsAt(workspace.json('rates')));
    // Somebody else may have removed what the client has changed, or added to what it has deleted.
    const getCorrections = () =>
        correctRates(
            workspace,
            unit,
            sent.map(([id]) => id),
        );
    // Every change is read before `changeUnit` runs once for all of them. The name is taken here
    // too, so the log speaks of a renamed destination by its former name.
    const changes = sent.flatMap(([id, fields]) => {
        const rate = entryOf(unit.rates, id);
        if (rate) {
            return [{id, name: rate.name, change: readChange(rate, fields)}];
        }
        return isDeletion(fields) ? [] : refuse('No such rate', getCorrections);
    });
    changeUnit(workspace, unit, {rates: Object.fromEntries(changes.map(({id, change}) => [id, change]))});
    const tellOf = (isLeft: boolean, destinations: string): LogLine => [
        'UPDATE_FIELD',
        `${isLeft ? 'changed' : 'removed'} the per diem rates of ${destinations}`,
    ];
    const lines = changes.map(({name, change}) => tellOf(!!change, `"${name}"`));
    // The last line sums up the others and says "removed" only if no destination is left: two
    // changed and one removed give "changed the per diem rates of 3 destinations".
    logAll(
        workspace,
        lines,
        tellOf(
            changes.some(({change}) => change),
            `${lines.length} destinations`,
        ),
    );
    return {corrections: getCorrections()};
}

export const perDiemHandlers: Handlers = {
    ...forAdmins({
        [WRITE_COMMANDS.IMPORT_PER_DIEM_RATES]: importRates,
        [WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT]: changeRates,
    }),
    [WRITE_COMMANDS.EXPORT_PER_DIEM_CSV]: allow(adminOf(), (call) => {
        // Each subrate becomes a row of its own. A workspace without the unit gets a sheet with
        // the headings alone.
        const rows = Object.values(findUnit(namedWorkspace(call))?.rates ?? {}).flatMap(({name, currency, subRates = []}) =>
            subRates.map((subRate) => [name, subRate.name, subRate.rate / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET, currency]),
        );
        return csvFile(call, 'PerDiem.csv', [['Destination', 'Subrate', 'Amount', 'Currency'], ...rows]);
    }),
};
