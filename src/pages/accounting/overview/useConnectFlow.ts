/*
 * Picks the way to connect each service and takes the user there, either to an address outside the
 * app or to one of its own routes. connect is the entry point: it asks first where it has to, then
 * runs the function that flows holds for the service. canReuse is shared by the page, which offers
 * a menu by it, and the flow for intacct. The account and the policies come from Lodex, so these
 * functions work with the values of the latest render.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {ModalResultAction, useModal} from '@src/components/layers/Modal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getAdminPoliciesWithConnection, isConnectionAuthFailure} from '@src/libs/accounting';
import {buildConnectURL} from '@src/libs/actions/accounting/PolicyConnectionActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {isMobile} from '@src/libs/platform/device/Browser';
import {openExternalLink} from '@src/libs/platform/openExternalLink';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {RequireTwoFactorAuthenticationModal} from './RequireTwoFactorAuthenticationModal';

/** Leads an admin to wherever a service is connected. */
export function useConnectFlow(policy: Policy) {
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();
    const {showModal} = useModal();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const {id: policyID} = policy;

    // After an authentication failure of this workspace's own connection the answer is no,
    // whatever other workspaces have. Otherwise one policy found by getAdminPoliciesWithConnection
    // is enough.
    const canReuse = (name: ConnectionName) =>
        !isConnectionAuthFailure(policy, name) && getAdminPoliciesWithConnection(policies, name, policyID).length > 0;

    // The address has to be fetched before anything can open. If none comes back, a notice says so
    // and the user stays on the page.
    async function openInBrowser(name: 'quickbooksOnline' | 'xero') {
        const address = await buildConnectURL(policyID, name);
        if (address) {
            openExternalLink(address);
        } else {
            tell({
                title: translate('workspace.accounting.connectTitle', {connectionName: name}),
                prompt: translate('common.genericErrorMessage'),
            });
        }
    }

    /** Afterwards the accounting page goes on with Xero. */
    async function requireTwoFactorAuth() {
        const {action} = await showModal({
            component: RequireTwoFactorAuthenticationModal,
            props: {description: translate('twoFactorAuth.twoFactorAuthIsRequiredDescription')},
        });
        const backTo = ROUTES.POLICY_ACCOUNTING.getRoute(policyID);
        // One address is nested in the other. forwardTo is the accounting page with the connect
        // parameter set to Xero, which that page reads and hands to connect; backTo is the same
        // page without it, so going back doesn't start the connection.
        const setUp = withQuery(ROUTES.SETTINGS_2FA_ROOT, {
            backTo,
            forwardTo: withQuery(backTo, {connect: CONST.POLICY.CONNECTIONS.ROUTE.XERO}),
        });
        // An account that isn't validated verifies itself first, with the whole set-up address as
        // its forwardTo: verify, set up the second factor, then return to accounting. Any answer
        // but CONFIRM navigates nowhere.
        if (action === ModalResultAction.CONFIRM) {
            Navigation.navigate(account?.validated ? setUp : withQuery(ROUTES.SETTINGS_2FA_VERIFY_ACCOUNT, {backTo, forwardTo: setUp}));
        }
    }

    // Takes the route and not a finished address, so that the policy's id is filled in at one
    // place.
    const open = ({getRoute}: {getRoute: (policyID: string) => string}) => Navigation.navigate(getRoute(policyID));
    // The Record type makes the compiler demand a flow for each ConnectionName. Only netsuite
    // reads shouldReuse; the others ignore it.
    const flows: Record<ConnectionName, (shouldReuse: boolean) => Promise<void> | void> = {
        quickbooksOnline: () => openInBrowser('quickbooksOnline'),
        // While the account isn't loaded, requiresTwoFactorAuth is undefined and counts as not set
        // up.
        xero: () => (account?.requiresTwoFactorAuth ? openInBrowser('xero') : requireTwoFactorAuth()),
        quickbooksDesktop: () =>
            open(
                isMobile()
                    ? ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL
                    : ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL,
            ),
        netsuite: (shouldReuse) =>
            open(shouldReuse ? ROUTES.POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS : ROUTES.POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT),
        // An authentication failure overrides first and opens the page for credentials. Without
        // one, connections to reuse lead to their list, and having none leads to the
        // prerequisites.
        intacct: () => {
            const first = canReuse('intacct')
                ? ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS
                : ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES;
            open(isConnectionAuthFailure(policy, 'intacct') ? ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS : first);
        },
    };

    /**
     * Asks before a connection takes the place of the one that the workspace has, and always where only an address says so. A second factor
     * that is still to be set up comes first: afterwards an address leads back here.
     */
    async function connect(connectionName: ConnectionName, {shouldReuse = false, isByAddress = false} = {}) {
        const question = {
            title: translate('workspace.accounting.connectTitle', {connectionName}),
            prompt: translate('workspace.accounting.connectPrompt', {connectionName}),
            confirmText: translate('workspace.accounting.setup'),
        };
        // With nothing connected, the fallback makes both sides equal, so this is false. It is
        // true with NetSuite connected and Xero requested, and false again when the connected
        // service is merely connected anew.
        const isReplacing = (getConnectedIntegration(policy) ?? connectionName) !== connectionName;
        const isUnprepared = connectionName === 'xero' && !account?.requiresTwoFactorAuth;
        // The order counts, because the question is put only if both earlier conditions are false.
        // An unprepared Xero skips it, since its flow only opens the modal about the second
        // factor; the question follows when the address leads back here with isByAddress.
        if (isUnprepared || !(isReplacing || isByAddress) || (await ask(question))) {
            await flows[connectionName](shouldReuse);
        }
    }

    // The wrapper drops the promise, so connect can be called from event handlers that don't wait
    // for it.
    return {canReuse, connect: (...request: Parameters<typeof connect>) => void connect(...request)};
}
