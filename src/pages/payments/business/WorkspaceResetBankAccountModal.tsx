/*
 * Asks for confirmation and then resets the bank account, with the wording and the action chosen
 * to fit the case. The account's state decides what is asked, while the workspace's currency
 * decides which reset runs.
 */
import {MarkedText} from '@src/components/controls/MarkedText';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    dismissBankAccountResetModal,
    startOverNonUSDBankAccountSetup,
    startOverUSDBankAccountSetup,
} from '@src/libs/actions/payments/businessBankAccount';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';

interface WorkspaceResetBankAccountModalProps {
    reimbursementAccount: ReimbursementAccount;
    policyID: string;
    isNonUSDWorkspace: boolean;
    onReset: () => void;
}

/** Asks before an open account is disconnected, or a set-up is thrown away. */
export function WorkspaceResetBankAccountModal({
    reimbursementAccount,
    policyID,
    isNonUSDWorkspace,
    onReset,
}: WorkspaceResetBankAccountModalProps) {
    const {translate, translateHTML} = useLocalize();
    // Without achData the state is undefined, so the question is the one about clearing progress,
    // and the reset is called without a bankAccountID.
    const {state, addressName = '', accountNumber, bankAccountID} = reimbursementAccount.achData ?? {};
    const isOpen = state === CONST.BANK_ACCOUNT.STATE.OPEN;
    // Only the question about an open account uses this name, so it does no harm that an
    // unfinished set-up may lack its parts.
    const bankName = `${addressName} ${getLastFourDigits(accountNumber)}`;
    const startOver = isNonUSDWorkspace ? startOverNonUSDBankAccountSetup : startOverUSDBankAccountSetup;
    // The dialog is visible for as long as it is mounted. The page mounts it while
    // shouldShowResetModal is set, so cancelling has to go through the action rather than local
    // state.
    return (
        <ConfirmModal
            isVisible
            danger
            title={translate('workspace.bankAccount.areYouSure')}
            prompt={
                isOpen ? (
                    <MarkedText html={translateHTML('workspace.bankAccount.disconnectYourBankAccount', {bankName})} />
                ) : (
                    translate('workspace.bankAccount.clearProgress')
                )
            }
            confirmText={translate(isOpen ? 'workspace.bankAccount.yesDisconnectMyBankAccount' : 'workspace.bankAccount.yesStartOver')}
            cancelText={translate('common.cancel')}
            onCancel={() => void dismissBankAccountResetModal()}
            onConfirm={() => {
                // The reset is called first, and onReset follows without waiting for any result.
                // In the page, onReset changes the set-up's key and so remounts it.
                startOver(bankAccountID, policyID);
                onReset();
            }}
        />
    );
}
