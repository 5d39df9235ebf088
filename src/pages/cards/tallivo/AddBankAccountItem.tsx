import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {useLocalize} from '@src/hooks/useLocalize';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';

/** Sets up a further business account, and comes back to the pane that it stands in. */
export function AddBankAccountItem({policyID}: {policyID: string}) {
    const {translate} = useLocalize();
    return (
        <MenuItem
            title={translate('workspace.tallivoCard.addNewBankAccount')}
            icon={icons.plus}
            onPress={() => openBusinessBankAccountSetup(policyID, Navigation.getActiveRoute())}
        />
    );
}
