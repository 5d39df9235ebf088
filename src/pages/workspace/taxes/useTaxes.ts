/*
 * Gathers what the tax pages share: the workspace, its rates, the rate named in the address, and
 * the actions on rates. Since the list and the edit page take the same actions and default wording
 * from here, a rule changed here changes for both.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {importsTaxes} from '@src/libs/accounting';
import {deletePolicyTaxes, setPolicyTaxesEnabled} from '@src/libs/actions/workspaces';
import type {EntryActions} from '../entries/EntryActions';
import {useAddressedEntry} from '../entries/useAddressedEntry';

export const TAXES_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED;

/** The tax rates of the workspace that the address names, and the one that it names. */
export function useTaxes() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const taxRates = policy?.taxRates;
    const {key: code, entry: rate} = useAddressedEntry(taxRates?.taxes, 'taxCode', 'previousTaxCode');
    const isImported = importsTaxes(policy);
    // Without a remove function there is nothing to delete with: that is so for imported taxes and
    // when the addressed rate is the workspace default.
    const actions: EntryActions = {
        // Deleting has separate phrases for one rate and for several, while the other actions
        // build the phrase key from their own name and pass the count on. A new action therefore
        // needs a matching translation key.
        getLabel: (action, count) =>
            action === 'delete'
                ? translate(count === 1 ? 'workspace.taxes.actions.delete' : 'workspace.taxes.actions.deleteMultiple')
                : translate(`workspace.taxes.actions.${action}TaxRates`, {count}),
        getDeletePrompt: (count) =>
            count === 1
                ? translate('workspace.taxes.deleteTaxConfirmation')
                : translate('workspace.taxes.deleteMultipleTaxConfirmation', {taxAmount: String(count)}),
        setEnabled: (codes, isEnabled) => setPolicyTaxesEnabled(policyID, codes, isEnabled),
        remove: isImported || code === taxRates?.defaultExternalID ? undefined : (codes) => deletePolicyTaxes(policyID, codes),
    };
    /** Says what a rate is the default of. Such a rate has to stay enabled. */
    const getDefaultText = (of: string) => {
        // One rate can fill both roles, so both are checked before wording. Both give the plain
        // default text, one alone gives the text for that role, and neither gives undefined, which
        // callers read as "not a default".
        const [isOwn, isForeign] = [of === taxRates?.defaultExternalID, of === taxRates?.foreignTaxDefault];
        if (isOwn) {
            return translate(isForeign ? 'common.default' : 'workspace.taxes.workspaceDefault');
        }
        return isForeign ? translate('workspace.taxes.foreignDefault') : undefined;
    };
    return {policyID, policy, taxRates, code, rate, isImported, actions, getDefaultText};
}
