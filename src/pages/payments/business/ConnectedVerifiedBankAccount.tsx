/*
 * Shows the account that a workspace already pays from and what can still be done with it. The
 * details come from the achData passed in, while the stored list of accounts serves only to decide
 * whether global reimbursements are offered. Disconnecting is left to a modal, and errors stored
 * for the reimbursement account appear underneath. The done button and the header's back button
 * share one callback, so the parent decides where both lead.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {MenuItem} from '@src/components/lists/MenuItem';
import {BankPicture} from '@src/components/payments/BankPicture';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {showBankAccountResetModal} from '@src/libs/actions/payments/businessBankAccount';
import Navigation from '@src/libs/Navigation/Navigation';
import {canEnableGlobalReimbursements} from '@src/libs/payments/foreignAccount';
import {describePaymentMethod} from '@src/libs/payments/PaymentUtils';
import type {ACHData} from '@src/types/lodex/payments/BankAccount';
import {AccountError} from './AccountError';
import {NoticeSection} from './NoticeSection';

/** The account that a workspace pays from, in any currency. */
export function ConnectedVerifiedBankAccount({achData, onBackButtonPress}: {achData: ACHData; onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const consult = useRule();
    // Needed besides achData, because the offer of global reimbursements is judged by the
    // account's entry in this list. Before the list has loaded, or if the account is not in it,
    // the lookup gives undefined.
    const [accounts] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    // The defaults replace undefined only, not null. They give the lookup and the route a number
    // and the row a title, while bankName and accountNumber may stay undefined and are passed on
    // that way.
    const {bankAccountID = CONST.DEFAULT_NUMBER_ID, addressName = '', bankName, accountNumber} = achData;
    // The flat bank name is moved under additionalData, because describePaymentMethod takes the
    // nested shape that the entries of the account list have. The account's own row is there to be
    // read and cannot be pressed. The row for global reimbursements puts the same bankAccountID
    // into its route, so the page it opens deals with the account shown here.
    return (
        <WorkspacePane
            testID="ConnectedVerifiedBankAccount"
            title={translate('workflowsPayerPage.paymentAccount')}
            onBackButtonPress={onBackButtonPress}
            shouldUseScrollView
            footer={
                <FixedFooter>
                    <Button success large text={translate('common.done')} onPress={onBackButtonPress} />
                </FixedFooter>
            }
        >
            <NoticeSection
                illustration="CheckmarkCircle"
                title={translate('workspace.bankAccount.allSet')}
                text={translate('workspace.bankAccount.accountDescriptionWithCards')}
            >
                <MenuItem
                    title={addressName}
                    description={consult(() =>
                        describePaymentMethod(CONST.PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT, {
                            accountNumber,
                            additionalData: {bankName},
                        }),
                    )}
                    leftComponent={<BankPicture bankName={bankName} holder={addressName} />}
                    interactive={false}
                />
                {canEnableGlobalReimbursements(accounts?.[bankAccountID]) && (
                    <MenuItem
                        icon={icons.globe}
                        title={translate('globalReimbursements.enable')}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_WALLET_ENABLE_GLOBAL_REIMBURSEMENTS.getRoute(bankAccountID))}
                    />
                )}
                <MenuItem
                    icon={icons.close}
                    title={translate('workspace.bankAccount.disconnectBankAccount')}
                    onPress={() => void showBankAccountResetModal()}
                />
            </NoticeSection>
            <AccountError />
        </WorkspacePane>
    );
}
