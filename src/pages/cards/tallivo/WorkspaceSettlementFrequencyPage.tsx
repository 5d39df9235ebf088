/*
 * Offers daily and monthly settlement in a shared choice screen and saves the pick for the
 * programme's fund. It is blocked while no paying account is set.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateSettlementFrequency} from '@src/libs/actions/cards/tallivoCards';
import {withOwnerOnly} from '../withOwnerOnly';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';

const {DAILY, MONTHLY} = CONST.TALLIVO_CARD.FREQUENCY_SETTING;

function WorkspaceSettlementFrequencyPage() {
    const {translate} = useLocalize();
    const {policyID, fundID, settings} = useCardProgramme();
    // The current value is derived: any monthly settlement date means monthly, none means daily.
    // Monthly is disabled unless the settings allow it, even when it is the current value, while
    // daily can always be picked. The values also end the translation keys, so each needs a text
    // under 'frequency'.
    return (
        <SettingChoiceScreen
            {...CARD_ACCESS}
            testID="WorkspaceSettlementFrequencyPage"
            title={translate('workspace.tallivoCard.settlementFrequency')}
            description={translate('workspace.tallivoCard.settlementFrequencyDescription')}
            backButtonRoute={ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS.getRoute(policyID)}
            shouldBeBlocked={!settings?.paymentBankAccountID}
            choices={[DAILY, MONTHLY].map((value) => ({
                value,
                text: translate(`workspace.tallivoCard.frequency.${value}`),
                isDisabled: value === MONTHLY && !settings?.isMonthlySettlementAllowed,
            }))}
            value={settings?.monthlySettlementDate ? MONTHLY : DAILY}
            onSelect={(frequency) => updateSettlementFrequency(fundID, frequency)}
        />
    );
}

export default withOwnerOnly(WorkspaceSettlementFrequencyPage);
