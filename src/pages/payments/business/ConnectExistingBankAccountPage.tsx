/*
 * Lists the business accounts that fit the workspace's currency and makes the chosen one the
 * account it pays from. A press on an account asks for consent, stores the reimbursement setting
 * and goes back. The last row leads to the setup of a new account instead.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {BankPicture} from '@src/components/payments/BankPicture';
import {useWorkspaceConsent} from '@src/components/workspaces/useWorkspaceConsent';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import {setWorkspaceReimbursement} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getLastFourDigits} from '@src/libs/payments/BankAccountSetupUtils';
import {describePaymentMethod, listBusinessBankAccountsForCurrency} from '@src/libs/payments/PaymentUtils';

/** Lets a workspace pay from a business account that its admin has already, or leads to a new one. */
export default function ConnectExistingBankAccountPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, params} = useWorkspace();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [lastPaymentMethods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const {agreeToPayFrom} = useWorkspaceConsent(policy);
    // Shared by the header's back button, the return after a choice and the setup of a new
    // account, so that they all lead to the same place. The workflows page is used when the route
    // names none.
    const backTo = params.backTo ?? ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID);

    // Consent comes before anything is written. It names the account by its last four digits, and
    // without it the workspace stays as it was and the list remains open for another choice.
    const choose = async (bankAccountID: number | undefined, accountNumber: string | undefined) => {
        if (!(await agreeToPayFrom(getLastFourDigits(accountNumber)))) {
            return;
        }
        // The signed-in user's address is stored as the one who reimburses. The workspace's
        // previous payment method goes along because the call also updates it; it is undefined if
        // none has been stored for this workspace.
        setWorkspaceReimbursement({
            policyID,
            bankAccountID,
            reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
            reimburserEmail: session?.email ?? '',
            lastPaymentMethod: lastPaymentMethods?.[policyID],
            shouldUpdateLastPaymentMethod: true,
        });
        // Follows the call directly, without waiting for a result from it.
        Navigation.goBack(backTo);
    };

    // With no fitting account, only the row for adding one is left. That row asks for the setup to
    // take this page's place instead of being stacked on it.
    return (
        <WorkspacePane
            testID="ConnectExistingBankAccountPage"
            title={translate('bankAccount.addBankAccount')}
            description={translate('workspace.bankAccount.chooseAnExisting')}
            backButtonRoute={backTo}
            shouldUseScrollView
        >
            {listBusinessBankAccountsForCurrency(accounts, policy?.outputCurrency).map(({methodID, accountData}) => (
                <MenuItem
                    key={methodID}
                    title={accountData?.addressName}
                    description={consult(() => describePaymentMethod(CONST.PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT, accountData))}
                    leftComponent={<BankPicture bankName={accountData?.additionalData?.bankName} holder={accountData?.addressName} />}
                    onPress={() => void choose(methodID, accountData?.accountNumber)}
                />
            ))}
            <MenuItem
                icon={icons.plus}
                title={translate('bankAccount.addBankAccount')}
                shouldShowRightIcon
                onPress={() => openBusinessBankAccountSetup(policyID, backTo, {forceReplace: true})}
            />
        </WorkspacePane>
    );
}
