import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import {updateGeneralSettings} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {useCardProgramme} from './useCardProgramme';

/** Sets up a business account, and comes back to the pane that it stands in. */
export function AddBankAccountItem() {
    const {translate} = useLocalize();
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
        return null;
    }
    return <MenuItem title={translate('workspace.tallivoCard.addNewBankAccount')} icon={icons.plus} onPress={() => void add()} />;
}
