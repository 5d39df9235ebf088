/*
 * Shows a row that only raises the question whether to start over; the reset itself runs from
 * WorkspaceResetBankAccountModal once the admin confirms.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useLocalize} from '@src/hooks/useLocalize';
import {showBankAccountResetModal} from '@src/libs/actions/payments/businessBankAccount';

export function StartOverRow() {
    const {translate} = useLocalize();
    return (
        <MenuItem
            icon={icons['rotate-left']}
            title={translate('workspace.bankAccount.startOver')}
            shouldShowRightIcon
            onPress={() => void showBankAccountResetModal()}
        />
    );
}
