/*
 * Lists the workspace's name for its tax and its two default rates, each as a row that leads to
 * its own edit page. Everything shown is read from the policy's taxRates, and the marks for a row
 * are looked up by the name of the field that the row edits.
 */
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useFieldMarks} from '../entries/useFieldMarks';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

/** What a workspace calls its tax, and which rates expenses begin with. */
export default function WorkspaceTaxesSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, taxRates} = useTaxes();
    const marksOf = useFieldMarks(taxRates, 'taxRates');
    // The policy stores defaults as tax codes, so each is looked up in taxes to get a name to
    // show. With a defaultExternalID of 'A' and taxes.A named 'Standard', the row shows
    // 'Standard'. Missing tax rates, or a code that has no entry, leave the value undefined
    // instead of throwing.
    const settings: Settings = [
        {
            label: translate('workspace.taxes.customTaxName'),
            value: taxRates?.name,
            route: ROUTES.WORKSPACE_TAXES_SETTINGS_CUSTOM_TAX_NAME.getRoute(policyID),
            ...marksOf('name'),
        },
        {
            label: translate('workspace.taxes.workspaceDefault'),
            value: taxRates?.taxes[taxRates.defaultExternalID]?.name,
            route: ROUTES.WORKSPACE_TAXES_SETTINGS_WORKSPACE_CURRENCY_DEFAULT.getRoute(policyID),
            ...marksOf('defaultExternalID'),
        },
        {
            label: translate('workspace.taxes.foreignDefault'),
            value: taxRates?.taxes[taxRates.foreignTaxDefault]?.name,
            route: ROUTES.WORKSPACE_TAXES_SETTINGS_FOREIGN_CURRENCY_DEFAULT.getRoute(policyID),
            ...marksOf('foreignTaxDefault'),
        },
    ];
    return (
        <WorkspacePane
            testID="WorkspaceTaxesSettingsPage"
            title={translate('common.settings')}
            featureName={TAXES_FEATURE}
            shouldUseScrollView
        >
            <SettingsList settings={settings} />
        </WorkspacePane>
    );
}
