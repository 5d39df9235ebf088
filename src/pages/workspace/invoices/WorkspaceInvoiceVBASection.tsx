/*
 * Lists the user's open bank accounts as rows and marks the one whose ID the policy's invoice
 * settings name. Making another the default hands the action the new ID together with the current
 * one. Below the rows stands the one for adding an account, whose press goes through unlessLocked
 * before the setup opens.
 */
import {AddBankAccountRow} from '@src/components/payments/AddBankAccountRow';
import {PaymentMethodRow} from '@src/components/payments/PaymentMethodRow';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspaceBankAccount} from '@src/hooks/workspaces/useWorkspaceBankAccount';
import {setInvoicingTransferBankAccount} from '@src/libs/actions/payments/PaymentMethodActions';
import {openPersonalBankAccountSetupView} from '@src/libs/actions/payments/personalBankAccount';
import {formatPaymentMethods} from '@src/libs/payments/PaymentUtils';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** The user's bank accounts, of which one receives the workspace's invoice balance. */
export function WorkspaceInvoiceVBASection({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const unlessLocked = useUnlessLocked();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [isValidated] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
    // Undefined while no account is chosen, and then no row is marked as the default.
    const receivingID = policy.invoice?.bankAccount?.transferBankAccountID;
    // Accounts in a state other than OPEN are left out, so they cannot be made the default here;
    // if the receiving account is one of them, no row carries the mark.
    const openAccounts = consult(() => formatPaymentMethods(accounts)).filter(
        ({accountData}) => accountData.state === CONST.BANK_ACCOUNT.STATE.OPEN,
    );
    useWorkspaceBankAccount(policy);

    // A validation state that has not been loaded yet counts as not validated, through !!.
    const add = () => void openPersonalBankAccountSetupView({policyID: policy.id, isUserValidated: !!isValidated});

    return (
        <Section
            hasLine
            title={translate('workspace.invoices.bankAccounts')}
            subtitle={translate('workspace.invoices.bankAccountsSubtitle')}
        >
            {openAccounts.map((method) => (
                <PaymentMethodRow
                    key={method.methodID}
                    method={method}
                    isDefault={method.methodID === receivingID}
                    onMakeDefault={() => setInvoicingTransferBankAccount(method.methodID, policy.id, receivingID)}
                />
            ))}
            <AddBankAccountRow onPress={unlessLocked(add)} />
        </Section>
    );
}
