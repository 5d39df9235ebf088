/*
 * Serves three settings of a workspace's taxes, told apart by the name of the route. The custom
 * name gets a text pane with its own checks; the two defaults share a pane for choosing a rate and
 * differ only in what a table gives them. Test ID, feature and way back are the same for all
 * three.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import type {taxSettingPanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {setForeignCurrencyDefault, setPolicyCustomTaxName, setWorkspaceCurrencyDefault} from '@src/libs/actions/workspaces';
import {getNameLengthError} from '@src/libs/workspaces/PolicyUtils';
import type {PaneProps} from '../entries/PaneProps';
import {TaxChoicePane} from '../entries/TaxChoicePane';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

/**
 * Keyed by route name, so the route picks the title, the field of the tax rates that is read and
 * the action that writes it. The constant assertion keeps the field names literal, which lets them
 * index the tax rates.
 */
const DEFAULTS = {
    WORKSPACE_TAXES_SETTINGS_WORKSPACE_CURRENCY_DEFAULT: {
        title: 'workspace.taxes.workspaceDefault',
        field: 'defaultExternalID',
        save: setWorkspaceCurrencyDefault,
    },
    WORKSPACE_TAXES_SETTINGS_FOREIGN_CURRENCY_DEFAULT: {
        title: 'workspace.taxes.foreignDefault',
        field: 'foreignTaxDefault',
        save: setForeignCurrencyDefault,
    },
} as const;

/** Changes the name of a workspace's tax, or one of its two defaults. */
export default function TaxSettingPage({route}: PaneProps<typeof taxSettingPanes>) {
    const {translate} = useLocalize();
    const {policyID, taxRates} = useTaxes();
    const pane = {
        testID: 'TaxSettingPage',
        featureName: TAXES_FEATURE,
        backButtonRoute: ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(policyID),
    };
    // Leaving here narrows the route name to the two keys of the table, which the lookup below
    // depends on.
    if (route.name === 'WORKSPACE_TAXES_SETTINGS_CUSTOM_TAX_NAME') {
        return (
            <TextPane
                {...pane}
                title={translate('workspace.taxes.customTaxName')}
                label={translate('workspace.editor.nameInputLabel')}
                value={taxRates?.name}
                getError={(name) =>
                    name ? getNameLengthError(name, CONST.TAX_RATES.CUSTOM_NAME_MAX_LENGTH) : 'workspace.taxes.error.customNameRequired'
                }
                onSave={(name) => name !== taxRates?.name && setPolicyCustomTaxName(policyID, name)}
            />
        );
    }
    const {title, field, save} = DEFAULTS[route.name];
    // On the route for the foreign default, for example, this reads foreignTaxDefault and saves
    // the chosen code with setForeignCurrencyDefault.
    return <TaxChoicePane {...pane} title={translate(title)} value={taxRates?.[field]} onSelect={(code) => save(policyID, code)} />;
}
