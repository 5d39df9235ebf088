/*
 * Resolves the workspace's per-diem unit, then the rate and the subrate that the address names,
 * and hands them out with the actions on them. Each lookup rests on the one before it, from policy
 * to unit to rate to subrate, so a missing unit leaves nothing to find further down.
 */
import {keyBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearPolicyErrorsAt, deleteWorkspacePerDiemRates} from '@src/libs/actions/workspaces';
import {getPerDiemCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {EntryActions} from '../entries/EntryActions';
import {useAddressedEntry} from '../entries/useAddressedEntry';

export const PER_DIEM_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED;

/** The per-diem rates of the workspace that the address names, with the destination and the subrate that it names. */
export function usePerDiem() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const unit = getPerDiemCustomUnit(policy);
    const {key: rateID, entry: rate} = useAddressedEntry(unit?.rates, 'rateID');
    // Subrates come as a list, so they are keyed by ID first to be looked up the way rates are.
    const {key: subRateID, entry: subRate} = useAddressedEntry(
        keyBy(rate?.subRates ?? [], ({id}) => id),
        'subRateID',
    );
    const actions: EntryActions = {
        getLabel: (_action, count) => translate('workspace.perDiem.deleteRates', {count}),
        getDeletePrompt: (count) => translate('workspace.perDiem.areYouSureDelete', {count}),
        remove: (ids) => deleteWorkspacePerDiemRates(policyID, ids),
    };
    // Takes the ID of a rate, not of a subrate, and does nothing while there is no unit.
    const dismissError = (id: string) => unit && clearPolicyErrorsAt(policyID, ['customUnits', unit.customUnitID, 'rates', id]);
    return {policyID, policy, unit, rateID, rate, subRateID, subRate, actions, dismissError};
}
