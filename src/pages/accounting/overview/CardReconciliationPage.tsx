/*
 * Serves two screens for one connection: a switch for continuous reconciliation, and the choice of
 * the account that cards are settled from. The fund's ID leads to the stored switch and card
 * settings, while the route's parameter names the connection. A shared check blocks both screens
 * if the connection or the cards are missing. The switch further depends on the connection's
 * auto-sync, and the page links to that setting if it is off.
 */
import {useSettlementAccounts} from '@src/components/cards/useSettlementAccounts';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {AccountGuard} from '@src/components/people/AccountGuard';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {useWorkspaceConsent} from '@src/components/workspaces/useWorkspaceConsent';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getConnectionNameFromRouteParam} from '@src/libs/accounting';
import {clearCardSettingsError, toggleContinuousReconciliation, updateSettlementAccount} from '@src/libs/actions/cards/tallivoCards';
import type {PageProps} from '@src/libs/Navigation/types';
import {CONNECTION_ACCESS, ConnectionLayout} from '../ConnectionLayout';
import {getSettingsRoute} from '../settings/entries';

const {TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION, PRIVATE_TALLIVO_CARD_SETTINGS} = LODEXKEYS.DARUZUZION;

/** Whether the cards' statements are matched with the books all the time, and against which account. */
export default function CardReconciliationPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {policy, policyID, params} = useWorkspace();
    // The hooks below run on every render and need a key even without a policy. The 0 fills in for
    // that moment; the check further down then blocks the page.
    const fundID = policy?.workspaceAccountID ?? 0;
    const [isOn] = useLodex(`${TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION}${fundID}`);
    const [cardSettings] = useLodex(`${PRIVATE_TALLIVO_CARD_SETTINGS}${fundID}`);
    const accounts = useSettlementAccounts(policyID);
    const {agreeToSettleFrom} = useWorkspaceConsent(policy);
    const unlessRestricted = useUnlessRestricted();
    // Turns the route's parameter into the key used in the policy's connections. The raw parameter
    // is still needed to build routes, so the two aren't interchangeable.
    const connection = getConnectionNameFromRouteParam(params.connection);
    // The access rules are spread in because the choice screen isn't wrapped in ConnectionLayout
    // and would lack them otherwise. A title given after the spread replaces this one.
    const frame = {...CONNECTION_ACCESS, testID: 'CardReconciliationPage', title: translate('workspace.accounting.cardReconciliation')};
    // Must stay below the hooks, which React needs in the same order on every render. It covers an
    // unknown parameter, a service that isn't connected and cards that are turned off. Past this
    // point both the policy and its connection exist.
    if (!connection || !policy?.connections?.[connection] || !policy.areTallivoCardsEnabled) {
        return <ConnectionLayout {...frame} shouldBeBlocked />;
    }

    // The first screen's own address. The account screen goes back to it, and the link to the
    // settings carries it as the place to return to.
    const address = ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(policyID, params.connection ?? '');
    // The choice changes an account that is already set and is blocked while there is none.
    // Consent is asked with the account's last four digits, looked up by the chosen ID, and the
    // update itself needs the domain's name along with the fund.
    if (route.name === SCREENS.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT) {
        return (
            <AccountGuard isForOwnerOnly>
                <SettingChoiceScreen
                    {...frame}
                    title={translate('workspace.accounting.reconciliationAccount')}
                    description={translate('workspace.accounting.chooseReconciliationAccount.chooseBankAccount')}
                    backButtonRoute={address}
                    shouldBeBlocked={!cardSettings?.paymentBankAccountID}
                    choices={accounts}
                    value={cardSettings?.paymentBankAccountID}
                    mayChoose={(bankAccountID) => agreeToSettleFrom(accounts.find(({value}) => value === bankAccountID)?.lastFour ?? '')}
                    onSelect={(bankAccountID) => updateSettlementAccount(cardSettings?.domainName ?? '', fundID, bankAccountID)}
                />
            </AccountGuard>
        );
    }

    // Auto-sync is needed to turn the switch on, but not to turn it off. With auto-sync off, a
    // switch that is off is disabled, while one that is on can still be moved. Without that
    // exception, a user who turned auto-sync off first could no longer stop the reconciliation.
    const hasAutoSync = !!policy.connections[connection].config?.autoSync?.enabled;
    const connectionName = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection];
    // Points to the auto-sync setting of this very connection. The path is joined to the
    // environment's URL because it goes into translated HTML as a full link.
    const accountingAdvancedSettingsLink = `${environmentURL}/${getUrlWithBackToParam(getSettingsRoute(policyID, connection, 'advanced', 'auto-sync'), address)}`;
    // unlessRestricted returns a function, hence the second pair of brackets that calls it at
    // once. The account's row appears once an account is set, whatever the switch says; if that
    // account isn't in the list, the row has no value but still leads to the choice. The hint
    // about auto-sync goes by that setting alone, so it also shows beside a switch that is on.
    return (
        <ConnectionLayout
            {...frame}
            subtitle={connectionName}
            backButtonRoute={ROUTES.POLICY_ACCOUNTING.getRoute(policyID)}
            shouldUseScrollView
        >
            <SwitchRow
                label={translate('workspace.accounting.continuousReconciliation')}
                explanation={translate('workspace.accounting.saveHoursOnReconciliation')}
                isOn={!!isOn}
                disabled={!hasAutoSync && !isOn}
                onToggle={(isWanted) => unlessRestricted(() => toggleContinuousReconciliation(fundID, isWanted, connection))()}
                subMenuItems={
                    !!cardSettings?.paymentBankAccountID && (
                        <SettingRow
                            label={translate('workspace.accounting.reconciliationAccount')}
                            value={accounts.find(({value}) => value === cardSettings.paymentBankAccountID)?.text}
                            errors={cardSettings.errors}
                            onClose={() => clearCardSettingsError(fundID)}
                            route={ROUTES.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT.getRoute(policyID, params.connection ?? '')}
                        />
                    )
                }
            />
            {!hasAutoSync && (
                <RenderHTML
                    style={[styles.ph5, styles.pt2]}
                    html={translateHTML('workspace.accounting.enableContinuousReconciliation', {
                        accountingAdvancedSettingsLink,
                        connectionName,
                    })}
                />
            )}
        </ConnectionLayout>
    );
}
