/*
 * Builds the accounting page of a workspace from its policy and the sync progress kept in Lodex.
 * Connections first settles which service counts as connected, and that decides whether it draws
 * this service with the others below it, a service that is managed elsewhere, or the plain list of
 * offers. The set-up buttons, reconnecting and a service named in the address all lead into
 * connect from useConnectFlow.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MenuButton} from '@src/components/controls/MenuButton';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useHandedParam} from '@src/hooks/navigation/useHandedParam';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getConnectionNameFromRouteParam, isConnectionSyncRunning} from '@src/libs/accounting';
import {clearConnectionError} from '@src/libs/actions/accounting/PolicyConnectionActions';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {CONNECTION_ACCESS} from '../ConnectionLayout';
import {Connection} from './Connection';
import {IntegrationRow} from './IntegrationRow';
import {useConnectFlow} from './useConnectFlow';

/**
 * Sets both which services can be set up here and the order in which they are listed.
 */
const OFFERED: readonly ConnectionName[] = ['quickbooksOnline', 'quickbooksDesktop', 'xero', 'netsuite', 'intacct'];

/**
 * Needs a policy that is already there. wanted is the service that the connect parameter of the
 * address names, or undefined without one.
 */
function Connections({policy, wanted}: {policy: Policy; wanted: ConnectionName | undefined}) {
    const styles = useThemeStyles();
    const {translate, wordSpace} = useLocalize();
    const {isOffline} = useNetwork();
    const [progress] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS}${policy.id}`);
    const {canReuse, connect} = useConnectFlow(policy);
    // Stored progress counts only if isConnectionSyncRunning accepts it for this policy. Otherwise
    // it would go on naming a service and keep the buttons disabled.
    const running = isConnectionSyncRunning(progress, policy) ? progress : undefined;
    // The service of a running sync comes first, as the policy may not list it yet: while Xero
    // syncs for the first time, the page already shows it as connected.
    const connected = running?.connectionName ?? getConnectedIntegration(policy);
    // Connecting another service would end it, and nobody could connect it again from here
    const [managedElsewhere] = connected ? [] : Object.keys(policy.connections ?? {});

    // An address alone must not start a connection. With isByAddress, connect asks the user first,
    // even if nothing would be replaced.
    useHandedParam('connect', wanted, (name) => connect(name, {isByAddress: true}));

    // Spread into both kinds of set-up button. They are disabled offline, and during a sync, so
    // that no other connection is begun in the middle of it.
    const button = {text: translate('workspace.accounting.setup'), small: true, isDisabled: isOffline || !!running};
    // The two items differ only in shouldReuse, which sends NetSuite either to the token input or
    // to the list of existing connections.
    const reuseItems = (name: ConnectionName) => [
        {
            icon: icons.plus,
            text: translate('workspace.common.createNewConnection'),
            shouldCallAfterModalHide: true,
            onSelected: () => connect(name),
        },
        {
            icon: icons.copy,
            text: translate('workspace.common.reuseExistingConnection'),
            shouldCallAfterModalHide: true,
            onSelected: () => connect(name, {shouldReuse: true}),
        },
    ];
    // With Xero connected, the other four remain. Only NetSuite puts the choice between new and
    // reused in a menu here; the flow for intacct makes that choice itself by calling canReuse.
    const offers = OFFERED.filter((name) => name !== connected).map((name) => (
        <IntegrationRow key={name} connection={name}>
            {name === 'netsuite' && canReuse(name) ? (
                <MenuButton {...button} menuItems={reuseItems(name)} />
            ) : (
                <Button {...button} onPress={() => connect(name)} />
            )}
        </IntegrationRow>
    ));
    // trimEnd drops any space at the end of the translation, so that the gap before the link is
    // wordSpace alone.
    const help = (
        <>
            {translate('workspace.accounting.needAnotherAccounting').trimEnd()}
            {wordSpace}
            <TextLink style={styles.textLabel} onPress={() => navigateToValetorChat()}>
                {translate('workspace.accounting.talkToValetor')}
            </TextLink>
        </>
    );
    // There are three cases. With a connected service, Connection fills the first section, and the
    // offers move to a second one with the help as its subtitle. With a service managed elsewhere,
    // only its row and the help appear. With neither, all five offers are listed above the help.
    // Errors of the connections show in the first section in each case.
    return (
        <>
            <Section title={translate('workspace.accounting.title')} subtitle={translate('workspace.accounting.subtitle')}>
                <OfflineWithFeedback
                    errors={policy.errorFields?.connections}
                    onClose={() => clearConnectionError(policy.id)}
                    errorRowStyles={[styles.ph5, styles.pv2]}
                >
                    {!!managedElsewhere && (
                        <IntegrationRow connection={managedElsewhere} status={translate('workspace.accounting.goToODToSettings')} />
                    )}
                    {connected ? (
                        <Connection
                            policy={policy}
                            connectionName={connected}
                            stage={running?.stageInProgress}
                            onReconnect={() => connect(connected)}
                        />
                    ) : (
                        <>
                            {!managedElsewhere && offers}
                            <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt3]}>{help}</Text>
                        </>
                    )}
                </OfflineWithFeedback>
            </Section>
            {!!connected && (
                <Section hasLine title={translate('workspace.accounting.other')} subtitle={help}>
                    {offers}
                </Section>
            )}
        </>
    );
}

/** A workspace's accounting service, or those that it can be connected to. */
export default function PolicyAccountingPage() {
    const {translate} = useLocalize();
    const {policy, params} = useWorkspace();
    // Connections is mounted only once there is a policy, so its hooks can use policy.id from
    // their first run. The page frame with its title is drawn in the meantime.
    return (
        <WorkspacePage
            {...CONNECTION_ACCESS}
            testID="PolicyAccountingPage"
            title={translate('workspace.common.accounting')}
            shouldUseScrollView
        >
            {!!policy && <Connections policy={policy} wanted={getConnectionNameFromRouteParam(params.connect)} />}
        </WorkspacePage>
    );
}
