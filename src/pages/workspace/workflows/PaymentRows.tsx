/*
 * Shows a single row for adding a bank account until the policy has one, and after that a row for
 * the account and a row for the payer. Adding goes through a currency check that may lead to the
 * currency page instead of the bank setup. Both bank handlers are wrapped by unlessLocked, whereas
 * the payer row is a plain route.
 */
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import type {SettingFeedback} from '@src/components/lists/SwitchRow';
import {Avatar} from '@src/components/media/Avatar';
import {BankPicture} from '@src/components/payments/BankPicture';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useIsReimbursableCurrency} from '@src/hooks/workspaces/useIsReimbursableCurrency';
import {openBusinessBankAccountSetup} from '@src/libs/actions/payments/businessBankAccount';
import {setIsForcedToChangeCurrency} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {describePaymentMethod} from '@src/libs/payments/PaymentUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {describeMembers} from '@src/libs/workspaces/WorkflowUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {openBankAccountSetup} from '../common/openBankAccountSetup';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';

/** The account that a workspace pays from, and who may do so. */
export function PaymentRows({policy, payerFeedback}: {policy: Policy; payerFeedback: SettingFeedback}) {
    const {translate, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const unlessLocked = useUnlessLocked();
    const isReimbursable = useIsReimbursableCurrency();
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {id: policyID, achAccount, outputCurrency} = policy;

    // A reimbursable currency goes straight to the setup, along with the accounts already known.
    // For another currency the user is asked first, and declining ends here with nothing changed.
    // The press handler discards the promise, so nothing waits for the outcome.
    const connect = async () => {
        if (isReimbursable(outputCurrency)) {
            openBankAccountSetup(policyID, outputCurrency, accounts);
        } else if (
            await ask({
                title: translate('workspace.bankAccount.workspaceCurrencyNotSupported'),
                prompt: translate('workspace.bankAccount.updateCurrencyPrompt'),
                confirmText: translate('workspace.bankAccount.updateWorkspaceCurrency'),
            })
        ) {
            // Reached only after the user has agreed to change the currency. The flag is set ahead
            // of the navigation, and the route carries the workflows page along as its second
            // argument.
            setIsForcedToChangeCurrency(true);
            Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW_CURRENCY.getRoute(policyID, ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID)));
        }
    };

    // An account object without an ID counts as no account. This return has to stay below the
    // hooks, since React needs them called in the same order on each render; past it, achAccount
    // is known to exist.
    if (!achAccount?.bankAccountID) {
        return (
            <MenuItem
                icon={icons.plus}
                title={translate('bankAccount.addBankAccount')}
                shouldShowRightIcon
                onPress={unlessLocked(() => void connect())}
            />
        );
    }

    // A blank bank name also falls through to the address name: with no bank name and an
    // addressName of 'Main Office', the account is described with 'Main Office'. The picture below
    // still gets the unreplaced bank name and takes the address name separately as the holder.
    const bankName = achAccount.bankName || (achAccount.addressName ?? '');
    // The named reimburser comes first, and the workspace owner stands in only when that field is
    // null or undefined.
    const payer = describeMembers(people)(achAccount.reimburser ?? policy.owner);
    // The payer's feedback is spread last, so a property in it would replace one of the same name
    // set above it, such as the route.
    return (
        <>
            <SettingRow
                label={translate('workflowsPayerPage.paymentAccount')}
                value={consult(() =>
                    describePaymentMethod(CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT, {
                        accountNumber: achAccount.accountNumber,
                        additionalData: {bankName},
                    }),
                )}
                leftComponent={<BankPicture bankName={achAccount.bankName} holder={achAccount.addressName} />}
                onPress={unlessLocked(() => openBusinessBankAccountSetup(policyID, ROUTES.WORKSPACE_WORKFLOWS.getRoute(policyID)))}
            />
            <SettingRow
                label={translate('workflowsPayerPage.title')}
                value={formatPhoneNumber(payer.displayName)}
                leftComponent={
                    <Avatar
                        source={payer.avatar}
                        avatarID={consult(() => personalDetailsForLogin(payer.email))?.accountID}
                        name={payer.displayName}
                    />
                }
                route={ROUTES.WORKSPACE_WORKFLOWS_PAYER.getRoute(policyID)}
                {...payerFeedback}
            />
        </>
    );
}
