/*
 * Handles what admins do with the distance rates of a workspace: adding, removing, pricing,
 * naming, enabling and taxing them, and setting the unit, tax switch and default category of the
 * custom unit they belong to. Handlers find the unit, check what was sent, write just the changed
 * fields through changeUnit and log the change. Commands that take a list of rates share setRates,
 * which gets the one differing step as a function. Where rates are disabled or deleted,
 * keepOneRate has to run after the writes, since it compares the unit from before with the unit as
 * it stands then.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import type {DistanceRates} from '@src/types/commands/workspaces';
import type {CustomUnit, CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import {refuse} from '../../access';
import {fieldsAt, listOf, textOf, type Fields} from '../../store/records';
import {categoryNamed} from './categories';
import {inItsCurrency} from './repricing';
import {entryOf, flag, fraction, freeName, nameOf, oneOf, standingEntries} from './values';
import {correctPolicy, forAdmins, turned, type Workspace, type WorkspaceWork} from './workspace';

const {DISTANCE_UNIT_MILES, DISTANCE_UNIT_KILOMETERS} = CONST.CUSTOM_UNITS;

/**
 * The ID may come from parsed JSON and be of any type, so it goes through textOf before the
 * lookup. An unknown unit ends the command here, and callers need no check of their own.
 */
const unitWithID = ({policy}: Workspace, id: unknown) => entryOf(policy.customUnits, textOf(id)) ?? refuse('No such unit');
const unitNamed = (workspace: Workspace<'customUnitID'>) => unitWithID(workspace, workspace.text('customUnitID'));
/**
 * Takes only the part that changes, nested as in the policy, and counts on update to merge it.
 * Other units, and other rates of the same unit, are not repeated here and have to survive.
 */
export const changeUnit = ({update}: Workspace, {customUnitID}: CustomUnit, fields: Fields) =>
    update({customUnits: {[customUnitID]: fields}});

/** Tells how rates stand, for a client that has changed them while somebody else did. */
export const correctRates = (workspace: Workspace, {customUnitID}: CustomUnit, rateIDs: readonly string[]) =>
    correctPolicy(workspace, {
        customUnits: {[customUnitID]: {rates: standingEntries(workspace.policy.customUnits?.[customUnitID]?.rates, rateIDs)}},
    });

/**
 * True if at least one rate is enabled. A unit without rates offers none.
 */
const offersRate = ({rates}: CustomUnit) => Object.values(rates).some(({enabled}) => enabled);

/** Refuses to take away the last rate that members can choose: each of two admins may have counted on the one that the other took. */
function keepOneRate(workspace: Workspace<'customUnitID'>, before: CustomUnit, rateIDs: readonly string[]) {
    // The unit is looked up again to see the changes just made, while "before" must have been read
    // ahead of them. A unit that offered no rate to begin with passes, so its disabled rates can
    // still be renamed or deleted.
    if (offersRate(before) && !offersRate(unitNamed(workspace))) {
        refuse('No rate would be left', () => correctRates(workspace, before, rateIDs));
    }
}

/**
 * Zero, negative numbers and numbers sent as text, such as "70", are refused.
 */
const price = (value: unknown) => (typeof value === 'number' && value > 0 ? value : refuse('Not a rate'));
/**
 * Number drops the zeros that toFixed leaves at the end, so an amount of 0.500 is logged as 0.5.
 */
const priceText = ({rate = 0, currency = ''}: CustomUnitRate) =>
    `${Number((rate / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET).toFixed(CONST.MAX_TAX_RATE_DECIMAL_PLACES))} ${currency}`;

/**
 * The fields to merge into the rate, the words that open the log's sentence, and what the log
 * entry holds beyond the names of unit and rate.
 */
type RateChange = [fields: Fields, text: string, payload?: Fields];

/** The work of a command that changes one field of the rates it lists. */
const setRates =
    (changeOf: (sent: Fields, rate: CustomUnitRate, workspace: Workspace) => RateChange): WorkspaceWork<keyof DistanceRates> =>
    (workspace) => {
        const unit = unitNamed(workspace);
        const changes = listOf(workspace.json('customUnitRateArray'));
        // The IDs come from the client's JSON. They are made text in one place, so that lookup,
        // refusal and the last check all use the same form.
        const idOf = ({customUnitRateID}: Fields) => textOf(customUnitRateID);
        for (const sent of changes) {
            // One unknown ID refuses the command, and the client is told how all the rates it sent
            // stand, not just the missing one.
            const rate = entryOf(unit.rates, idOf(sent)) ?? refuse('No such rate', () => correctRates(workspace, unit, changes.map(idOf)));
            const [fields, text, payload] = changeOf(sent, rate, workspace);
            // Keyed by the ID in the stored rate rather than by the one that was sent.
            changeUnit(workspace, unit, {rates: {[rate.customUnitRateID]: fields}});
            workspace.log('UPDATE_CUSTOM_UNIT_RATE', `${text} the distance rate "${rate.name}"`, {
                customUnitName: unit.name,
                customUnitRateName: rate.name,
                ...payload,
            });
        }
        // Once after the loop, not for each rate: a list may disable one rate and enable another,
        // and only the outcome counts.
        keepOneRate(workspace, unit, changes.map(idOf));
    };

export const distanceRateHandlers = forAdmins({
    [WRITE_COMMANDS.CREATE_POLICY_DISTANCE_RATE]: (workspace) => {
        const [unit, sent] = [unitNamed(workspace), fieldsAt(workspace.json('customUnitRate'))];
        const customUnitRateID = freeName(unit.rates, sent.customUnitRateID);
        // The price is passed on with the currency the client named, because the rate is stored
        // under the workspace's output currency, whatever was sent.
        const rate = inItsCurrency(workspace, price(sent.rate), textOf(sent.currency));
        const {outputCurrency: currency} = workspace.policy;
        // Enabled unless the client says false outright; a missing value counts as enabled.
        const created = {customUnitRateID, name: nameOf(sent.name), rate, currency, enabled: sent.enabled !== false};
        changeUnit(workspace, unit, {rates: {[customUnitRateID]: created}});
        workspace.log('ADD_CUSTOM_UNIT_RATE', `added the distance rate "${created.name}"`);
    },
    [WRITE_COMMANDS.DELETE_POLICY_DISTANCE_RATES]: (workspace) => {
        const [unit, rateIDs] = [unitNamed(workspace), workspace.list('customUnitRateID')];
        // IDs that match no rate are skipped instead of refused, so deleting a rate that is
        // already gone does no harm to the rest of the list.
        for (const {customUnitRateID, name} of rateIDs.flatMap((id) => entryOf(unit.rates, id) ?? [])) {
            changeUnit(workspace, unit, {rates: {[customUnitRateID]: null}});
            workspace.log('DELETE_CUSTOM_UNIT_RATE', `removed the distance rate "${name}"`);
        }
        keepOneRate(workspace, unit, rateIDs);
    },
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE]: setRates((sent, old, workspace) => {
        // Only the amount is written and the rate keeps its currency, which is why the log prints
        // the new amount with the old rate's currency.
        const rate = inItsCurrency(workspace, price(sent.rate), textOf(sent.currency));
        return [{rate}, 'changed the amount of', {updatedField: 'rate', oldValue: priceText(old), newValue: priceText({...old, rate})}];
    }),
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME]: setRates(({name}) => [{name: nameOf(name)}, `gave the name "${nameOf(name)}" to`]),
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED]: setRates(({enabled}) => [{enabled: flag(enabled)}, turned(flag(enabled))]),
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE]: setRates((sent, {attributes}, {policy: {taxRates}}) => {
        const taxRateExternalID = textOf(fieldsAt(sent, 'attributes').taxRateExternalID);
        const tax = entryOf(taxRates?.taxes, taxRateExternalID) ?? refuse('No such tax rate');
        // Undefined if the rate had no tax rate, or one that no longer exists. The log entry then
        // has no old name or percentage, and the change still goes through.
        const old = entryOf(taxRates?.taxes, attributes?.taxRateExternalID ?? '');
        const payload = {
            updatedField: 'taxRateExternalID',
            oldValue: old?.name,
            oldTaxPercentage: old?.value,
            newValue: tax.name,
            newTaxPercentage: tax.value,
        };
        return [{attributes: {taxRateExternalID}}, 'changed the tax rate of', payload];
    }),
    [WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE]: setRates((sent, {attributes, rate = 0}) => {
        const taxClaimablePercentage = fraction(fieldsAt(sent, 'attributes').taxClaimablePercentage);
        // As it was typed: the part of the price
        const partOf = (portion: number) => (portion * rate) / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;
        // The fraction is logged as an amount: half of a rate of 70 is 35, divided by the same
        // offset as in priceText. An old portion that is missing or 0 is logged as it is.
        const payload = {
            updatedField: 'taxClaimablePercentage',
            oldValue: attributes?.taxClaimablePercentage && partOf(attributes.taxClaimablePercentage),
            newValue: partOf(taxClaimablePercentage),
        };
        return [{attributes: {taxClaimablePercentage}}, 'changed the reclaimable portion of', payload];
    }),
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT]: (workspace) => {
        const sent = fieldsAt(workspace.json('customUnit'));
        const unit = unitWithID(workspace, sent.customUnitID);
        // Only these two units are accepted. The rates keep their numbers, so 70 for a mile
        // becomes 70 for a kilometre.
        const newValue = oneOf(fieldsAt(sent, 'attributes').unit, {DISTANCE_UNIT_MILES, DISTANCE_UNIT_KILOMETERS});
        changeUnit(workspace, unit, {attributes: {unit: newValue}});
        workspace.log('UPDATE_CUSTOM_UNIT', `set the unit of distance to ${newValue}`, {
            customUnitName: unit.name,
            updatedField: 'unit',
            oldValue: unit.attributes?.unit,
            newValue,
        });
    },
    [WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX]: (workspace) => {
        const sent = fieldsAt(workspace.json('customUnit'));
        // The unit's ID and the switch both come inside the customUnit JSON, not as parameters of
        // their own.
        const [unit, taxEnabled] = [unitWithID(workspace, sent.customUnitID), flag(fieldsAt(sent, 'attributes').taxEnabled)];
        changeUnit(workspace, unit, {attributes: {taxEnabled}});
        workspace.log('UPDATE_CUSTOM_UNIT', `${turned(taxEnabled)} tax on distance rates`, {
            customUnitName: unit.name,
            updatedField: 'taxEnabled',
            newValue: taxEnabled,
        });
    },
    [WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY]: (workspace) => {
        // Stores the name of the category that was found, so the default refers to one the
        // workspace has.
        const [unit, {name}] = [unitNamed(workspace), categoryNamed(workspace, workspace.text('category'))];
        changeUnit(workspace, unit, {defaultCategory: name});
        const payload = {customUnitName: unit.name, updatedField: 'default category', oldValue: unit.defaultCategory, newValue: name};
        workspace.log('UPDATE_CUSTOM_UNIT', `set the default category of "${unit.name}" to "${name}"`, payload);
    },
});
