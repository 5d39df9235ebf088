import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import {describeMembers} from '@src/libs/workspaces/WorkflowUtils';
import {useCardProgramme} from './useCardProgramme';

/** Sets up a business account, and comes back to the pane that it stands in. Where another admin's account takes the place, it says so. */
export function AddBankAccountItem() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [accounts, {status}] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {ask} = useConfirmModal();
    const {policy, policyID, currency} = useCardProgramme();

    const add = async () => {
        // An account is set up in the workspace's currency, and in another than the cards' it could never be chosen here
        if (policy && policy.outputCurrency !== currency) {
            const isAgreed = await ask({
                title: translate('workspace.bankAccount.workspaceCurrency'),
                prompt: translate('workspace.bankAccount.updateCurrencyPrompt'),
                confirmText: translate('workspace.bankAccount.updateToUSD'),
                danger: true,
            });
            if (!isAgreed) {
                return;
            }
            updateGeneralSettings(policyID, policy.name, currency);
        }
        openBusinessBankAccountSetup(policyID, Navigation.getActiveRoute());
    };
    // A workspace has one account, and the way to a new one would end at that
    if (policy?.achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN) {
        const {bankAccountID, accountNumber, reimburser = policy.owner} = policy.achAccount;
        return status === 'loaded' && !accounts?.[bankAccountID] ? (
            <Text style={[styles.ph5, styles.textSupporting]}>
                {translate('workspace.tallivoCard.accountOfAnotherAdmin', {
                    lastFour: getLastFourDigits(accountNumber),
                    payer: formatPhoneNumber(describeMembers(people)(reimburser).displayName),
                })}
            </Text>
        ) : null;
    }
    return <MenuItem title={translate('workspace.tallivoCard.addNewBankAccount')} icon={icons.plus} onPress={() => void add()} />;
}
