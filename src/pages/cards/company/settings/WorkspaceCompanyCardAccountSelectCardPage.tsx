/*
 * Offers the accounts of the connected accounting service as export targets for one card, with a
 * default choice in front. The shared card hook supplies the card, the connection and the export
 * options; the options give both the list of accounts and the name of the field in which the
 * choice is stored. Picking a row writes the account under that field.
 */
import {WorkspaceEmptyStateSection} from '@src/components/workspaces/WorkspaceEmptyStateSection';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import {connectionSettingPanes} from '@src/constants/navigation/accounting';
import {route} from '@src/constants/navigation/route';
import {useLocalize} from '@src/hooks/useLocalize';
import {getRouteParamForConnection} from '@src/libs/accounting';
import {setCompanyCardExportAccount} from '@src/libs/actions/cards/companyCards';
import {environmentURL} from '@src/libs/platform/Environment';
import {useCompanyCard} from './useCompanyCard';

const TEXTS = 'workspace.moreFeatures.companyCards';
const {DEFAULT_EXPORT_TYPE} = CONST.COMPANY_CARDS;
const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;

/** Chooses the account in the workspace's accounting service to which one card's charges go. */
export default function WorkspaceCompanyCardAccountSelectCardPage() {
    const {translate, translateHTML} = useLocalize();
    const {policyID, card, cardID, feed, fundID, connection, exportOptions, detailsRoute, frame} = useCompanyCard();
    const integration = NAME_USER_FRIENDLY[connection];
    // The account's name serves as both value and label, so what gets saved for the card is the
    // name. Without export options the list is empty.
    const accounts = exportOptions?.accounts.map(({name}) => ({value: name, text: name})) ?? [];
    // The default choice is added only when there are real accounts. Two accounts give three
    // choices, while none gives zero and not one, which leaves the list truly empty for the
    // explanation passed as listEmptyContent.
    const choices = accounts.length > 0 ? [{value: DEFAULT_EXPORT_TYPE, text: translate(`${TEXTS}.defaultCard`)}, ...accounts] : [];
    const exportPage = route(connectionSettingPanes.POLICY_ACCOUNTING_SECTION).getRoute(
        policyID,
        getRouteParamForConnection(connection) ?? '',
        'export',
    );
    // Xero's text takes the integration name alone; the others also get a link to the export
    // settings. One trailing slash is cut from the base before joining, so a base ending in "app/"
    // and the page "x/export" give "app/x/export" and not a double slash.
    const explanation =
        connection === NAME.XERO
            ? translateHTML(`${TEXTS}.integrationExportTitleXero`, {integration})
            : translateHTML(`${TEXTS}.integrationExportTitle`, {
                  integration,
                  exportPageLink: `${environmentURL.replace(/\/$/, '')}/${exportPage}`,
              });
    // A missing card, missing options or an unset field all show the default as chosen. Without
    // export options a selection saves nothing, because there is no field name to write to.
    return (
        <SettingChoiceScreen<string>
            {...frame}
            testID="WorkspaceCompanyCardAccountSelectCardPage"
            title={translate(`${TEXTS}.integrationExport`, {integration})}
            description={<RenderHTML html={explanation} />}
            backButtonRoute={detailsRoute}
            choices={choices}
            shouldShowTextInput={choices.length >= CONST.STANDARD_LIST_ITEM_LIMIT}
            value={(exportOptions && card?.nameValuePairs?.[exportOptions.exportType]) ?? DEFAULT_EXPORT_TYPE}
            onSelect={(account) =>
                exportOptions && setCompanyCardExportAccount(policyID, fundID, cardID, exportOptions.exportType, account, feed)
            }
            listEmptyContent={
                <WorkspaceEmptyStateSection
                    icon="Telescope"
                    title={translate(`${TEXTS}.noAccountsFound`)}
                    subtitle={translate(`${TEXTS}.noAccountsFoundDescription`, {connection: integration})}
                />
            }
        />
    );
}
