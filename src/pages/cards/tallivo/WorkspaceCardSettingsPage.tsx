/*
 * Shows a programme's two settlement settings as rows that lead to the panes where they are
 * changed. Both values come from the same settings object, and the account's name is looked up in
 * the list of settlement accounts. Nothing is saved here, but errors in the settings can be
 * dismissed from the first row.
 */
import {useSettlementAccounts} from '@src/components/cards/useSettlementAccounts';
import {SettingRow} from '@src/components/lists/SettingRow';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearCardSettingsError} from '@src/libs/actions/cards/tallivoCards';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';

/** From where and how often a programme's balance is paid. */
export default function WorkspaceCardSettingsPage() {
    const {translate} = useLocalize();
    const {policyID, fundID, settings} = useCardProgramme();
    // Stays undefined when no listed account has the paying account's ID. The row then shows a
    // general name instead of the account's text and last four digits.
    const account = useSettlementAccounts(policyID).find(({value}) => value === settings?.paymentBankAccountID);
    // The frequency isn't read from a field of its own: having a monthly settlement date is what
    // makes a programme monthly.
    const isMonthly = !!settings?.monthlySettlementDate;
    // A programme that is monthly already may open the pane even if monthly settlement isn't
    // allowed, so that it can still go to daily. A daily one without that permission gets a hint
    // in place of a route.
    const canChangeFrequency = isMonthly || !!settings?.isMonthlySettlementAllowed;
    return (
        <WorkspacePane
            {...CARD_ACCESS}
            testID="WorkspaceCardSettingsPage"
            title={translate('common.settings')}
            shouldBeBlocked={!settings?.paymentBankAccountID}
            shouldUseScrollView
        >
            <SettingRow
                label={translate('workspace.tallivoCard.settlementAccount')}
                value={account ? `${account.text} · ${account.lastFour}` : translate('common.businessBankAccount')}
                errors={settings?.errors}
                onClose={() => clearCardSettingsError(fundID)}
                route={ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS_ACCOUNT.getRoute(policyID)}
            />
            <SettingRow
                label={translate('workspace.tallivoCard.settlementFrequency')}
                value={translate(isMonthly ? 'workspace.tallivoCard.frequency.monthly' : 'workspace.tallivoCard.frequency.daily')}
                hintText={canChangeFrequency ? undefined : translate('workspace.tallivoCard.settlementFrequencyInfo')}
                route={canChangeFrequency ? ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS_FREQUENCY.getRoute(policyID) : undefined}
            />
        </WorkspacePane>
    );
}
