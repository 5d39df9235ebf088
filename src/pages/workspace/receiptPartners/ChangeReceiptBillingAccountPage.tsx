/*
 * Lets one of the workspace's members be chosen as the central billing account, and saves the
 * login as soon as it's chosen. The text input appears once the members reach the standard list
 * limit.
 */
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {changePolicyUberBillingAccount} from '@src/libs/actions/workspaces';
import {useReceiptPartner} from './useReceiptPartner';

/** Whose account gets all receipts of the ride service. */
export default function ChangeReceiptBillingAccountPage() {
    const {translate} = useLocalize();
    // A member's pendingAction and errors come from the employee record at the service and don't
    // concern this setting, so the choices overwrite both with null.
    const {policyID, partner, members, access} = useReceiptPartner();
    return (
        <SettingChoiceScreen
            testID="ChangeReceiptBillingAccountPage"
            title={translate('workspace.receiptPartners.uber.centralBillingAccount')}
            description={translate('workspace.receiptPartners.uber.centralBillingDescription')}
            {...access}
            choices={members.map((member) => ({...member, pendingAction: null, errors: null}))}
            value={partner?.centralBillingAccountEmail}
            shouldShowTextInput={members.length >= CONST.STANDARD_LIST_ITEM_LIMIT}
            shouldSelectAgain
            onSelect={(login) => changePolicyUberBillingAccount(policyID, login)}
        />
    );
}
