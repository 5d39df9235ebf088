/*
 * Gathers what the distance pages share: the workspace, its distance unit, the rates, the
 * addressed rate and the actions on several rates at once. Everything is derived from the policy
 * on each render, so the pages hold no copies. Without a distance unit the map of rates is empty
 * and the changing actions do nothing.
 */
import {mapValues} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {deletePolicyDistanceRates, setPolicyDistanceRatesEnabled} from '@src/libs/actions/workspaces';
import {convertAmountToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {getDistanceRateCustomUnit, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {CustomUnitRate} from '@src/types/lodex/workspaces/Policy';
import type {EntryActions} from '../entries/EntryActions';
import {useAddressedEntry} from '../entries/useAddressedEntry';

export const DISTANCE_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED;

/** The distance rates of the workspace that the address names, and the one that it names. */
export function useDistanceRates() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    const unit = getDistanceRateCustomUnit(policy);
    const rates = unit?.rates ?? {};
    // Pages whose address names no rate use this hook too, so callers must be ready for a rate
    // that is undefined.
    const {key: rateID, entry: rate} = useAddressedEntry(rates, 'rateID');
    // The message shown instead of carrying out an action that would leave no rate enabled.
    const keepOne = {
        title: translate('workspace.distanceRates.oopsNotSoFast'),
        prompt: translate('workspace.distanceRates.workspaceNeeds'),
    };
    // These take lists of IDs, so the table can use them for a selection and the details page for
    // its one rate. The label's translation key is composed from the action's name, so each action
    // needs a phrase that ends in "Rates".
    const actions: EntryActions = {
        getLabel: (action, count) => translate(`workspace.distanceRates.${action}Rates`, {count}),
        getDeletePrompt: (count) => translate('workspace.distanceRates.areYouSureDelete', {count}),
        // The map is reduced to the enabled flags first, and a rate without a flag counts as
        // disabled. A result of undefined means that the action may go ahead.
        getRefusal: (ids) =>
            isLastEnabled(
                mapValues(rates, ({enabled = false}) => ({enabled})),
                ids,
            )
                ? keepOne
                : undefined,
        // Complete rates are sent, with the new flag laid over them. The ID is set from the map's
        // key, so it is there even if the stored rate lacks one.
        setEnabled: (ids, enabled) =>
            unit &&
            setPolicyDistanceRatesEnabled(
                policyID,
                unit,
                ids.map((id) => ({...rates[id], customUnitRateID: id, enabled})),
            ),
        remove: (ids) => unit && deletePolicyDistanceRates(policyID, unit.customUnitID, ids),
    };
    return {
        policyID,
        policy,
        unit,
        rates,
        rateID,
        rate,
        actions,
        hasTax: !!policy?.tax?.trackingEnabled && !!unit?.attributes?.taxEnabled,
        /** "$0.70 / mi" */
        getPriceText: ({rate: price, currency}: Pick<CustomUnitRate, 'rate' | 'currency'>) =>
            `${consult(() => convertAmountToDisplayString(price, currency))} / ${unit?.attributes?.unit ?? CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES}`,
    };
}
