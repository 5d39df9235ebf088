/*
 * Lists workspaces whose connection can be copied into the current one, followed by a row for
 * setting up a new connection. The route's name decides which service the page is about, and that
 * choice then steers the lookup, the texts, the copying and the next screen. Copying needs the
 * user's consent first and ends back at the accounting page.
 */
import {icons} from '@src/assets/icons';
import {MenuItemList} from '@src/components/lists/MenuItemList';
import {Avatar} from '@src/components/media/Avatar';
import {useWorkspaceConsent} from '@src/components/workspaces/useWorkspaceConsent';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getAdminPoliciesWithConnection} from '@src/libs/accounting';
import {copyExistingPolicyConnection} from '@src/libs/actions/accounting/PolicyConnectionActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {ConnectionLayout} from '../ConnectionLayout';

/** The user's other workspaces that are connected to a service already. Choosing one copies its connection. */
export default function ExistingConnectionsPage({route}: PageProps) {
    const {translate, datetimeToRelative} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const {agreeToConnectionOf} = useWorkspaceConsent(policy);
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    // Any route other than the NetSuite one counts as Sage Intacct. The value is also the key into
    // a policy's connections, so it can't be swapped for the readable name below.
    const name = route.name === SCREENS.POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS ? 'netsuite' : 'intacct';
    const connectionName = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[name];
    const backButtonRoute = ROUTES.POLICY_ACCOUNTING.getRoute(policyID);

    const existing = getAdminPoliciesWithConnection(policies, name, policyID).map(({id, name: title, avatarURL, connections}) => {
        // Just a successful sync counts here. A workspace whose syncs have all failed has no such
        // date, and its row shows the bare name of the service.
        const lastSync = connections?.[name]?.lastSync?.successfulDate;
        return {
            key: id,
            title,
            leftComponent: <Avatar type={CONST.ICON_TYPE_WORKSPACE} source={avatarURL} name={title} avatarID={id} />,
            description: lastSync
                ? translate('workspace.common.lastSyncDate', {connectionName, formattedDate: datetimeToRelative(lastSync)})
                : connectionName,
            // A refusal leaves the list as it is, with nothing copied. The source workspace goes
            // first into the copy call and the current one second; swapped, the connection would
            // be copied the wrong way round.
            onPress: async () => {
                if (await agreeToConnectionOf(title ?? '')) {
                    copyExistingPolicyConnection(id, policyID, name);
                    Navigation.goBack(backButtonRoute);
                }
            },
        };
    });
    // Comes last in the list and is there even if no other workspace qualifies. In that case the
    // page shows this row alone, and the description above the list is left out.
    const createNew = {
        key: 'new',
        icon: icons.plus,
        title: translate('workspace.common.createNewConnection'),
        shouldShowRightIcon: true,
        // NetSuite starts with its token steps, Sage Intacct with its prerequisites. The choice
        // has to follow `name`, or the user would set up the other service.
        onPress: () =>
            Navigation.navigate(
                (name === 'netsuite'
                    ? ROUTES.POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT
                    : ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES
                ).getRoute(policyID),
            ),
    };
    return (
        <ConnectionLayout
            testID="ExistingConnectionsPage"
            title={translate('workspace.common.existingConnections')}
            subtitle={connectionName}
            description={existing.length > 0 && translate('workspace.common.existingConnectionsDescription', {connectionName: name})}
            backButtonRoute={backButtonRoute}
            shouldUseScrollView
        >
            <MenuItemList menuItems={[...existing, createNew]} shouldUseSingleExecution />
        </ConnectionLayout>
    );
}
