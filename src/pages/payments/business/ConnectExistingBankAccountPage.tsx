//use useWorkspace LetterTile describePaymentMethod listBusinessBankAccountsForCurrency
import {setWorkspaceReimbursement} from '@src/libs/actions/workspaces';

/** Lets a workspace pay from a business account that its admin has already, or leads to a new one. */
export default function ConnectExistingBankAccountPage() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [lastPaymentMethods] = useLodex(LODEXKEYS.NVP_LAST_PAYMENT_METHOD);
    const workflows = ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID);

    const choose = (bankAccountID: number | undefined) => {
        setWorkspaceReimbursement({
            policyID,
            bankAccountID,
            reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
            reimburserEmail: session?.email ?? '',
            lastPaymentMethod: lastPaymentMethods?.[policyID],
            shouldUpdateLastPaymentMethod: true,
        });
        Navigation.goBack(workflows);
    };

    return (
        <WorkspacePane
            testID="ConnectExistingBankAccountPage"
            title={translate('bankAccount.addBankAccount')}
            description={translate('workspace.bankAccount.chooseAnExisting')}
            backButtonRoute={workflows}
            shouldUseScrollView
        >
            {listBusinessBankAccountsForCurrency(accounts, policy?.outputCurrency).map(({methodID, accountData}) => (
                <MenuItem
                    key={methodID}
                    title={accountData?.addressName}
                    description={describePaymentMethod(CONST.PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT, accountData)}
                    leftComponent={<LetterTile name={accountData?.additionalData?.bankName || (accountData?.addressName ?? '')} />}
                    onPress={() => choose(methodID)}
                />
            ))}
            <MenuItem
                icon={icons.plus}
                title={translate('bankAccount.addBankAccount')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, '', workflows), {forceReplace: true})}
            />
        </WorkspacePane>
    );
}
