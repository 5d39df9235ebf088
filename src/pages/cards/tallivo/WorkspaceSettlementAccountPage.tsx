/*
 * Offers the accounts that a programme's balance can be settled from and saves the one picked. The
 * list, the current value and the consent question all go to a shared choice screen, which is
 * blocked while the programme has no paying account. When the cards are reconciled continuously
 * with an accounting connection, the description also links to the reconciliation account's
 * settings. A new account can be started from the footer.
 */
import {useSettlementAccounts} from '@src/components/cards/useSettlementAccounts';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import {useWorkspaceConsent} from '@src/components/workspaces/useWorkspaceConsent';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getRouteParamForConnection} from '@src/libs/accounting';
import {updateSettlementAccount} from '@src/libs/actions/cards/tallivoCards';
import {withOwnerOnly} from '../withOwnerOnly';
import {AddBankAccountItem} from './AddBankAccountItem';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';

const {TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION, TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION} = LODEXKEYS.DARUZUZION;

function WorkspaceSettlementAccountPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {policy, policyID, fundID, settings} = useCardProgramme();
    // Asks for agreement by the account's last four digits, which is why mayChoose below looks the
    // picked account up again by its ID.
    const {agreeToSettleFrom} = useWorkspaceConsent(policy);
    const accounts = useSettlementAccounts(policyID);
    // Both reconciliation values are stored under the fund's ID, not the policy's, while the route
    // built from them takes the policy's.
    const [isReconciled] = useLodex(`${TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION}${fundID}`);
    const [connection] = useLodex(`${TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION}${fundID}`);
    // Undefined if the paying account isn't among those listed. The note on reconciliation quotes
    // its last four digits, and so is left out then.
    const current = accounts.find(({value}) => value === settings?.paymentBankAccountID);
    // Falsy unless reconciliation is on and its connection is known, so the link is never built
    // from only one of them. It holds a path without the site's address, which is put in front
    // where the link is made.
    const reconciliationRoute =
        isReconciled &&
        connection &&
        ROUTES.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT.getRoute(policyID, getRouteParamForConnection(connection) ?? '');
    // The consent question goes in as mayChoose, apart from onSelect, which holds the update
    // alone. Moving the update into mayChoose would mix the asking with the saving.
    return (
        <SettingChoiceScreen
            {...CARD_ACCESS}
            testID="WorkspaceSettlementAccountPage"
            title={translate('workspace.tallivoCard.settlementAccount')}
            description={
                <View style={styles.gap2}>
                    <Text style={styles.textSupporting}>{translate('workspace.tallivoCard.settlementAccountDescription')}</Text>
                    {!!reconciliationRoute && !!current && (
                        <RenderHTML
                            html={translateHTML('workspace.tallivoCard.settlementAccountInfo', {
                                reconciliationAccountSettingsLink: `${environmentURL}/${reconciliationRoute}`,
                                accountNumber: current.lastFour,
                            })}
                        />
                    )}
                </View>
            }
            backButtonRoute={ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS.getRoute(policyID)}
            shouldBeBlocked={!settings?.paymentBankAccountID}
            choices={accounts}
            value={settings?.paymentBankAccountID}
            mayChoose={(bankAccountID) => agreeToSettleFrom(accounts.find(({value}) => value === bankAccountID)?.lastFour ?? '')}
            onSelect={(bankAccountID) => updateSettlementAccount(settings?.domainName ?? '', fundID, bankAccountID)}
            footer={
                <View style={styles.pb5}>
                    <AddBankAccountItem />
                </View>
            }
        />
    );
}

export default withOwnerOnly(WorkspaceSettlementAccountPage);
