/*
 * Edits one field of a tax rate, chosen by the name of the route. All three panes share the same
 * base props, check the input with the validators for taxes and save through an action for that
 * field. The rate is found by its code, which is also part of the way back, so changing the code
 * needs a back route of its own.
 */
import {AmountPane} from '@src/components/workspaces/AmountPane';
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import type {taxValuePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {renamePolicyTax, setPolicyTaxCode, updatePolicyTaxValue} from '@src/libs/actions/workspaces';
import {validateTaxCode, validateTaxName, validateTaxValue} from '@src/libs/workspaces/TaxUtils';
import type {PaneProps} from '../entries/PaneProps';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

/** Changes the name, the percentage or the code of a tax rate. */
export default function TaxValuePage({route}: PaneProps<typeof taxValuePanes>) {
    const {translate} = useLocalize();
    const {policyID, policy, code, rate, isImported} = useTaxes();
    // The stored value is text, and parsing stops at the first character that cannot belong to a
    // number: 7.5% gives 7.5. Without a rate it is 0, but the pane is blocked then anyway.
    const percent = Number.parseFloat(rate?.value ?? '0');
    // Blocks the pane when there is no such rate, or when the taxes are imported.
    const pane = {
        testID: 'TaxValuePage',
        featureName: TAXES_FEATURE,
        shouldBeBlocked: !rate || isImported,
        backButtonRoute: ROUTES.WORKSPACE_TAX_EDIT.getRoute(policyID, code),
    };
    switch (route.name) {
        case 'WORKSPACE_TAX_NAME':
            return (
                <TextPane
                    {...pane}
                    title={translate('common.name')}
                    value={rate?.name}
                    getError={(name) => validateTaxName(policy, {name}, code).name}
                    onSave={(name) => name !== rate?.name && renamePolicyTax(policyID, code, name)}
                />
            );
        // The pane gets the bare number and shows the percent sign as its unit. The comparison is
        // made between numbers, so 7.50 typed over 7.5 saves nothing.
        case 'WORKSPACE_TAX_VALUE':
            return (
                <AmountPane
                    {...pane}
                    title={translate('workspace.taxes.value')}
                    value={String(percent)}
                    unit="%"
                    decimals={CONST.MAX_TAX_RATE_DECIMAL_PLACES}
                    getError={(value) => validateTaxValue({value}).value}
                    onSave={(value) => Number(value) !== percent && updatePolicyTaxValue(policyID, code, Number(value))}
                />
            );
        // Takes the remaining route, that of the tax code. After a change the edit page has to be
        // opened under the new code, as the old one no longer leads to the rate; when no code is
        // handed over, the way back uses the present one.
        default:
            return (
                <TextPane
                    {...pane}
                    title={translate('workspace.taxes.taxCode')}
                    value={code}
                    getError={(taxCode) => validateTaxCode(policy, {taxCode}, code).taxCode}
                    onSave={(taxCode) => setPolicyTaxCode(policyID, code, taxCode)}
                    getBackRoute={(taxCode = code) => ROUTES.WORKSPACE_TAX_EDIT.getRoute(policyID, taxCode)}
                    isRenaming
                />
            );
    }
}
