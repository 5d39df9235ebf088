/*
 * Turns the workspace's tax rates into table rows sorted by name and wires the table to navigation
 * and error clearing. The tax code serves as the row key throughout, so a pressed or dismissed row
 * leads straight back to its rate. When accounting software supplies the taxes, the description
 * says so and the button for adding a rate is left out.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearTaxRateError} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {EntryTable} from '../entries/EntryTable';
import {getRowMarks} from '../entries/getRowMarks';
import {ImportedFromAccounting} from '../entries/ImportedFromAccounting';
import {useListMenu} from '../entries/useListMenu';
import {TAXES_FEATURE, useTaxes} from './useTaxes';

const VALUE_WIDTH = 64;

/** The tax rates that members choose from. */
export default function WorkspaceTaxesPage() {
    const {translate, localeCompare} = useLocalize();
    const {policyID, policy, taxRates, isImported, actions, getDefaultText} = useTaxes();
    // A missing tax list counts as an empty one. Codes are the record's own keys and therefore
    // unique, which names need not be, so they make the row key. For a default rate the same text
    // fills the second line and disables the checkbox; for others getDefaultText gives undefined
    // and the checkbox stays usable.
    const rows = Object.entries(taxRates?.taxes ?? {})
        .map(([code, rate]) => ({
            keyForList: code,
            text: rate.name,
            alternateText: getDefaultText(code),
            value: rate.value,
            isEnabled: !rate.isDisabled,
            isDisabledCheckbox: !!getDefaultText(code),
            ...getRowMarks(rate),
        }))
        .toSorted((one, other) => localeCompare(one.text, other.text));
    const moreItems = useListMenu({settingsRoute: ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(policyID)});
    // Built in either case, but handed to the table only when the taxes are not imported.
    const add = {
        text: translate('workspace.taxes.addRate'),
        onPress: () => Navigation.navigate(ROUTES.WORKSPACE_TAX_CREATE.getRoute(policyID)),
    };
    // The search looks at a rate's name and value; neither the code nor the default text is
    // matched.
    return (
        <EntryTable
            testID="WorkspaceTaxesPage"
            title={translate('workspace.common.taxes')}
            featureName={TAXES_FEATURE}
            description={
                isImported ? (
                    <ImportedFromAccounting policy={policy} text="workspace.taxes.importedFromAccountingSoftware" />
                ) : (
                    translate('workspace.taxes.subtitle')
                )
            }
            rows={rows}
            columns={[{title: translate('workspace.taxes.value'), render: ({value}) => value, width: VALUE_WIDTH}]}
            findLabel={translate('workspace.taxes.findTaxRate')}
            getSearchTexts={({text, value}) => [text, value]}
            actions={actions}
            mainButton={isImported ? undefined : add}
            moreItems={moreItems}
            onOpen={({keyForList}) => Navigation.navigate(ROUTES.WORKSPACE_TAX_EDIT.getRoute(policyID, keyForList))}
            onDismissError={({keyForList}) => clearTaxRateError(policyID, keyForList)}
        />
    );
}
